import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

interface CollapsibleProps {
  collapsed: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Takes no room while collapsed. */
export function Collapsible({collapsed, style, children}: CollapsibleProps) {
  return collapsed ? null : <View style={style}>{children}</View>;
}
