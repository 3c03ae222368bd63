/*
 * Shows the layer through a portal and mounts it only while open, so mounting and unmounting stand
 * for opening and closing. While mounted it holds the focus and listens for the back key and
 * Escape, which both end in `onBack`.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {createPortal} from 'react-dom';
import {View} from 'react-native';
import {subscribeDialog} from '@/platform/backKey.web';
import {modalFocus} from '@/platform/modalFocus';
import {s} from '@/theme/styles';
import type {ModalLayerProps} from './ModalLayer.types';

function Layer({onBack, children}: Omit<ModalLayerProps, 'isOpen'>) {
  const layer = useRef<View>(null);
  // Lets the listeners, added once at mounting, reach the current `onBack` without being added
  // again.
  const back = useEffectEvent(onBack);
  useEffect(() => {
    const release = modalFocus.hold(layer);
    const unsubscribe = subscribeDialog(() => back(), true);
    const pressEscape = (event: KeyboardEvent) => {
      if (event.key === 'Escape') back();
    };
    addEventListener('keydown', pressEscape);
    return () => {
      removeEventListener('keydown', pressEscape);
      unsubscribe();
      release();
    };
  }, []);
  return (
    <View ref={layer} style={s.absolute_fill}>
      {children}
    </View>
  );
}

/** In the browser the client may stand in a frame of a phone's size, and the layer with it. */
export function ModalLayer({isOpen, ...rest}: ModalLayerProps) {
  // Looked up at each draw; without such an element the layer goes into the body.
  const frame = document.getElementById('phone-frame') ?? document.body;
  return isOpen ? createPortal(<Layer {...rest} />, frame) : null;
}
