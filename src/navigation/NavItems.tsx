import type {TextStyle} from 'react-native';
import {controlName} from '@/components/controlNames';
import {NavItem} from '@/components/NavItem';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {NavActions} from './NavActions';

const {item} = LocaleKeys.navigation;
const {notification} = LocaleKeys.containers.home.wallet;

const backButton = (onPress: () => void, color: TextStyle) => (
  <NavItem aria-label={translate(item.back)} iconName="angle-left" iconStyle={color} onPress={onPress} />
);

/** The buttons that bars of scenes can show, each drawn anew with its bar. */
export const NavItems = {
  backButtonWhite: () => backButton(NavActions.pop, s.white),
  backButtonBlack: () => backButton(NavActions.pop, s.black),
  backButtonWhiteMain: () => backButton(NavActions.popMain, s.white),
  backToLoanMainWhite: () => backButton(NavActions.backLoanMain, s.white),
  backToLoanMain: () => (
    <NavItem aria-label={translate(item.back)} imageSource={pictures.iconX} onPress={NavActions.pop} />
  ),
  backToHomee: () => backButton(NavActions.backToHome, s.white),
  cancelBackButton: () => backButton(NavActions.cancalBackTutorial, s.black),
  backToOTPSceneButton: () => backButton(NavActions.backToOTPScene, s.black),
  backFromVerifyDevice: () => backButton(NavActions.backFromVerifyDeviceAction, s.black),
  emptyButton: () => null,
  backButtonHiden: () => null,
  loginButtonn: () => <NavItem text="เข้าสู่ระบบ" onPress={NavActions.loginButton} />,
  deleteButtonText: () => <NavItem text="ลบ" onPress={NavActions.deleteFavorite} />,
  hamburgerButton: () => <NavItem aria-label={controlName('menu')} iconName="bars" onPress={NavActions.openDrawer} />,
  profileEditButton: () => (
    <NavItem
      aria-label={translate(item.edit)}
      imageSource={pictures.editProfileIcon}
      onPress={NavActions.editProfile}
    />
  ),
  skipToScanCard: () => <NavItem text="Skip" textStyle={s.f4} onPress={NavActions.skipToScanCardAction} />,
  skipRegisterAddress: () => <NavItem text="Skip" textStyle={s.f4} onPress={NavActions.skipRegisterAddressAction} />,
  billpayScanButton: () => (
    <NavItem
      aria-label={translate(LocaleKeys.containers.bill_pay.scan.title)}
      imageSource={pictures.icScan}
      onPress={NavActions.billpayScanButtonAction}
    />
  ),
  shareButton: () => (
    <NavItem
      aria-label={controlName('share')}
      imageSource={pictures.icoUpload}
      onPress={() => NavActions.refreshShareToggle(true)}
    />
  ),
  addButtonWhite: () => (
    <NavItem aria-label={controlName('addFavorite')} imageSource={pictures.icoAdd} onPress={NavActions.addFavorite} />
  ),
  readAllButton: () => (
    <NavItem text={translate(notification.read_all)} textStyle={s.f5} onPress={NavActions.readAllNoti} />
  ),
  renderTitleNotification: () => <Text style={[s.f4, s.white]}>{translate(notification.title)}</Text>,
};

export type BarItem = keyof typeof NavItems;
