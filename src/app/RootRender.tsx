/*
 * Draws the frame and the busy overlay from the beginning, but the router only once startup is
 * true.
 */
import {useEffect} from 'react';
import {BusyOverlay} from '@/components/BusyOverlay';
import {NavigationRouter} from '@/navigation/NavigationRouter';
import {endSplash} from '@/platform/splash';
import {PhoneFrame} from './PhoneFrame';

interface Props {
  /** The client has started: from now on there are scenes. */
  startup: boolean;
  fetching: boolean;
}

export function RootRender({startup, fetching}: Props) {
  // Effects run after the commit, so the splash ends when the router has already been rendered,
  // not before.
  useEffect(() => {
    if (startup) endSplash();
  }, [startup]);
  return (
    <PhoneFrame>
      <BusyOverlay busy={fetching}>{startup && <NavigationRouter />}</BusyOverlay>
    </PhoneFrame>
  );
}
