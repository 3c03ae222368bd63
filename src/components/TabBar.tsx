/*
 * Draws a row of equally wide tabs and reports presses on them. It keeps no state:
 * `navigationState` says which tab is current, and a press hands that tab's index to
 * `onIndexChange`. The line therefore moves once the parent passes the new index back.
 */
import type {ReactNode} from 'react';
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {Text} from './Text';

export interface TabRoute {
  /**
   * Must be unique among the routes, as React tells the tabs apart by it.
   */
  key: string;
  title: string;
}

export interface NavigationState {
  /**
   * Position in `routes`, from 0; one outside the list leaves no tab marked.
   */
  index: number;
  routes: readonly TabRoute[];
}

export interface TabBarProps {
  navigationState: NavigationState;
  /**
   * A press on the current tab is reported too, with the same index.
   */
  onIndexChange: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** The line under the current tab. */
  indicatorStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Its result stands in place of the title. Null or undefined brings back the usual title, the
   * only one that `labelStyle` applies to.
   */
  renderLabel?: (label: {route: TabRoute; focused: boolean}) => ReactNode;
}

export function TabBar(props: TabBarProps) {
  const {navigationState, onIndexChange, style, indicatorStyle, labelStyle, renderLabel} = props;
  return (
    <View style={[s.flx_row, s.bg_white, style]}>
      {navigationState.routes.map((route, index) => {
        const focused = index === navigationState.index;
        return (
          <Button
            key={route.key}
            aria-selected={focused}
            onPress={() => onIndexChange(index)}
            style={[s.flx_i, s.jcc, {minHeight: 48}]}
          >
            {renderLabel?.({route, focused}) ?? (
              <Text style={[s.tc, s.pa2, {color: Colors.bravik, opacity: focused ? 1 : 0.7}, labelStyle]}>
                {route.title}
              </Text>
            )}
            {focused && (
              <View
                style={[
                  s.absolute,
                  {left: 0, right: 0, bottom: 0, height: 3, backgroundColor: Colors.orange},
                  indicatorStyle,
                ]}
              />
            )}
          </Button>
        );
      })}
    </View>
  );
}
