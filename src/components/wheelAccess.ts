import type {AccessibilityActionEvent} from 'react-native';
import type {WheelProps} from './Wheel';

/** Makes a wheel one control with a value, which a screen reader turns up and down. */
export const wheelAccess = ({label, rows, index, onIndexChange}: WheelProps) => ({
  frame: {
    accessible: true,
    role: 'slider',
    'aria-label': label,
    'aria-valuetext': rows[index] ?? '',
    accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
    onAccessibilityAction: ({nativeEvent}: AccessibilityActionEvent) => {
      const next = index + (nativeEvent.actionName === 'increment' ? 1 : -1);
      if (next in rows) onIndexChange(next);
    },
  } as const,
  list: {},
  row: (_row: number) => ({}),
});
