/*
 * Draws a dialog through `ModalLayer` and runs two effects on `isOpen`: one brings the box in, the
 * other reports when it has gone. The parent owns `isOpen`; a press on the shade or the back key
 * only calls `onClose`, and the box stays until the parent changes the flag.
 */
import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {motion} from '@/platform/motion';
import {secondTaps} from '@/platform/secondTaps';
import {window} from '@/platform/window';
import {s} from '@/theme/styles';
import {ModalLayer} from './ModalLayer';
import {useSecondTapGuard} from './useSecondTapGuard';

interface ModalBoxProps {
  isOpen: boolean;
  /** A press beside the box, or the back key; without it only what is in the box closes it. */
  onClose?: () => void;
  /** The box has gone from the screen. */
  onClosed?: () => void;
  /** Rises from the bottom instead of standing in the middle. */
  atBottom?: boolean;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Milliseconds between `isOpen` turning false and the call of `onClosed`.
 */
const FADING = 300;
const COMING = 180;

/** A box over the dimmed screen. */
export function ModalBox(props: ModalBoxProps) {
  const {isOpen, onClose, onClosed, atBottom = false, style, children} = props;
  useSecondTapGuard(isOpen);
  // Tells a closing from a first draw with `isOpen` false, which must not report `onClosed`.
  const wasOpen = useRef(false);
  // Calls the `onClosed` of the latest render, though the timer was set in an earlier one.
  const tellClosed = useEffectEvent(() => onClosed?.());
  useEffect(() => {
    const isClosing = wasOpen.current && !isOpen;
    wasOpen.current = isOpen;
    if (!isClosing) return;
    const timer = setTimeout(tellClosed, FADING);
    // Opening again or unmounting within the 300 ms cancels the report, so `onClosed` doesn't come
    // for that closing.
    return () => clearTimeout(timer);
  }, [isOpen]);

  const [arrival] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOpen) return;
    const come = Animated.timing(arrival, {toValue: 1, duration: COMING, useNativeDriver: Platform.OS !== 'web'});
    come.start();
    // Back to zero, or the next opening would start with the box already in place.
    return () => {
      come.stop();
      arrival.setValue(0);
    };
  }, [isOpen, arrival]);
  // With `atBottom` the box starts 64 below its place and is 32 below when `arrival` is 0.5. Where
  // motion is unwanted both ends are 0, which leaves only the change of opacity.
  const translateY = arrival.interpolate({
    inputRange: [0, 1],
    outputRange: [motion.isUnwanted() ? 0 : atBottom ? 64 : 12, 0],
  });

  return (
    <ModalLayer isOpen={isOpen} onBack={() => onClose?.()}>
      <Animated.View style={[s.flx_i, styles.shade, atBottom ? s.jcfe : [s.jcc, s.pa3], {opacity: arrival}]}>
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={secondTaps.guard(onClose)} />
        <Animated.View
          role="dialog"
          aria-modal
          aria-label={props['aria-label']}
          style={[
            styles.box,
            atBottom ? [styles.sheet, {paddingBottom: window.coveredBelow()}] : s.asc,
            style,
            {transform: [{translateY}]},
          ]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  shade: {backgroundColor: 'rgba(8, 20, 48, 0.45)'},
  box: {
    maxWidth: '100%',
    maxHeight: '100%',
    borderRadius: 16,
    backgroundColor: 'white',
    boxShadow: '0 12px 40px rgba(8, 20, 48, 0.25)',
  },
  sheet: {borderBottomLeftRadius: 0, borderBottomRightRadius: 0},
});
