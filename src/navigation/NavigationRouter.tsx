import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useEffect, useState} from 'react';
import {setMoves} from '@/components/moves';
import {backKey} from '@/platform/backKey';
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

const load = (scenes: Stack) => {
  const missing = scenes.filter(scene => !screenOf(scene.sceneKey));
  return missing.length > 0 && Promise.allSettled(missing.map(scene => loadScreen(scene.sceneKey)));
};

let given = 1;

/** Brings the open scenes to the screen. The former scene stays in sight until the code of a new one is there. */
const draw = async () => {
  const scenes = openScenes();
  const loading = load(scenes);
  if (loading) await loading;
  const isLatest = scenes === openScenes();
  if (isLatest && container.isReady() && drawnKeys().join() !== scenes.map(scene => scene.key).join()) {
    given = scenes.length;
    container.resetRoot(stateOf(scenes));
  }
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

function Scenes() {
  // After the library has subscribed to the key, so that it is never asked.
  useEffect(() => backKey.subscribe(answerBackKey), []);
  return (
    <NavigationContainer
      ref={container}
      initialState={stateOf(openScenes())}
      documentTitle={{enabled: false}}
      onReady={draw}
      onStateChange={followPhone}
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
}

/** All scenes of the client, the shown one on top. */
export function NavigationRouter() {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    setMoves(kitMoves);
    if (settings.testHooks) Object.assign(globalThis, {velune: testHooks});
    reportFocus();
    const end = subscribeScenes(() => {
      reportFocus();
      draw();
    });
    Promise.resolve(load(openScenes())).then(() => setReady(true));
    return end;
  }, []);
  return ready && <Scenes />;
}
