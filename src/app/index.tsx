import {registerRootComponent} from 'expo';
import {AppRegistry} from 'react-native';
import {setScenes} from '@/navigation/router';
import {host} from '@/platform/host';
import {RootApp} from './RootApp';
import {scenes} from './scenes';

setScenes(scenes);

AppRegistry.registerComponent('Velune', () => RootApp);
// The generated phone projects and the page start the client by Expo's own name.
registerRootComponent(properties => <RootApp {...host.properties} {...properties} />);
