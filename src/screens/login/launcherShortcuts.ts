import {MenuUtils} from '../../core/MenuUtils';
import {shortcuts} from '../../platform/shortcuts';

/** Lives as long as the app. */
let listener: {remove(): void} | undefined;
let hasGoneOn = false;

/** The customer has begun something else than what they started the app for: its shortcut would tear them away. */
export const goOnWithoutShortcut = (): void => {
  hasGoneOn = true;
};

/** Each shortcut that is picked from now on opens its screen, however long the bank takes to offer them anew. */
export const awaitShortcuts = (): void => {
  listener ??= shortcuts.addListener(shortcut => void MenuUtils.popInitialQuickActionMenu(shortcut));
};

/** Opens the screen of the shortcut that started the app. */
export const followLaunchedShortcut = async (): Promise<void> => {
  await MenuUtils.setQuickActionMenus();
  // One that comes too late counts as followed, or the next start would open it.
  if (hasGoneOn) await shortcuts.takeLaunched().catch(() => undefined);
  else await MenuUtils.popInitialQuickActionMenu();
};
