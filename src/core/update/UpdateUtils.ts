import configuration from 'build/configuration';
import {getUpdateInfo, setUpdateInfo} from '../../domain/update/knownUpdate';
import {Services} from '../../server/Services';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {readUpdateInfo} from '../configuration/readConfiguration';
import {keepStored, readStored} from '../configuration/storedValues';
import {getDemandedUpdate} from './updateAnswers';

const CURRENT_VERSION = configuration.APP_VERSION_NAME;

const isValidUpdateObject = (record: unknown): record is UpdateInfo =>
  typeof record === 'object' &&
  record !== null &&
  ['forceUpdate', 'link', 'list'].some(name => Object.hasOwn(record, name));

const getUpdateInfoFromGlobalStore = (): UpdateInfo | undefined => {
  const update = getUpdateInfo();
  return typeof update === 'object' && update !== null ? update : undefined;
};

/**
 * Asks the bank what has changed since the version, by default since this one. The bank may send a forced update as an
 * error: it is returned like any other.
 */
const askServer = async (version?: string): Promise<UpdateInfo | undefined> => {
  try {
    return readUpdateInfo((await Services.checkUpdate(version)).data?.update);
  } catch (error) {
    const update = getDemandedUpdate(error);
    if (!update) throw error;
    return update;
  }
};

const getUpdateInfoFromServer = (): Promise<UpdateInfo | undefined> => askServer();

const keepChangeList = (list: UpdateInfo['list']): void => {
  if (list) void keepStored(STORED.UPDATE_CHANGELIST, JSON.stringify(list));
};

const setGlobalStorage = (update: UpdateInfo): void => {
  setUpdateInfo(update);
  keepChangeList(update.list);
};

/** The version that ran here before, if it is older than this one. */
const usedOlderVersion = async (): Promise<string | false> => {
  const version = (await readStored(STORED.APPVERSION)) ?? '0.0.0';
  const order = version.localeCompare(CURRENT_VERSION, 'en', {numeric: true, sensitivity: 'base'});
  return order < 0 && version;
};

/**
 * What has changed since an older version. Only the list is used: whether that version must be updated doesn't matter
 * here.
 */
const getChangelistFromVersion = async (version: string): Promise<UpdateInfo | undefined> => {
  const list = (await askServer(version).catch(() => undefined))?.list;
  keepChangeList(list);
  return list && {list, forceUpdate: false};
};

const checkServer = async (): Promise<UpdateInfo | undefined> => {
  const update = await getUpdateInfoFromServer().catch(() => undefined);
  if (!isValidUpdateObject(update)) return undefined;
  setGlobalStorage(update);
  return update;
};

/** After an update, asks for its changes at each start until the bank has sent them. */
const checkLastRun = async (): Promise<UpdateInfo | undefined> => {
  const olderVersion = await usedOlderVersion();
  const changes = olderVersion ? await getChangelistFromVersion(olderVersion) : undefined;
  if (changes) setUpdateInfo(changes);
  if (changes || !olderVersion) void keepStored(STORED.APPVERSION, CURRENT_VERSION);
  return changes;
};

/** What to tell the customer of a newer version, or of the changes that came with this one. */
const checkUpdate = async (): Promise<UpdateInfo | undefined> => {
  const stored = getUpdateInfoFromGlobalStore();
  if (stored?.list) return stored;
  return stored ? checkServer() : checkLastRun();
};

export const UpdateUtils = {
  checkUpdate,
  getUpdateInfoFromGlobalStore,
  getUpdateInfoFromServer,
  usedOlderVersion,
  getChangelistFromVersion,
  setGlobalStorage,
  isValidUpdateObject,
};
