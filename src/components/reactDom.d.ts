/** The one part of it that the browser build of the kit uses. */
declare module 'react-dom' {
  import type {ReactNode, ReactPortal} from 'react';

  export const createPortal: (children: ReactNode, container: Element) => ReactPortal;
}
