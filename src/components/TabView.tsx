import {type ComponentType, type ReactNode, useState} from 'react';
import {PanResponder, type StyleProp, View, type ViewStyle} from 'react-native';
import {window} from '@/platform/window';
import {s} from '@/theme/styles';
import {pageAfter, swipeStep} from './pagerMoves';
import {type NavigationState, TabBar, type TabBarProps, type TabRoute} from './TabBar';

export interface TabViewProps {
  navigationState: NavigationState;
  renderScene: (scene: {route: TabRoute}) => ReactNode;
  /** Draws the bar, mostly a `TabBar` with a look of its own. */
  renderTabBar?: (bar: Pick<TabBarProps, 'navigationState' | 'onIndexChange'>) => ReactNode;
  onIndexChange: (index: number) => void;
  swipeEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Gives each route its component. */
export const SceneMap =
  (scenes: Readonly<Record<string, ComponentType>>) =>
  ({route}: {route: TabRoute}) => {
    const Scene = scenes[route.key];
    return Scene && <Scene />;
  };

/** Tabs above the scene of the current one. A tab that was open keeps its state while another one is shown. */
export function TabView(props: TabViewProps) {
  const {navigationState, renderScene, renderTabBar, onIndexChange, swipeEnabled = true, style} = props;
  const {index, routes} = navigationState;
  const current = routes[index]?.key;

  const [seen, setSeen] = useState<readonly string[]>([]);
  if (current !== undefined && !seen.includes(current)) setSeen([...seen, current]);

  const swipe = (travel: number, velocity: number) => {
    const next = pageAfter(swipeStep(travel, velocity), {current: index, count: routes.length, isLoop: false});
    if (next !== index) onIndexChange(next);
  };
  const {panHandlers} = PanResponder.create({
    onMoveShouldSetPanResponder: (_, {dx, dy}) => swipeEnabled && Math.abs(dx) > 10 + 2 * Math.abs(dy),
    onPanResponderRelease: (_, {dx, vx}) => swipe(dx / window.size().width, vx),
  });
  const bar = {navigationState, onIndexChange};
  return (
    <View style={[s.flx_i, style]}>
      {renderTabBar ? renderTabBar(bar) : <TabBar {...bar} />}
      <View style={s.flx_i} {...panHandlers}>
        {routes.map(
          route =>
            seen.includes(route.key) && (
              <View key={route.key} style={[s.flx_i, route.key !== current && {display: 'none'}]}>
                {renderScene({route})}
              </View>
            ),
        )}
      </View>
    </View>
  );
}
