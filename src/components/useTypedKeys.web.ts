import {type RefObject, useEffect, useEffectEvent} from 'react';
import type {View} from 'react-native';

/**
 * Covered scenes stay in the page, so what lies uppermost over the middle of the area tells whether it is in front: the
 * middle of what can be seen of it in a low window.
 */
const isInFront = (area: HTMLElement) => {
  const {left, right, top, bottom} = area.getBoundingClientRect();
  const middle = (Math.max(top, 0) + Math.min(bottom, innerHeight)) / 2;
  return area.contains(document.elementFromPoint((left + right) / 2, middle));
};

const isField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

export const useTypedKeys = (area: RefObject<View | null>, onKey: (key: string) => void) => {
  const handle = useEffectEvent(onKey);
  useEffect(() => {
    const element: unknown = area.current;
    if (!(element instanceof HTMLElement)) return;

    const type = (event: KeyboardEvent) => {
      if (event.ctrlKey || event.metaKey || event.altKey || event.repeat || isField(event.target)) return;
      if (isInFront(element)) handle(event.key);
    };
    // A key of the pad that was clicked must not keep the focus: Enter would press it once more.
    const keepFocus = (event: MouseEvent) => event.preventDefault();

    addEventListener('keydown', type);
    element.addEventListener('mousedown', keepFocus);
    return () => {
      removeEventListener('keydown', type);
      element.removeEventListener('mousedown', keepFocus);
    };
  }, [area]);
};
