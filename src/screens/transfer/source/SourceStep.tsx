/*
 * Lets the customer pick what pays for a transfer whose amount and destination are already fixed.
 * Cards and deposits are loaded into two sliders, of which the one for the current kind is
 * visible. Kind, amount and destination give the transfer type, and together with the picked
 * source it makes the planned transfer. The button asks for a preview of that transfer, and the
 * preview opens the payment sheet. The choice lives with the parent: changes go up through
 * onChoose, and the rest is derived anew at each render.
 */
import {use, useEffect, type RefObject} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CardSlider} from '../../../components/accounts/CardSlider';
import {DepositSlider} from '../../../components/accounts/DepositSlider';
import {MissingCards} from '../../../components/accounts/MissingCards';
import {OldBalances} from '../../../components/accounts/OldBalances';
import type {SearchUtils} from '../../../components/accounts/SearchUtils';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {Later} from '../../../components/basics/Later';
import {TryAgainButton} from '../../../components/basics/TryAgainButton';
import {PulledScrollContext} from '../../../components/frame/screenView/PullDownView';
import {useSources} from '../../../components/payment/useSources';
import {BalanceUtils} from '../../../domain/accounts/BalanceUtils';
import {CardUtils} from '../../../domain/accounts/CardUtils';
import {DepositUtils} from '../../../domain/accounts/DepositUtils';
import {isUnknown, ownerOf, type Owner} from '../../../domain/transfers/payTransfer';
import {detectTransferType} from '../../../domain/transfers/rails';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {loadTransferCards, loadTransferDeposits} from '../../../domain/transfers/sources';
import {isTransferType, type SourceKind, type TransferType} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {SessionManager} from '../../../server/SessionManager';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {openTransferPayment} from '../openTransferPayment';
import type {SourceChoice, SourceStepInputs} from '../steps';
import {RailChooser, RAILS_OF} from './RailChooser';
import {Receiver} from './Receiver';
import {useCommission} from './useCommission';
import {usePreview} from './usePreview';

interface SourceStepProps {
  inputs: SourceStepInputs;
  /** The kinds of source that are possible. */
  kinds: readonly SourceKind[];
  /**
   * The card and the deposit have separate fields, so a change of kind doesn't lose the other
   * number.
   */
  choice: SourceChoice;
  /** Gets what has changed; a slider also tells what it begins with. */
  onChoose: (changed: SourceChoice, isOnlyShown?: boolean) => void;
  search: SearchUtils;
  cards: RefObject<CardSlider | null>;
  deposits: RefObject<DepositSlider | null>;
  onTransferred: (receipt: TransferReceiptInfo) => void;
}

/**
 * Narrows the type for the receiver's rail as well: 'depositToIbanRtgs' passes, 'depositToDeposit'
 * and undefined don't.
 */
const isOnlyRail = (
  type: TransferType | undefined,
): type is Extract<TransferType, `depositToIban${string}`> => type?.startsWith('depositToIban') === true;

/** Chooses the card or deposit that pays, asks the bank for a preview and opens the payment sheet. */
export const SourceStep = ({
  inputs,
  kinds,
  choice,
  onChoose,
  search,
  cards,
  deposits,
  onTransferred,
}: SourceStepProps) => {
  const {amount, currency, destination, destinationType} = inputs;
  const {kind} = choice;
  const pulledScroll = use(PulledScrollContext);
  // Asks for the deposit balances when the step appears, and only with a login. Nothing here waits
  // for them.
  useEffect(() => {
    if (SessionManager.isLogin()) BalanceUtils.getDepositListLite();
  }, []);

  // Hooks can't be called conditionally, so both lists are always set up; a kind that isn't
  // possible gets an empty list without calling its loader.
  const cardSources = useSources({
    load: async showPart => (kinds.includes('CARD') ? loadTransferCards(inputs, showPart) : []),
    onLoad: search.onCardListLoad,
    takeBalances: CardUtils.updateCardListWithNewBalanceList,
    slider: cards,
  });
  const depositSources = useSources({
    load: async () => (kinds.includes('DEPOSIT') ? loadTransferDeposits(inputs) : []),
    onLoad: search.onDepositListLoad,
    takeBalances: DepositUtils.updateDepositListWithNewBalanceList,
    slider: deposits,
  });

  // A definite type, an ambiguous one that still needs a rail, or nothing if no type fits.
  const detected = detectTransferType(kind, amount, destinationType);
  const isSettled = isTransferType(detected);
  // Brings the three cases into one list: the settled type alone, a single undefined if there is
  // no type, or the rails of an ambiguous type.
  const rails = isSettled || !detected ? [detected] : RAILS_OF[detected];
  // An earlier choice counts only while it is still possible. If 'depositToIbanAch' was chosen and
  // the type is now 'ambiguousPolOrRtgs', nothing is found and the first rail,
  // 'depositToIbanRtgs', is taken.
  const transferType = rails.find(possible => possible === choice.rail) ?? rails[0];
  const {data, error, loading, reload} = kind === 'CARD' ? cardSources : depositSources;
  // Looked up in the loaded lists, so a number that isn't among them, or not yet, gives no source.
  const card = cardSources.data?.find(({pan}) => pan === choice.card);
  const deposit = depositSources.data?.find(({depositNumber}) => depositNumber === choice.deposit);
  const source = kind === 'CARD' ? card?.pan : deposit?.depositNumber;
  // Undefined until both the type and the source are known; the button is disabled for as long.
  const transfer = transferType && source ? {transferType, source, destination, amount, currency} : undefined;
  const owner: Owner = {
    firstName: inputs.destinationOwnerFirstName,
    lastName: inputs.destinationOwnerLastName,
    fullName: inputs.destinationOwnerFullName,
  };
  // The name from the inputs is preferred; only if it is unknown does the one from the preview
  // take its place. The callback uses the transfer it is handed, which belongs to that preview.
  const {ask, isAsking} = usePreview(transfer, (planned, preview) =>
    openTransferPayment(planned, preview, isUnknown(owner) ? ownerOf(preview) : owner, {
      paymentDraft: inputs.drafts.payment,
      onTransferred,
    }),
  );
  // Only a transfer between deposits with the commission enabled asks for it here. In other cases
  // the hook still runs but gets undefined.
  const commission = useCommission(
    transferType === 'depositToDeposit' && inputs.isCommissionEnabled && source
      ? {source, destination, amount}
      : undefined,
  );

  // A card needs a balance currency before its balance counts as present; for a deposit it is
  // enough to be found in the list.
  const hasBalance = kind === 'CARD' ? Boolean(card?.balanceCurrency) : deposit !== undefined;
  // Empty until there is a commission, so the button first shows the amount alone and can be
  // pressed without waiting.
  const price = commission
    ? ` + ${formatAmountWithCurrency(commission.amount, commission.currency)} ${i18n('transfer.commission')}`
    : '';

  // A slider shows loading only while its list is empty, so a reload leaves the old items in view;
  // the retry button likewise needs an error and no items. The second argument of onChoose is true
  // if nothing valid was chosen yet or the slider stops at the chosen item: with card '1' chosen,
  // stopping at '1' gives true, at '2' false.
  return (
    <>
      {/* Hidden, not removed, so that each slider keeps its position. */}
      <View style={kind !== 'CARD' && styles.away}>
        <Later behind now={kind === 'CARD'}>
          <CardSlider
            ref={cards}
            cardSliderItems={cardSources.data ?? []}
            loading={cardSources.loading && !cardSources.data?.length}
            loadingColor="light"
            error={cardSources.error !== undefined}
            opensAt={({pan}) => pan === choice.card}
            onSnapToItem={({pan}) => onChoose({card: pan}, !card || card.pan === pan)}
          />
        </Later>
      </View>
      <View style={kind !== 'DEPOSIT' && styles.away}>
        <Later behind now={kind === 'DEPOSIT'}>
          <DepositSlider
            ref={deposits}
            depositList={depositSources.data ?? []}
            loading={depositSources.loading && !depositSources.data?.length}
            loadingColor="light"
            error={depositSources.error !== undefined}
            opensAt={({depositNumber}) => depositNumber === choice.deposit}
            onSnapToItem={({depositNumber}) =>
              onChoose({deposit: depositNumber}, !deposit || deposit.depositNumber === depositNumber)
            }
          />
        </Later>
      </View>
      <View style={styles.panel}>
        <ScrollView {...pulledScroll} contentContainerStyle={styles.content}>
          {error !== undefined && !data?.length && <TryAgainButton onPress={reload} />}
          {kind === 'CARD' && !loading && error === undefined && <MissingCards onRetry={reload} />}
          {hasBalance && <OldBalances of={[kind === 'CARD' ? card : deposit]} />}
          {detected && !isSettled && (
            <RailChooser type={detected} chosen={transferType} onChoose={rail => onChoose({rail})} />
          )}
          <Receiver {...inputs} rail={isSettled && isOnlyRail(detected) ? detected : undefined} />
        </ScrollView>
        <View style={styles.foot}>
          <ActionButtons
            leadsOn
            // The fee may come later.
            step="transfer"
            title={`${i18n('transfer.doTransfer')} ${formatAmountWithCurrency(amount, currency)}${price}`}
            disable={!transfer}
            isWorking={isAsking}
            onPress={() => {
              // Whoever goes on has chosen what is in front.
              onChoose(kind === 'CARD' ? {card: source} : {deposit: source});
              // Works on the transfer of this render, whose source is the number just reported to
              // the parent, so it needn't wait for the new choice to come back.
              return ask();
            }}
          />
        </View>
      </View>
    </>
  );
};

/**
 * A slider with display: 'none' takes no room, so the panel below moves up. The panel hides its
 * overflow to keep scrolled content inside the rounded corners.
 */
const styles = StyleSheet.create({
  away: {display: 'none'},
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: 25,
    borderTopEndRadius: 25,
    backgroundColor: Colors.white,
  },
  content: {padding: Spacing.edge},
  foot: {paddingHorizontal: Spacing.edge, paddingBottom: Spacing.edge},
});
