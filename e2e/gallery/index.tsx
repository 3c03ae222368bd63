/*
 * Mounts one gallery control in the phone frame, on a store made with the root reducer. Before the
 * first render it focuses a scene, replaces two of the moves with ones that only record a message,
 * and puts the record and two helpers on the global kit, where a script in the page can reach
 * them. An unknown or missing control name leaves the frame empty, and so does a font that has not
 * loaded yet.
 */
import IBMPlexSansThai from '@expo-google-fonts/ibm-plex-sans-thai/400Regular/IBMPlexSansThai_400Regular.ttf';
import {registerRootComponent} from 'expo';
import {useFonts} from 'expo-font';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {PhoneFrame} from '@/app/PhoneFrame';
import {moves, setMoves} from '@/components/moves';
import {setLocale} from '@/i18n/locale';
import {qrReader} from '@/platform/qrReader';
import {rootReducer} from '@/state/root';
import {RoutesActions} from '@/state/routes';
import {fonts} from '@/theme/fonts';
import {controls} from './controls';
import {tell, told} from './told';

const store = createStore(rootReducer);
const focus = (sceneKey: string) => store.dispatch(RoutesActions.routesFocus({sceneKey}));
focus('gallery');
setMoves({...moves, pop: () => tell('pop'), openForgotPin: () => tell('openForgotPin')});
Object.assign(globalThis, {kit: {told, focus, read: (picture: string) => qrReader.read(picture, ['qr'])}});

const query = new URLSearchParams(location.search);
const Control = controls[query.get('control') ?? ''];
setLocale(query.get('locale') ?? '');

/**
 * Each font name of the theme loads the same regular file, so a style that asks for another weight
 * still finds a font.
 */
const letters = Object.fromEntries(Object.values(fonts).map(weight => [weight, IBMPlexSansThai]));

/** Shows the control that the page's address names, in the language that it names: ?control=amount&locale=TH */
registerRootComponent(() => {
  const [loaded] = useFonts(letters);
  return (
    <Provider store={store}>
      <PhoneFrame>{loaded && Control && <Control />}</PhoneFrame>
    </Provider>
  );
});
