import {storage} from '../store/storage';
import type {CUSTOMER_STORAGE_KEYS} from '../store/constants/asyncStorageKeys';
import {inTurn} from './inTurn';
import type {Reader} from './readers';
import {decodeJsonString} from './texts';

/**
 * A list that the device keeps as JSON text; one that can't be read counts as empty. Changes run one after the other, so
 * that none is lost.
 */
export class DeviceList<Item> {
  private readonly oneByOne = inTurn();

  constructor(
    /** Whatever is listed there is removed when another customer logs in. */
    private readonly key: (typeof CUSTOMER_STORAGE_KEYS)[keyof typeof CUSTOMER_STORAGE_KEYS],
    private readonly readItems: Reader<Item[]>,
  ) {}

  readonly read = async (): Promise<Item[]> =>
    this.readItems(decodeJsonString(await storage.getItem(this.key))) ?? [];

  /** Resolves with the changed list when it is stored. */
  change(toChanged: (list: Item[]) => Item[]): Promise<Item[]> {
    return this.oneByOne(async () => {
      const changed = toChanged(await this.read());
      await storage.setItem(this.key, JSON.stringify(changed));
      return changed;
    });
  }
}

/** The list without the first item for which `isWanted` is true. */
export const withoutFirst = <Item>(list: readonly Item[], isWanted: (item: Item) => boolean): Item[] => {
  const index = list.findIndex(isWanted);
  return list.filter((_item, position) => position !== index);
};
