/*
 * Lays out a keypad that hands each pressed digit to `add` and gets `del` for deleting. The digit
 * keys and the fingerprint key share `pinKeySize`, so the corner matches its neighbours. Without
 * `showFingerprint` the corner is false and `onClickFingerprint` goes unused.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {pictures} from '@/img/pictures';
import {controlName} from './controlNames';
import {Keypad, PictureKey} from './Keypad';
import {PadViewButton, pinKeySize} from './PadViewButton';

interface PadViewProps {
  add: (digit: number) => void;
  del: () => void;
  showFingerprint?: boolean;
  onClickFingerprint?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The keypad for PINs, with a fingerprint key where fingerprint login is offered. */
export function PadView({add, del, showFingerprint = false, onClickFingerprint, style}: PadViewProps) {
  return (
    <Keypad
      size={pinKeySize}
      add={add}
      del={del}
      style={style}
      digitKey={num => <PadViewButton num={num} onPress={digit => () => add(digit)} />}
      corner={
        showFingerprint && (
          <PictureKey
            size={pinKeySize}
            source={pictures.fingerprintPrimary}
            name={controlName('fingerprint')}
            onPress={onClickFingerprint}
          />
        )
      }
    />
  );
}
