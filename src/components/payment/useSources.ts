import {useEffect, useEffectEvent, useState, type RefObject} from 'react';
import {Loadable} from '../../core/Loadable';
import type {BalanceEntry} from '../../domain/accounts/balances';
import {onOutdated} from '../../domain/outdated';
import {pause} from '../../platform/pause';
import {OBSERVER_TOPICS, subscribe} from '../../store/topics';
import {useObservable} from '../../store/Observable';
import type {AccountSlider} from '../accounts/SearchUtils';

interface Sources<Item> {
  /** `showPart` gets what there is while the rest is still to come. */
  load: (showPart: (part: Item[]) => void) => Promise<Item[]>;
  onLoad: (items: Item[]) => void;
  takeBalances: (items: Item[], balances: readonly BalanceEntry[]) => void;
  slider: RefObject<(AccountSlider & {setBalanceUpdated(updated: boolean): void}) | null>;
}

/** The cards or deposits to choose from, with the balances of the moment. */
export const useSources = <Item>({load, onLoad, takeBalances, slider}: Sources<Item>) => {
  const [sources] = useState(() => new Loadable<Item[]>());
  const reload = async () => {
    await sources.load(async showPart => {
      // Known accounts are there at once: let the screen around them be drawn first.
      await pause();
      const items = await load(showPart);
      // Accounts may have come or gone.
      slider.current?.setBalanceUpdated(false);
      return items;
    });
    const {data, error} = sources.state;
    if (data && !error) onLoad(data);
  };
  const begin = useEffectEvent(reload);
  const refresh = useEffectEvent((balances: readonly BalanceEntry[]) => {
    takeBalances(sources.state.data ?? [], balances);
    // The customer keeps the place where they are.
    slider.current?.setBalanceUpdated(true);
    sources.change({});
  });
  useEffect(() => {
    void begin();
    const subscription = subscribe([OBSERVER_TOPICS.BALANCE_LIST], ({data}) => refresh(data));
    const stopWatching = onOutdated(() => void begin());
    return () => {
      subscription.unsubscribe();
      stopWatching();
      sources.forget();
    };
  }, [sources]);
  return {...useObservable(sources), reload};
};
