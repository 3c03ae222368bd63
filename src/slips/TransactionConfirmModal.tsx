import {StyleSheet, View} from 'react-native';
import {BottomButton} from '@/components/BottomButton';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {window} from '@/platform/window';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {type ConfirmDetail, confirmRows, confirmTitle} from './confirmRows';
import {Rows} from './Rows';

/** The room that a line of the note takes. */
const LINE = 24;

export interface TransactionConfirmProps extends ConfirmDetail {
  /** The user has checked everything and goes on. */
  setAction?: () => void;
}

/** What the user checks before paying. It has no ground of its own: see `ConfirmSheet`. */
export function TransactionConfirmModal({setAction, ...detail}: TransactionConfirmProps) {
  const {warning, button} = LocaleKeys.containers.home.wallet.transaction;
  const rows = confirmRows(detail);
  const sum = rows.findIndex(({row}) => row === 'amounts');
  const [above, below] = sum < 0 ? [rows, []] : [rows.slice(0, sum), rows.slice(sum + 1)];
  return (
    <View style={styles.panel}>
      <Text style={[s.f5, s.b, s.tc, s.primary_red, styles.warning]}>{translate(warning)}</Text>
      <ScrollBody contentContainerStyle={styles.content}>
        <Text role="heading" style={[s.f3, s.b, s.tc, s.white]}>
          {confirmTitle(detail)}
        </Text>
        <Rows rows={above} on="gradient" />
      </ScrollBody>
      {/* In sight however long the names are: it is what the user agrees to. */}
      <View style={styles.amounts}>
        <Rows rows={rows.filter(({row}) => row === 'amounts')} on="gradient" />
      </View>
      {below.length > 0 && (
        <View style={[styles.below, {minHeight: LINE * window.textScale()}]}>
          <ScrollBody contentContainerStyle={styles.end}>
            <Rows rows={below} on="gradient" />
          </ScrollBody>
          <View style={styles.gap} />
        </View>
      )}
      <BottomButton
        text={translate(button)}
        onPress={setAction}
        style={[s.bg_white, styles.button]}
        textStyle={[s.accent, s.b]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {flexShrink: 1},
  warning: {backgroundColor: Colors.almostOrange, paddingVertical: 10, paddingHorizontal: 16},
  content: {paddingHorizontal: 20, paddingTop: 14, paddingBottom: 8, gap: 14},
  amounts: {paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16},
  // However long a note is, it leaves their room to the names, and can be read line by line.
  below: {flexShrink: 1000},
  // Thai vowels reach below their line.
  end: {paddingHorizontal: 20, paddingBottom: 4},
  // Gives way before any text does.
  gap: {height: 12, flexShrink: 1000},
  button: {marginHorizontal: 20, marginBottom: 20},
});
