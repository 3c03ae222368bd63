// What the client stands on and nothing else: store, workers, router, font, and one empty scene.
import Regular from '@expo-google-fonts/ibm-plex-sans-thai/400Regular/IBMPlexSansThai_400Regular.ttf';
import Medium from '@expo-google-fonts/ibm-plex-sans-thai/500Medium/IBMPlexSansThai_500Medium.ttf';
import SemiBold from '@expo-google-fonts/ibm-plex-sans-thai/600SemiBold/IBMPlexSansThai_600SemiBold.ttf';
import Bold from '@expo-google-fonts/ibm-plex-sans-thai/700Bold/IBMPlexSansThai_700Bold.ttf';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {registerRootComponent} from 'expo';
import {useFonts} from 'expo-font';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {applyMiddleware, createStore} from 'redux';
import createSagaMiddleware from 'redux-saga';

const store = createStore((state: object = {}) => state, applyMiddleware(createSagaMiddleware()));
const {Navigator, Screen} = createNativeStackNavigator<{scene: undefined}>();

registerRootComponent(() => {
  // Fetched beside the first picture, which waits for none of them.
  useFonts({Regular, Medium, SemiBold, Bold});
  return (
    <Provider store={store}>
      <NavigationContainer>
        <Navigator screenOptions={{headerShown: false}}>
          <Screen name="scene">{() => <Text role="button">LOGIN</Text>}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>
  );
});
