import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';
import {openScenes, setScenes} from '@/navigation/router';
import {prepareScreen} from '@/navigation/screens';
// The first picture has nothing to wait for when its code comes with the client.
import '@/features/login/SplashRender';
import '@/platform/atStart';
import {host} from '@/platform/host';
import {RootApp, type StartProps} from './RootApp';
import {scenes} from './scenes';
import {createAppStore} from './store';
// Whoever copies the client copies the notices of its libraries with it.
import './notices.txt';

setScenes(scenes);
for (const {sceneKey} of openScenes()) prepareScreen(sceneKey);

// Made before anything is drawn: in a browser, the saved state is then back in time for the first drawing.
const store = createAppStore();
const Client = (properties: StartProps) => <RootApp store={store} {...host.properties} {...properties} />;

AppRegistry.registerComponent('Velune', () => Client);
// The generated phone projects and the page start the client by Expo's own name.
registerRootComponent(Client);
