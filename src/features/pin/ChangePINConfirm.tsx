/*
 * Asks for the new PIN once more and has it set. The PIN to match is the one that ChangePINCreate
 * put into the profile slice.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {ConfirmPINPage} from '@/shared/pin/ConfirmPINPage';
import {ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';

/**
 * The worker behind the request takes the new PIN from the store, so the slice must keep it until
 * the reply.
 */
export function ChangePINConfirm() {
  const {changePin, settings} = LocaleKeys.containers;
  return (
    <ConfirmPINPage
      leftButton
      title={translate(settings.home.button.change_pin)}
      textTitle={translate(changePin.confirm.title)}
      textRequire={translate(changePin.confirm.msg)}
      pin={useSelector((state: RootState) => state.profile.newPin)}
      request={ProfileActions.profileChangePasswordRequest}
      onDone={() => router.open(SceneKeys.main, {type: 'reset'})}
    />
  );
}
