import type {ViewProps} from 'react-native';
import {onMenuKey} from '../../platform/menuKey';
import {showActions} from '../overlays/ActionListModal';

/** An action for customers who can't drag or swipe. */
export interface OtherAction {
  label: string;
  run: () => unknown;
}

/** The props that offer these actions: in the menu of a screen reader, and on a keyboard with the menu key. */
export const offer = (actions: readonly OtherAction[]): ViewProps => ({
  accessibilityActions: actions.map(({label}) => ({name: label, label})),
  onAccessibilityAction: ({nativeEvent}) =>
    void actions.find(({label}) => label === nativeEvent.actionName)?.run(),
  ...(actions.length > 0 &&
    onMenuKey(() => showActions(actions.map(({label, run}) => ({text: label, onPress: run}))))),
});
