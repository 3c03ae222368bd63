/*
 * Takes the current PIN, has the server check it and opens the page for the new one on success.
 * The PINs travel through the profile slice, not through the navigation.
 */
import {useEffect} from 'react';
import {useDispatch} from 'react-redux';
import {PINLayout} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {usePINRequest} from '@/shared/pin/usePINRequest';
import {ProfileActions} from '@/state/profile';

/** The first step of changing the PIN. However the change ends, the PINs go with this page. */
export function ChangePINCurrent() {
  const dispatch = useDispatch();
  const {ask, pad} = usePINRequest();
  // The effect does nothing on mounting; the clearing is its cleanup, which runs on unmount.
  useEffect(() => () => void dispatch(ProfileActions.profileClearChangePassword()), [dispatch]);

  const check = (pin: string) => {
    // The request below carries no PIN: its worker reads the old one from the store, so storing
    // comes first.
    dispatch(ProfileActions.profileStoreOldPassword(pin));
    ask(ProfileActions.profileVerifyOldPassword(), () => router.open(SceneKeys.changePIN.create));
  };

  const {home} = LocaleKeys.containers.settings;
  const texts = LocaleKeys.containers.changePin.current;
  return (
    <PINLayout
      leftButton
      title={translate(home.button.change_pin)}
      textTitle={translate(texts.title)}
      textRequire={translate(texts.msg)}
      {...pad}
      onChangePIN={check}
    />
  );
}
