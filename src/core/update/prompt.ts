import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {getUpdateInfo} from '../../domain/update/knownUpdate';
import {i18n} from '../../i18n/i18n';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {appIsOtp} from '../../store/build';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {decodeJsonString} from '../../util/texts';
import {readChangeList} from '../configuration/readConfiguration';
import {readStored} from '../configuration/storedValues';

/** What this kind of app knows of a newer version. */
export const getPromptedUpdate = (): UpdateInfo => getUpdateInfo() ?? {};

/** The changes that concern the customer, in the bank's order. */
const linesOf = (list: UpdateInfo['list'] = {}): string[] =>
  Object.entries(list)
    .filter(([code]) => code === 'global' || PermissionUtils.userHasPermissions([code]))
    .flatMap(([, lines]) => lines);

/** The changes to show for an update. If the bank sent none with it, the ones stored last are used. */
export const getChangeLines = async ({list}: UpdateInfo): Promise<string[]> => {
  const lines = linesOf(list ?? readChangeList(decodeJsonString(await readStored(STORED.UPDATE_CHANGELIST))));
  return lines.length === 0 && !appIsOtp() ? [i18n('update.globalChange')] : lines;
};
