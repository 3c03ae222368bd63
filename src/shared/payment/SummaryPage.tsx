import {StyleSheet, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {Rows} from '@/slips/Rows';
import type {Row} from '@/slips/rows';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import type {Movement} from './movement';
import {useConfirm} from './useConfirm';

interface SummaryPageProps {
  title: string;
  /**
   * What the user checks, from top to bottom; a line stands between the groups. Their amounts, and what warns of them,
   * stand over the button.
   */
  groups: readonly (readonly Row[])[];
  /** What the payee remarks, under the warning. */
  remarks?: readonly Row[];
  movement: Movement;
  /** Text of the button that leads to the PIN. Without it nothing can be paid here. */
  button?: string;
}

const isOfSum = ({row}: Row) => row === 'amounts' || row === 'warning';

/** Takes the place of the confirmation sheet where there is more to check than it has room for. */
export function SummaryPage({title, groups, remarks = [], movement, button}: SummaryPageProps) {
  const goOn = useConfirm(movement, {isShown: button !== undefined});
  const shown = groups.filter(({length}) => length > 0);
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={title} />
      <ScrollBody tabIndex={0} style={s.flx_i} contentContainerStyle={[s.flx_grow, s.ph3, s.pv3, styles.groups]}>
        {shown.map((rows, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: groups keep their places
          <View key={index} style={index > 0 && styles.next}>
            <Rows rows={rows.filter(row => !isOfSum(row))} on="page" />
          </View>
        ))}
        <View style={[s.flx_i, s.jcfe]}>
          <Text style={[s.f5, s.b, s.tc, s.primary_red, styles.warning]}>
            {translate(LocaleKeys.containers.home.wallet.transaction.warning)}
          </Text>
        </View>
        {remarks.length > 0 && <Rows rows={remarks} on="page" />}
      </ScrollBody>
      {/* In sight however long the names are: it is what the user agrees to. */}
      <View style={[s.ph3, s.pt2, s.pb3, styles.agreement]}>
        <Rows rows={groups.flat().filter(isOfSum)} on="page" />
        {button !== undefined && <BottomGradientButton text={button} onPress={goOn} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {gap: 16},
  next: {borderTopWidth: 1, borderColor: Colors.line, paddingTop: 16},
  agreement: {gap: 12},
  warning: {backgroundColor: Colors.almostOrange, borderRadius: 12, paddingVertical: 10, paddingHorizontal: 16},
});
