/*
 * Draws the page that invites the user to bind another account: a picture button that opens the
 * loan permission scene, and below it a short guide of numbered texts joined by a drawn line. The
 * page keeps no state. Its press handlers come from whoever holds it and are spread onto the
 * button, so the holder learns when a press starts and ends.
 */
import {Image, ScrollView, View} from 'react-native';
import {Button, type ButtonProps} from '@/components/Button';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

const texts = LocaleKeys.containers.loan.loan_main.step_add_account;
/**
 * Heading and detail, in reading order. The place of a pair decides whether a line hangs under its
 * dot: places 0 and 1 get one, place 2 ends the guide without. The heading is also the React key,
 * so two pairs must not share one.
 */
const steps = [
  [texts.step_1, texts.step_1_detail],
  [texts.step_2, texts.step_2_detail],
  [texts.step_3, texts.step_3_detail],
] as const;

/** The last page of the accounts: the way to bind another one. */
export function AddAccountPage({touch}: {touch: Pick<ButtonProps, 'onPressIn' | 'onPressOut'>}) {
  return (
    <ScrollView contentContainerStyle={[s.ph3, s.pv2]}>
      <Button
        {...touch}
        onPress={() => router.open(SceneKeys.loan.permision, {type: 'push-or-pop'})}
        style={[s.aic, s.pv2]}
      >
        <Image source={pictures.iconNewCashCard} style={[s.rm_contain, {width: 112, height: 112}]} />
        <Text style={[s.f4, s.fw6, s.accent, s.mt2]}>{translate(texts.add_new_account)}</Text>
      </Button>
      <Text style={[s.fw6, s.mt2, s.mb2]}>{translate(texts.title)}</Text>
      {steps.map(([heading, detail], place) => (
        <View key={heading} style={[s.flx_row, {gap: 12}]}>
          <View aria-hidden style={s.aic}>
            <View style={styles.dot} />
            {place < steps.length - 1 && <View style={styles.line} />}
          </View>
          <View style={[s.flx_i, s.pb2]}>
            <Text style={s.fw6}>{translate(heading)}</Text>
            <Text style={[s.f6, s.black_60]}>{translate(detail)}</Text>
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The line has no height of its own. Its flex takes what the dot leaves of the row, so it grows
 * with the length of the detail beside it.
 */
const styles = {
  dot: {width: 14, height: 14, marginVertical: 5, borderRadius: 7, borderWidth: 3, borderColor: Colors.bravik},
  line: {width: 2, flex: 1, backgroundColor: Colors.disable},
} as const;
