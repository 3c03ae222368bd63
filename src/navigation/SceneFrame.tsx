import {useNavigation, usePreventRemove} from '@react-navigation/native';
import {memo, useEffect, useReducer, useState, useSyncExternalStore} from 'react';
import {View} from 'react-native';
import {useSecondTapGuard} from '@/components/useSecondTapGuard';
import {subscribeLocale} from '@/i18n/locale';
import {subscribeTheme} from '@/theme/styles';
import {Catching} from './Catching';
import {Placeholder} from './Placeholder';
import {barOf, openScenes, router, subscribeScenes} from './router';
import {SceneBar} from './SceneBar';
import {loadScreen, screenOf} from './screens';

const find = (key: string) => openScenes().find(scene => scene.key === key);

/** One opening of a scene. It is left as it was while the scene goes, so that nothing flashes on the way out. */
const useScene = (key: string) => {
  const [scene, setScene] = useState(() => find(key));
  useEffect(() => {
    const update = () => setScene(known => find(key) ?? known);
    update();
    return subscribeScenes(update);
  }, [key]);
  return scene;
};

/** Draws anew whatever looks up texts and sizes while drawing. */
const useRedraw = () => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const ends = [subscribeLocale(redraw), subscribeTheme(redraw)];
    return () => {
      for (const end of ends) end();
    };
  }, []);
  return redraw;
};

/**
 * While the user is held on a scene, the phone's own gestures don't take it away either: they ask the library, not the
 * router. What the router opens replaces the whole state, and goes through.
 */
function Lock() {
  const {dispatch} = useNavigation();
  const isHeld = useSyncExternalStore(subscribeScenes, router.isHeld);
  usePreventRemove(isHeld, ({data: {action}}) => {
    if (action.type === 'RESET') dispatch(action);
  });
  return null;
}

/**
 * A scene: its screen, and over the top of that the bar, where it has one. It knows by itself when to draw anew, so
 * moves between other scenes leave it alone.
 */
export const SceneFrame = memo(function SceneFrame({instance}: {instance: string}) {
  const scene = useScene(instance);
  const redraw = useRedraw();
  const isInFront = useSyncExternalStore(subscribeScenes, () => router.focused()?.key === instance);
  useSecondTapGuard(isInFront);
  if (!scene) return null;

  const {sceneKey, attributes} = scene;
  const Screen = screenOf(sceneKey);
  const bar = barOf(scene);
  return (
    <View role="main" id={instance} style={{flex: 1}}>
      {/* First, for whoever has the page read; it lies on top all the same. */}
      {bar && <SceneBar {...bar} />}
      {Screen ? (
        <Catching
          instead={again => <Placeholder sceneKey={sceneKey} leave={openScenes().length > 1 ? router.back : again} />}
        >
          <Screen {...attributes} />
        </Catching>
      ) : (
        <Placeholder sceneKey={sceneKey} retry={() => loadScreen(sceneKey).then(redraw)} />
      )}
      <Lock />
    </View>
  );
});
