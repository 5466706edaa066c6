import type {ViewProps} from 'react-native';

/** What a screen reader offers to do with something, in place of a gesture or of a button too small to look for. */
export interface ScreenReaderAction {
  label: string;
  run: () => unknown;
}

export const offer = (
  actions: readonly ScreenReaderAction[],
): Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'> => ({
  accessibilityActions: actions.map(({label}) => ({name: label, label})),
  onAccessibilityAction: ({nativeEvent}) =>
    void actions.find(({label}) => label === nativeEvent.actionName)?.run(),
});
