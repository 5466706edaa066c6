import {readUpdateInfo} from '../../core/configuration/readConfiguration';
import {isUpdateForced, setUpdateInfo} from '../../domain/update/knownUpdate';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {closeOverlays} from '../../store/eventEmitter';

/**
 * The bank accepts nothing more from this version of the app. Opens the prompt over whatever the customer is doing; it
 * stays open, so further answers don't open it again.
 */
export const demandUpdate = async (update: UpdateInfo): Promise<void> => {
  if (isUpdateForced()) return;
  setUpdateInfo(readUpdateInfo(update));
  closeOverlays();
  const {showUpdatePrompt} = await import('./showUpdatePrompt');
  showUpdatePrompt(update);
};
