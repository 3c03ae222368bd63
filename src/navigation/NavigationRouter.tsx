import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {memo, useEffect, useState} from 'react';
import {BusyOverlay} from '@/components/BusyOverlay';
import {setMoves} from '@/components/moves';
import {backKey} from '@/platform/backKey';
import {bringFocus} from '@/platform/sceneFocus';
import {settings} from '@/platform/settings';
import {getGlobalStore} from '@/state/globalStore';
import {RoutesActions} from '@/state/routes';
import {answerBackKey} from './backKeyFallback';
import {kitMoves} from './kitMoves';
import {barOf, openScenes, router, subscribeScenes} from './router';
import {SceneFrame} from './SceneFrame';
import type {Stack} from './sceneStack';
import {loadScreen, screenOf} from './screens';
import {testHooks} from './testHooks';

// To the library every scene is the same one, told apart by its key. So it has nothing to register at start, and what
// a scene is and where it goes is decided in one place, `sceneStack`.
type Scenes = {scene: undefined};
const {Navigator, Screen} = createNativeStackNavigator<Scenes>();
const container = createNavigationContainerRef<Scenes>();

const stateOf = (scenes: Stack) => ({
  index: scenes.length - 1,
  routes: scenes.map(({key}) => ({key, name: 'scene' as const})),
});

const drawnKeys = () => container.getRootState()?.routes.map(route => route.key) ?? [];

/** Fetches the code of screens that are drawn for the first time; nothing when it is all there. */
const load = (scenes: Stack) => {
  const missing = scenes.filter(scene => !screenOf(scene.sceneKey));
  if (missing.length === 0) return undefined;
  return Promise.all(missing.map(scene => loadScreen(scene.sceneKey).catch(console.error)));
};

let given = 1;

/**
 * Brings the open scenes to the screen. The former scene stays in sight until the code of a new one is there; gives
 * the promise of that when it is not.
 */
const draw = () => {
  const scenes = openScenes();
  const show = () => {
    // Scenes opened since then are drawn on their own account.
    const isLatest = scenes === openScenes();
    if (!isLatest || !container.isReady() || drawnKeys().join() === scenes.map(scene => scene.key).join()) return;
    given = scenes.length;
    container.resetRoot(stateOf(scenes));
  };
  const loading = load(scenes);
  return loading ? loading.then(show) : show();
};

const reportFocus = () => {
  const scene = router.focused();
  if (!scene) return;
  const {key, sceneKey, type} = scene;
  getGlobalStore().dispatch(
    RoutesActions.routesFocus({key, sceneKey, name: sceneKey, type, hideNavBar: !barOf(scene)}),
  );
};

/** The phone can take a scene away by itself, as VoiceOver's gesture for "back" does. */
const followPhone = () => {
  if (drawnKeys().length < given) router.back();
};

/** The scene in front has been drawn. */
const arrive = () => {
  followPhone();
  const scene = drawnKeys().at(-1);
  if (scene) bringFocus(scene);
};

const Scenes = memo(function Scenes({initial}: {initial: Stack}) {
  // After the library has subscribed to the key, so that it is never asked.
  useEffect(() => backKey.subscribe(answerBackKey), []);
  return (
    <NavigationContainer
      ref={container}
      initialState={stateOf(initial)}
      documentTitle={{enabled: false}}
      onReady={draw}
      onStateChange={arrive}
    >
      <Navigator
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          freezeOnBlur: false,
          contentStyle: {backgroundColor: 'white'},
        }}
      >
        <Screen name="scene">{({route}) => <SceneFrame instance={route.key} />}</Screen>
      </Navigator>
    </NavigationContainer>
  );
});

/** All scenes of the client, the shown one on top. */
export function NavigationRouter() {
  const [initial, setInitial] = useState(() => (load(openScenes()) ? undefined : openScenes()));
  const [waiting, setWaiting] = useState(false);

  useEffect(() => {
    setMoves(kitMoves);
    if (settings.testHooks) Object.assign(globalThis, {velune: testHooks});
    reportFocus();
    const scenes = openScenes();
    Promise.resolve(load(scenes)).then(() => setInitial(scenes));
    let latest: ReturnType<typeof draw>;
    return subscribeScenes(() => {
      reportFocus();
      const loading = draw();
      latest = loading;
      setWaiting(loading !== undefined);
      loading?.then(() => latest === loading && setWaiting(false));
    });
  }, []);

  return <BusyOverlay busy={waiting}>{initial && <Scenes initial={initial} />}</BusyOverlay>;
}
