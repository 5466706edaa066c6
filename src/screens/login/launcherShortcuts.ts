import {MenuUtils} from '../../core/MenuUtils';
import {shortcuts} from '../../platform/shortcuts';

/** Lives as long as the app. */
let listener: {remove(): void} | undefined;

/** Opens the screen of the shortcut that started the app, and from then on of each that is picked. */
export const followShortcuts = async (): Promise<void> => {
  await MenuUtils.setQuickActionMenus();
  await MenuUtils.popInitialQuickActionMenu();
  listener ??= shortcuts.addListener(shortcut => void MenuUtils.popInitialQuickActionMenu(shortcut));
};
