import {storage} from '../../platform/storage';
import {asSent, filled, listOf, record} from '../../util/readers';
import {decodeJsonString} from '../../util/texts';

/**
 * A list of cards that the device keeps as JSON text. Changes run one after the other, so that none is lost. An entry
 * without a card number takes no other with it.
 */
export class DeviceList<Item extends {pan: string}> {
  private readonly readItems = listOf(asSent<Item>(record({pan: filled}, {})));
  private latestChange: Promise<unknown> = Promise.resolve();

  constructor(private readonly key: string) {}

  async read(): Promise<Item[]> {
    return this.readItems(decodeJsonString(await storage.getItem(this.key))) ?? [];
  }

  /** Gives the changed list once it is stored. */
  change(toChanged: (list: Item[]) => Item[]): Promise<Item[]> {
    const change = this.latestChange.then(async () => {
      const changed = toChanged(await this.read());
      await storage.setItem(this.key, JSON.stringify(changed));
      return changed;
    });
    this.latestChange = change.catch(() => undefined);
    return change;
  }
}

/** Without the first item that the test finds. */
export const withoutFirst = <Item>(list: readonly Item[], isWanted: (item: Item) => boolean): Item[] => {
  const index = list.findIndex(isWanted);
  return list.filter((_item, position) => position !== index);
};
