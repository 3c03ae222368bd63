/*
 * Shows who the customer is and the menu of what they can open, with signing out at the end. The
 * menu is drawn from a table whose rows name a move, and useMeMoves supplies the function for
 * each. Signing out is asked about first, while the header lets the customer change their picture.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {Button} from '@/components/Button';
import {controlName} from '@/components/controlNames';
import {MeMenuCardList} from '@/components/MeMenuCardList';
import {QuestionBox} from '@/components/QuestionBox';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {OwnerPicture} from '@/shared/account/OwnerPicture';
import {ownName} from '@/shared/account/ownName';
import {useSignOut} from '@/shared/account/useSignOut';
import {getMobileNo} from '@/state/authen';
import {getWalletId, ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';
import {TextFormats} from '@/util/constants';
import {DeviceInfo} from '@/util/device/deviceInfo';
import {format} from '@/util/formatter';
import {choosePicture} from './choosePicture';
import {useMeMoves} from './useMeMoves';

const {menu, profile} = LocaleKeys.containers.me;
/**
 * Each row holds a picture, a title and the name of a move. `as const` keeps the names literal, so
 * that `moves[move]` is checked by the compiler. Titles serve as React keys and must differ within
 * a group; the first one also stands for its group and must differ between groups.
 */
const groups = [
  [
    [pictures.settingIcon, menu.setting, 'openSettings'],
    [pictures.icoContact, menu.contact, 'openContact'],
    [pictures.favoriteIcon, menu.favorite, 'openFavorites'],
    [pictures.shopIcon, LocaleKeys.navigation.tabbar.wallet_branch, 'openBranches'],
    [pictures.shopIcon, menu.registerMerchant, 'registerMerchant'],
  ],
  [
    [pictures.termAndConIcon, menu.privateConsumer, 'openPrivacy'],
    [pictures.termAndConIcon, menu.manageTermAndCon, 'openConsents'],
    [pictures.termAndConIcon, menu.manageTermAndConMerchant, 'openMerchantConsents'],
  ],
] as const;

/** The customer, and all that they may look up or change about themselves. */
export function Me() {
  // Without it the row for the merchant consents is filtered out; the other rows are there for
  // everyone.
  const isMerchant = useSelector((state: RootState) => state.profile.isMerchant);
  const moves = useMeMoves();
  // The sign-out row merely sets this and so opens the question. signOut runs when the question is
  // accepted, and closing it just resets the flag.
  const [isLeaving, setLeaving] = useState(false);
  const signOut = useSignOut();
  return (
    <View style={[s.flx_i, s.bg_gray_light]}>
      <Header />
      <ScrollView contentContainerStyle={s.pb3}>
        <Text style={[s.f6, s.tr, s.ph3, s.pv2, s.black_60]}>
          {translate(LocaleKeys.components.version.version)} {DeviceInfo.getVersion()}
        </Text>
        {groups.map(rows => (
          <View key={rows[0][1]} style={s.mb3}>
            {rows
              .filter(([, , move]) => isMerchant || move !== 'openMerchantConsents')
              .map(([picture, title, move]) => (
                <MeMenuCardList key={title} imageIcon={picture} titleMenu={translate(title)} action={moves[move]} />
              ))}
          </View>
        ))}
        <MeMenuCardList
          isLogout
          imageIcon={pictures.signOutIcon}
          titleMenu={translate(menu.signOut)}
          action={() => setLeaving(true)}
        />
      </ScrollView>
      <QuestionBox
        isOpen={isLeaving}
        question={translate(LocaleKeys.components.alert.logout.message)}
        onClose={() => setLeaving(false)}
        onAccept={signOut}
      />
    </View>
  );
}

/**
 * Keeps its own selectors, so a change of name, e-mail or number renders the header and not the
 * whole menu.
 */
function Header() {
  const dispatch = useDispatch();
  // redeemPointConfirm takes the payer's name from the same selector, so a change to it shows in
  // both places.
  const name = useSelector(ownName);
  const email = useSelector((state: RootState) => state.profile.email);
  const mobileNo = useSelector(getMobileNo);
  const walletId = useSelector(getWalletId);
  const {height} = Metrics.screen;
  // The picture scales with the screen. At a height of 855 it measures 90, and the ring gets half
  // of what is missing to a ninth of the height: (95 - 90) / 2 = 2.5.
  const size = height / 9.5;

  // The picture reaches the store through the callback, so nothing is dispatched until
  // choosePicture hands one over.
  const change = () => choosePicture(walletId, picture => dispatch(ProfileActions.profileStoreImage(picture)));
  return (
    <BankGradient style={s.pb3}>
      <View style={[s.h_navbar, s.pt_statusbar, s.aic, s.jcc]}>
        <Text role="heading" style={[s.f3, s.white]}>
          {translate(profile.me)}
        </Text>
      </View>
      <Button aria-label={controlName('choosePicture')} onPress={change} style={s.asc}>
        <OwnerPicture size={size} ring={(height / 9 - size) / 2} />
      </Button>
      <Text numberOfLines={3} style={[s.f4, s.b, s.white, s.tc, s.ph3, s.mt2]}>
        {name}
      </Text>
      <Text style={[s.white, s.tc]}>{format(mobileNo, TextFormats.mobileNoProfile)}</Text>
      <Text numberOfLines={1} style={[s.tc, s.ph3, {color: '#D3D3D3'}]}>
        {email}
      </Text>
    </BankGradient>
  );
}
