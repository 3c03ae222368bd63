import {NavigationRouteContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useEffectEvent} from 'react';
import {router, subscribeScenes} from './router';

interface Turns {
  /** Another scene has opened over this one, or this one is going. */
  onLeave?: () => void;
  /** The user is back on this scene. */
  onReturn?: () => void;
}

/** Tells what becomes of the scene around. Gives the function that says whether it is the shown one. */
export function useFront({onLeave, onReturn}: Turns = {}) {
  const scene = useContext(NavigationRouteContext)?.key;
  const isInFront = useCallback(() => scene === undefined || router.focused()?.key === scene, [scene]);
  const turn = useEffectEvent((isShown: boolean) => (isShown ? onReturn : onLeave)?.());
  useEffect(() => {
    let wasShown = isInFront();
    return subscribeScenes(() => {
      const isShown = isInFront();
      if (isShown === wasShown) return;
      wasShown = isShown;
      turn(isShown);
    });
  }, [isInFront]);
  return isInFront;
}
