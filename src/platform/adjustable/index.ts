import type {Adjustable} from './types';

export const adjustable: Adjustable = ({label, text, onStep}) => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  accessibilityValue: {text},
  accessibilityActions: [{name: 'increment'}, {name: 'decrement'}],
  onAccessibilityAction: ({nativeEvent}) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});
