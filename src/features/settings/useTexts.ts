import {useDispatch} from 'react-redux';
import {type LocaleCode, prepareTexts, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {useFront} from '@/navigation/useFront';
import {ProgressActions} from '@/state/progress';
import {AlertUtils} from '@/util/device/alertUtils';

/** Goes on once the client has the texts of a language, and tells the user when they can't be had. Ends with its page. */
export function useTexts() {
  const dispatch = useDispatch();
  const uncover = () => dispatch(ProgressActions.progressStop('texts'));
  const isInFront = useFront({onLeave: uncover});
  return async (code: LocaleCode, goOn: () => void) => {
    dispatch(ProgressActions.progressStart('texts'));
    const isReady = await prepareTexts(code);
    if (!isInFront()) return;
    uncover();
    if (isReady) goOn();
    else AlertUtils.alertWithoutCancel(translate(LocaleKeys.error.api.app.network_error));
  };
}
