import {type ReactNode, useEffect, useLayoutEffect, useRef, useState} from 'react';
import {Animated, Platform, StyleSheet, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {keyboard} from '@/platform/keyboard';
import {sizes} from '@/theme/styles';
import {controlName} from './controlNames';
import {RotateImage} from './RotateImage';

const FADING = 150;
/** Most answers are there sooner, and the next request of a chain as well: neither makes the screen flicker. */
const QUICK = {answer: 200, request: 100};

/**
 * Keeps every touch and key from what it is drawn over while an answer is awaited, and shows so when that takes a while.
 */
export function BusyOverlay({busy, children}: {busy: boolean; children: ReactNode}) {
  // The start asks for no answer, and goes quicker without the code of animations.
  const [isNeeded, setNeeded] = useState(busy);
  if (busy && !isNeeded) setNeeded(true);

  // Phones' screen readers don't care what lies above. Quick answers leave them their place.
  const [isSilent, setSilent] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'web') return;
    const timer = setTimeout(() => setSilent(busy), busy ? QUICK.answer : QUICK.request);
    return () => clearTimeout(timer);
  }, [busy]);
  return (
    <>
      <View collapsable={false} {...(isSilent && {'aria-hidden': true})} style={styles.covered}>
        {children}
      </View>
      {isNeeded && <Overlay busy={busy} />}
    </>
  );
}

function Overlay({busy}: {busy: boolean}) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(busy);
  useEffect(() => {
    if (busy) setDrawn(true);
    const fade = Animated.timing(opacity, {
      toValue: busy ? 1 : 0,
      delay: busy ? QUICK.answer : QUICK.request,
      duration: FADING,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(({finished}) => finished && setDrawn(busy));
    return () => fade.stop();
  }, [busy, opacity]);

  const overlay = useRef<View>(null);
  // Together with the picture: whoever types as soon as that has gone must lose no key.
  useLayoutEffect(() => (busy ? keyboard.cover(overlay) : undefined), [busy]);

  if (!busy && !isDrawn) return null;
  return (
    <Animated.View
      ref={overlay}
      {...(busy && {accessible: true, role: 'progressbar', 'aria-label': controlName('loading')})}
      style={[styles.overlay, {opacity, pointerEvents: busy ? 'auto' : 'none'}]}
    >
      <RotateImage
        source={pictures.progress}
        autoStart
        loop
        style={{width: sizes.w3, height: sizes.h3, resizeMode: 'contain'}}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Not from the theme: the first picture can do without building that.
  covered: {flex: 1},
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
