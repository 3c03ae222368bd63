/*
 * Draws an on/off switch as a button around a track with a knob. It keeps no state: `isOn` picks
 * the colour and the knob's side, and a press goes to the handler handed on in `rest`.
 */
import {View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';

interface SwitchProps extends Omit<ButtonProps, 'children' | 'role'> {
  'aria-label': string;
  /** A press does not change it: whoever shows the switch does, when what it stands for has changed. */
  isOn: boolean;
}

export function Switch({isOn, style, disabled, ...rest}: SwitchProps) {
  return (
    <Button role="switch" aria-checked={isOn} disabled={disabled} {...rest} style={[s.aic, style]}>
      <View style={[styles.track, isOn ? styles.on : styles.off, disabled && s.o_40]}>
        <View style={styles.knob} />
      </View>
    </Button>
  );
}

/**
 * The padding of 2 leaves 46 of the track's width, so the knob of 26 has 20 to travel.
 */
const styles = {
  track: {width: 50, height: 30, borderRadius: 15, padding: 2},
  on: {backgroundColor: '#2E9E5B', alignItems: 'flex-end'},
  off: {backgroundColor: Colors.dark_gray, alignItems: 'flex-start'},
  knob: {width: 26, height: 26, borderRadius: 13, backgroundColor: 'white', boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)'},
} as const;
