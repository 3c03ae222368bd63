/*
 * Maps names to functions that draw the buttons, and one title, for the bars of scenes. Most pair
 * a look with a move from `NavActions`, so what a press does is decided there. Because they are
 * functions, texts are looked up at each drawing and follow a change of language.
 */
import type {TextStyle} from 'react-native';
import {BackItem} from '@/components/BackItem';
import {controlName} from '@/components/controlNames';
import {NavItem} from '@/components/NavItem';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {NavActions} from './NavActions';

/**
 * Holds key paths and no texts, so reading it once at load is fine; `translate` is called later,
 * while drawing.
 */
const {item} = LocaleKeys.navigation;
const {notification} = LocaleKeys.containers.home.wallet;

/** As large as they are drawn: these pictures blur when they fill the item. */
const small = {width: 24, height: 24};

/**
 * Without `onPress` the press is left to `BackItem`.
 */
const backButton = (color: TextStyle, onPress?: () => void) => <BackItem iconStyle={color} onPress={onPress} />;

/** The buttons that bars of scenes can show, each drawn anew with its bar. */
export const NavItems = {
  backButtonWhite: () => backButton(s.white),
  backButtonBlack: () => backButton(s.black),
  backButtonWhiteMain: () => backButton(s.white, NavActions.popMain),
  backToLoanMainWhite: () => backButton(s.white, NavActions.backLoanMain),
  // Goes back one scene with `pop`, whereas `backToLoanMainWhite` resets to the loan page.
  backToLoanMain: () => (
    <NavItem
      aria-label={translate(item.back)}
      imageSource={pictures.iconX}
      imageStyle={small}
      onPress={NavActions.pop}
    />
  ),
  backToHomee: () => backButton(s.white, NavActions.backToHome),
  cancelBackButton: () => backButton(s.black, NavActions.cancalBackTutorial),
  backToOTPSceneButton: () => backButton(s.black, NavActions.backToOTPScene),
  backFromVerifyDevice: () => backButton(s.black, NavActions.backFromVerifyDeviceAction),
  // Draws nothing, yet gives a scene a valid name to put in its bar.
  emptyButton: () => null,
  backButtonHiden: () => null,
  // The wording is fixed and stays Thai in English too, as does the one below.
  loginButtonn: () => <NavItem text="เข้าสู่ระบบ" onPress={NavActions.loginButton} />,
  deleteButtonText: () => <NavItem text="ลบ" onPress={NavActions.deleteFavorite} />,
  hamburgerButton: () => <NavItem aria-label={controlName('menu')} iconName="bars" onPress={NavActions.openDrawer} />,
  profileEditButton: () => (
    <NavItem
      aria-label={translate(item.edit)}
      imageSource={pictures.editProfileIcon}
      imageStyle={small}
      onPress={NavActions.editProfile}
    />
  ),
  // Fixed wording again, here English in both languages.
  skipToScanCard: () => <NavItem text="Skip" textStyle={s.f4} onPress={NavActions.skipToScanCardAction} />,
  skipRegisterAddress: () => <NavItem text="Skip" textStyle={s.f4} onPress={NavActions.skipRegisterAddressAction} />,
  // Passes no `imageStyle`, so this picture gets the size that `NavItem` gives by itself.
  billpayScanButton: () => (
    <NavItem
      aria-label={translate(LocaleKeys.containers.bill_pay.scan.title)}
      imageSource={pictures.icScan}
      onPress={NavActions.billpayScanButtonAction}
    />
  ),
  // The arrow function hands over `true`; passed directly, the move would get whatever the press
  // supplies as its toggle.
  shareButton: () => (
    <NavItem
      aria-label={controlName('share')}
      imageSource={pictures.icoUpload}
      imageStyle={small}
      onPress={() => NavActions.refreshShareToggle(true)}
    />
  ),
  addButtonWhite: () => (
    <NavItem
      aria-label={controlName('addFavorite')}
      imageSource={pictures.icoAdd}
      imageStyle={small}
      onPress={NavActions.addFavorite}
    />
  ),
  readAllButton: () => (
    <NavItem text={translate(notification.read_all)} textStyle={s.f5} onPress={NavActions.readAllNoti} />
  ),
  // A title and not a button: it has no press handler.
  renderTitleNotification: () => <Text style={[s.f4, s.white]}>{translate(notification.title)}</Text>,
};

/**
 * Follows the keys above, so renaming an item makes the type checker point at each typed use of
 * the old name.
 */
export type BarItem = keyof typeof NavItems;
