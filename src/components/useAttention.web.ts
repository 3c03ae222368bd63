import {useState} from 'react';

export const useAttention = () => {
  const [isPointedAt, setPointedAt] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const watch = {
    onPointerEnter: () => setPointedAt(true),
    onPointerLeave: () => setPointedAt(false),
    // What was clicked keeps the focus long after the user has turned to something else.
    onFocus: ({target}: {target: unknown}) => setFocused(target instanceof Element && target.matches(':focus-visible')),
    onBlur: () => setFocused(false),
  };
  return [isPointedAt || isFocused, watch] as const;
};
