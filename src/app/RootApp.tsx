import {lazy, Suspense} from 'react';
import {Text, View} from 'react-native';

const Lazy = lazy(() => import('./Lazy'));
export function RootApp() {
  return (
    <View>
      <Text>Hello {process.env.EXPO_PUBLIC_TEST_HOOKS}</Text>
      <Suspense fallback={null}>
        <Lazy />
      </Suspense>
    </View>
  );
}
