import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {s} from '@/theme/styles';
import {ModalLayer} from './ModalLayer';

export interface ModalBoxProps {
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

const FADING = 300;

/** A box over the dimmed screen. */
export function ModalBox(props: ModalBoxProps) {
  const {isOpen, onClose, onClosed, atBottom = false, style, children} = props;
  const wasOpen = useRef(false);
  // A second tap on what opened the box must not press what now lies under the finger.
  const [isReady, setReady] = useState(false);
  const settle = useEffectEvent(() => {
    setReady(isOpen);
    if (!isOpen) onClosed?.();
  });
  useEffect(() => {
    if (wasOpen.current === isOpen) return;
    wasOpen.current = isOpen;
    const timer = setTimeout(settle, FADING);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <ModalLayer isOpen={isOpen} onBack={() => onClose?.()}>
      <View
        style={[s.flx_i, styles.shade, atBottom ? s.jcfe : [s.jcc, s.pa3], {pointerEvents: isReady ? 'auto' : 'none'}]}
      >
        <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
        <View
          role="dialog"
          aria-modal
          aria-label={props['aria-label']}
          style={[styles.box, atBottom ? styles.sheet : s.asc, style]}
        >
          {children}
        </View>
      </View>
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
