import type {ViewProps} from 'react-native';
import {onMenuKey} from '../../platform/menuKey';
import {showActions} from '../overlays/ActionListModal';

/** What can be done with something besides pressing it, by whoever can't drag. */
export interface OtherAction {
  label: string;
  run: () => unknown;
}

/** A screen reader offers them by itself; a keyboard opens them with its menu key. */
export const offer = (actions: readonly OtherAction[]): ViewProps => ({
  accessibilityActions: actions.map(({label}) => ({name: label, label})),
  onAccessibilityAction: ({nativeEvent}) =>
    void actions.find(({label}) => label === nativeEvent.actionName)?.run(),
  ...(actions.length > 0 &&
    onMenuKey(() => showActions(actions.map(({label, run}) => ({text: label, onPress: run}))))),
});
