import type {ReactNode} from 'react';

/** `renderif(condition)(content)`: shows a part of a screen only in some states. */
export const renderif =
  (condition: unknown) =>
  (content: ReactNode | (() => ReactNode)): ReactNode => {
    if (!condition) return null;
    return typeof content === 'function' ? content() : content;
  };
