import {MenuUtils} from '../../core/MenuUtils';
import {shortcuts} from '../../platform/shortcuts';

/** Lives as long as the app. */
let listener: {remove(): void} | undefined;
let hasGoneOn = false;

/** The customer has left the page with which the app began: what its shortcut opens now would tear them away. */
export const goOnWithoutShortcut = (): void => {
  hasGoneOn = true;
};

/** Opens the screen of the shortcut that started the app, and from then on of each that is picked. */
export const followShortcuts = async (): Promise<void> => {
  await MenuUtils.setQuickActionMenus();
  // One that comes too late counts as followed, or the next start would open it.
  if (hasGoneOn) await shortcuts.takeLaunched().catch(() => undefined);
  else await MenuUtils.popInitialQuickActionMenu();
  listener ??= shortcuts.addListener(shortcut => void MenuUtils.popInitialQuickActionMenu(shortcut));
};
