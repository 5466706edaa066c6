import type {ViewProps} from 'react-native';

/** What can be done with an item by those who can't drag it. */
export interface ItemAction {
  label: string;
  run: () => void;
}

/** For a view: its screen reader offers them. */
export const offer = (
  actions: readonly ItemAction[],
): Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'> => ({
  accessibilityActions: actions.map(({label}) => ({name: label, label})),
  onAccessibilityAction: ({nativeEvent}) =>
    actions.find(({label}) => label === nativeEvent.actionName)?.run(),
});
