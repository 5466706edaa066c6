import {MenuUtils} from '../../core/MenuUtils';
import {shortcuts} from '../../platform/shortcuts';

/** Never removed: shortcuts are followed as long as the app runs. */
let listener: {remove(): void} | undefined;
let hasGoneOn = false;

/** Call when the customer begins something else: the shortcut that started the app is ignored then. */
export const goOnWithoutShortcut = (): void => {
  hasGoneOn = true;
};

/** Opens the screen of each shortcut picked from now on, without waiting for the bank's current list of shortcuts. */
export const awaitShortcuts = (): void => {
  listener ??= shortcuts.addListener(shortcut => void MenuUtils.popInitialQuickActionMenu(shortcut));
};

/** Opens the screen of the shortcut that started the app. */
export const followLaunchedShortcut = async (): Promise<void> => {
  await MenuUtils.setQuickActionMenus();
  // Take it even if it comes too late, or the next start would open it.
  if (hasGoneOn) await shortcuts.takeLaunched().catch(() => undefined);
  else await MenuUtils.popInitialQuickActionMenu();
};
