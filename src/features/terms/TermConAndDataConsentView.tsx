/*
 * Shows a document and, for some consents, a switch below it. Pressing the switch changes nothing
 * here: a warning comes first, then the page of the PIN, which sends the change.
 */
import {View} from 'react-native';
import {Switch} from '@/components/Switch';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import {DocumentPage} from '@/shared/document/DocumentPage';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';

const {warning} = LocaleKeys.containers.me.termcon.manage;

/** A document, and the switch by which the user gives or withdraws a consent. The page of the PIN hands on `isAccept`. */
export function TermConAndDataConsentView(props: SceneProps['termconAndDataconsentView']) {
  const {label, groupName, version, isAccept, url, typed} = props;
  // A document of any other type, or of the group LOANCONSENT, can only be read.
  const isSwitch = typed === 'DATA_CONSENT' && groupName !== 'LOANCONSENT';

  // The warning fits the direction of the change. With `isAccept` true it is the one for closing,
  // and the PIN's page gets false. The switch itself turns only when new props arrive.
  const change = () =>
    AlertUtils.alertWithoutCancel(translate(isAccept ? warning.close : warning.activattion) + label, () =>
      router.open(SceneKeys.settings.manageTermconAndDataconsent.pin, {groupName, version, isAccept: !isAccept}),
    );
  return (
    <DocumentPage
      withToken
      title={label}
      path={url}
      footer={hasLoaded =>
        isSwitch && (
          <View style={[s.flx_row, s.aic, s.ph3, s.pv2, s.bt, s.b__gray]}>
            <Text style={[s.f4, s.flx_i, s.mr3]}>{label}</Text>
            {/* What can't be read can only be withdrawn. */}
            <Switch aria-label={label} isOn={isAccept} disabled={!hasLoaded && !isAccept} onPress={change} />
          </View>
        )
      }
    />
  );
}
