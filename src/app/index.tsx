import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';
import {openScenes, setScenes} from '@/navigation/router';
import {prepareScreen} from '@/navigation/screens';
// The first picture has nothing to wait for when its code comes with the client.
import '@/features/login/SplashRender';
import '@/platform/atStart';
import {host} from '@/platform/host';
import {RootApp} from './RootApp';
import {scenes} from './scenes';
// Whoever copies the client copies the notices of its libraries with it.
import './notices.txt';

setScenes(scenes);
for (const {sceneKey} of openScenes()) prepareScreen(sceneKey);

AppRegistry.registerComponent('Velune', () => RootApp);
// The generated phone projects and the page start the client by Expo's own name.
registerRootComponent(properties => <RootApp {...host.properties} {...properties} />);
