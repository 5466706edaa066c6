/*
 * Loads the cards or deposits for the given currency and shows them in their slider. `useSources`
 * gives the list, error and loading state, and gets a loader, a way to take in new balances and
 * the slider's ref; the other props say where to open and what a footer press does. Until there is
 * something to show, the slider is told that it is loading, and a failure offers another try
 * through `reload`.
 */
import type {RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {loadSourceCards, loadSourceDeposits} from '../../domain/payment/sources';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {Constants} from '../../theme/Constants';
import {CardSlider} from '../accounts/CardSlider';
import {DepositSlider} from '../accounts/DepositSlider';
import {MissingCards} from '../accounts/MissingCards';
import {OldBalances} from '../accounts/OldBalances';
import type {FooterProps} from '../accounts/slider/footer';
import {ErrorMessage} from '../basics/ErrorMessage';
import {useSources} from './useSources';

interface SourcesProps<Item, Slider> {
  /** Of the page. */
  title: string;
  currency?: string;
  slider: RefObject<Slider | null>;
  onLoad: (items: Item[]) => void;
  /** Finds the one to be in view at first. */
  opensAt: (item: Item) => boolean;
  onSnapToItem: (item: Item) => void;
  footer: FooterProps<[item: Item]>;
}

const Failure = ({title, error, onRetry}: {title: TextKey; error: unknown; onRetry: () => unknown}) => (
  <View style={styles.failure}>
    <ErrorMessage title={i18n(title)} error={error} onTrayAgainPress={onRetry} />
  </View>
);

export const CardSources = ({
  currency,
  slider,
  onLoad,
  opensAt,
  onSnapToItem,
  footer,
}: SourcesProps<CardItem, CardSlider>) => {
  // `data` can be there while `loading` is still true. An empty list then still counts as loading,
  // so it isn't taken for the final answer.
  const {data, error, loading, reload} = useSources({
    load: showPart => loadSourceCards(currency, showPart),
    onLoad,
    takeBalances: CardUtils.updateCardListWithNewBalanceList,
    slider,
  });
  if (error) return <Failure title="accountInfoScreen.errorCardList" error={error} onRetry={reload} />;
  // `MissingCards` waits for the end of loading, `OldBalances` for at least one card with a
  // balance currency.
  return (
    <>
      <CardSlider
        ref={slider}
        cardSliderItems={data ?? []}
        loading={!data || (loading && data.length === 0)}
        opensAt={opensAt}
        onSnapToItem={onSnapToItem}
        {...footer}
      />
      {!loading && <MissingCards onRetry={reload} />}
      {data?.some(({balanceCurrency}) => balanceCurrency) && <OldBalances of={data} />}
    </>
  );
};

export const DepositSources = ({
  currency,
  slider,
  onLoad,
  opensAt,
  onSnapToItem,
  footer,
}: SourcesProps<DepositItem, DepositSlider>) => {
  const {data, error, loading, reload} = useSources({
    load: () => loadSourceDeposits(currency),
    onLoad,
    takeBalances: DepositUtils.updateDepositListWithNewBalanceList,
    slider,
  });
  // An error with deposits already there leaves them in view; only an empty or missing list gives
  // way to the message.
  if (error && !data?.length)
    return <Failure title="accountInfoScreen.errorDepositList" error={error} onRetry={reload} />;
  return (
    <>
      <DepositSlider
        ref={slider}
        depositList={data ?? []}
        loading={!data || (loading && data.length === 0)}
        opensAt={opensAt}
        onSnapToItem={onSnapToItem}
        {...footer}
      />
      {data && data.length > 0 && <OldBalances of={data} />}
    </>
  );
};

/**
 * At least the height of the payment slider, so that the sheet doesn't shrink when an error takes
 * its place.
 */
const styles = StyleSheet.create({
  failure: {minHeight: Constants.paymentSliderHeight, justifyContent: 'center'},
});
