import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react';
import {Animated, Easing, Platform, Pressable, StyleSheet, View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {backKey} from '@/platform/backKey';
import {keyboard} from '@/platform/keyboard';
import {modalFocus} from '@/platform/modalFocus';
import {navbar} from '@/theme/styles';

export interface ModalPanelProps {
  /** The back key and a press beside the panel ask for it. */
  onClose: () => void;
  /** What a screen reader calls the panel. */
  title: string;
  place?: 'bottom' | 'centre';
  children: ReactNode;
}

const OPENING = 220;

/**
 * A panel over the screen, which it keeps out of reach. It is open as long as it is drawn, and belongs at the end of
 * the screen's outermost view.
 */
export function ModalPanel({onClose, title, place = 'bottom', children}: ModalPanelProps) {
  const panel = useRef<View>(null);
  const [opening] = useState(() => new Animated.Value(0));
  // A second tap on the button that opened the panel must not land on what now lies under the finger.
  const [opened, setOpened] = useState(false);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    keyboard.dismiss();
    Animated.timing(opening, {
      toValue: 1,
      duration: OPENING,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => setOpened(true));

    const letGo = modalFocus.hold(panel);
    const scene = router.focused()?.key;
    const unsubscribe = backKey.subscribe(() => {
      // The panel may have stayed open under another scene.
      if (router.focused()?.key !== scene) return false;
      close();
      return true;
    });
    return () => {
      unsubscribe();
      letGo();
    };
  }, [opening]);

  const from = place === 'bottom' ? 360 : 24;
  const translateY = opening.interpolate({inputRange: [0, 1], outputRange: [from, 0]});
  return (
    <View
      ref={panel}
      role="dialog"
      aria-modal
      aria-label={title}
      style={[styles.cover, {pointerEvents: opened ? 'auto' : 'none'}]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, {opacity: opening}]} />
      <Pressable
        role="button"
        aria-label={translate(LocaleKeys.components.alert.button.cancel)}
        onPress={onClose}
        style={[styles.beside, {minHeight: navbar}]}
      />
      <Animated.View style={[styles.panel, {opacity: opening, transform: [{translateY}]}]}>{children}</Animated.View>
      {place === 'centre' && <Pressable aria-hidden tabIndex={-1} onPress={onClose} style={styles.beside} />}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, zIndex: 10, overflow: 'hidden'},
  shade: {backgroundColor: 'rgba(8, 20, 48, 0.55)'},
  beside: {flex: 1},
  panel: {flexShrink: 1},
});
