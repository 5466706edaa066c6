/*
 * Draws the amount form and the saved transfers as one scrolling list, with the form as its
 * header. A typed amount is converted by payableAmount, checked against the rails by faultOf and
 * handed up through onAmount. A pressed favourite opens a sheet instead, and a transfer made there
 * ends in onTransferred. Both callbacks also hand up the favourites as they are at that moment.
 * One FavouriteTransfers object holds that list, and it is loaded only for a customer who is
 * logged in.
 */
import {useEffect, useRef, useState} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {SectionTitle} from '../../../components/basics/SectionTitle';
import {AmountField} from '../../../components/inputs/AmountField';
import {useForm} from '../../../core/Form';
import {showModal} from '../../../core/overlays/show';
import {useInquiry} from '../../../core/useInquiry';
import type {FavouriteTransferItem} from '../../../domain/transfers/favourites';
import {onOutdated} from '../../../domain/outdated';
import {getAllowableDestinations, permittedRails} from '../../../domain/transfers/rails';
import {needsLogin} from '../../../domain/transfers/sources';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {i18n} from '../../../i18n/i18n';
import {SessionManager} from '../../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {payableAmount} from '../../../util/payableAmount';
import {rowKeys} from '../../../util/rowKeys';
import {askForRemoval} from '../favourites/askForRemoval';
import {DetailsModal} from '../favourites/DetailsModal';
import {FavouriteCard} from '../favourites/FavouriteCard';
import {FavouriteTransfers} from '../favourites/FavouriteTransfers';
import {railLimit} from '../railLimit';
import {loadTransferLimits, showTransferLimits} from './transferLimits';

/** What is wrong with an amount; `payable` is absent if it isn't one. */
const faultOf = (payable: string | undefined): string | undefined => {
  if (payable === undefined) return i18n('transfer.validation.enterAmount');
  // One kind of destination that can receive the amount is enough; which one is chosen comes
  // later.
  if (getAllowableDestinations(payable).length > 0) return undefined;
  const limits = permittedRails().map(railLimit);
  // Without a permitted rail no other amount would help, so the message is about permission and
  // not about limits.
  if (limits.length === 0) return i18n('exceptions.service_permission_error');
  // The general message comes first, then the limit of each permitted rail: two rails give three
  // texts, joined by line breaks.
  return [i18n('transfer.validation.impossibleAmount'), ...limits].join('\n');
};

interface AmountStepProps {
  onAmount: (amount: string, currency: string, favourites?: readonly FavouriteTransferItem[]) => void;
  onTransferred: (receipt: TransferReceiptInfo, favourites?: readonly FavouriteTransferItem[]) => void;
}

/** Asks for the amount. Below it are the customer's saved transfers, which can be repeated from here. */
export const AmountStep = ({onAmount, onTransferred}: AmountStepProps) => {
  const currency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '';
  const isLogin = SessionManager.isLogin();
  // The initializer runs once, so the same object serves until unmount. A new one for each render
  // would lose the loaded list and start the effect below again.
  const [favourites] = useState(() => new FavouriteTransfers());
  const {data, error, loading} = useObservable(favourites);
  useEffect(() => {
    if (!isLogin) return undefined;
    void favourites.show();
    const stopWatching = onOutdated(() => void favourites.show());
    // Runs on unmount and when the login state changes. Watching stops first, so no outdated
    // signal can load the list again after it was forgotten.
    return () => {
      stopWatching();
      favourites.forget();
    };
  }, [favourites, isLogin]);

  const form = useForm({
    first: {amount: ''},
    // The check converts the typed text just as done does, so the amount that was checked is the
    // one handed on.
    check: ({amount}) => ({amount: faultOf(payableAmount(amount, currency))}),
    // faultOf reports an amount that can't be converted, so the empty string is merely a fallback
    // for the type. The favourites are undefined if they haven't been loaded.
    done: ({amount}) => onAmount(payableAmount(amount, currency) ?? '', currency, favourites.state.data),
  });

  const open = (favourite: FavouriteTransferItem) =>
    showModal({
      title: favourite.title,
      bottomSheet: true,
      fullScreen: true,
      innerView: sheet => (
        <DetailsModal
          favourite={favourite}
          sheet={sheet}
          onTransferred={receipt => onTransferred(receipt, favourites.state.data)}
          onRemovePress={() =>
            askForRemoval(favourite.title, {
              act: () => favourites.remove(favourite),
              reload: favourites.show,
              // The sheet shows the very favourite that is removed, so it has to go too.
              done: () => sheet.close(),
            })
          }
        />
      ),
    });

  const {ask} = useInquiry();
  const heading = useRef<SectionTitle>(null);
  const showLimits = async () => {
    heading.current?.showIconLoading();
    // The arrow function passes no argument, so loadTransferLimits falls back to the kinds the
    // customer may use, worked out at each press.
    await ask(() => loadTransferLimits(), showTransferLimits);
    heading.current?.hideIconLoading();
  };

  // This return must stay below all hooks: React needs the same hooks in the same order on every
  // render.
  if (needsLogin()) return <ErrorMessage message={i18n('transfer.loginNeeded')} style={styles.notice} />;
  // An element, not a component defined in here: that would be a new type on each render, and the
  // amount field would be mounted again and lose its focus.
  const entry = (
    <View style={styles.entry}>
      {isLogin ? (
        <SectionTitle
          ref={heading}
          title={i18n('transfer.enterAmount')}
          actionIcon={Icons.infoBorder}
          actionLabel={i18n('transfer.transfersInfo.title')}
          onActionIconPress={showLimits}
        />
      ) : (
        <SectionTitle title={i18n('transfer.enterAmount')} />
      )}
      <AmountField {...form.field('amount')} currency={currency} />
      <ActionButtons leadsOn title={i18n('general.continue')} onPress={form.send} />
    </View>
  );
  // A logged-in customer gets a section even while there are no rows, because its footer shows the
  // loader, the error or the empty picture. Without a login there is no section, hence no heading
  // and no footer.
  return (
    <SectionList
      sections={isLogin ? [{data: data ?? []}] : []}
      keyExtractor={rowKeys(data ?? [], ({id}) => id)}
      renderItem={({item}) => <FavouriteCard favourite={item} onPress={open} />}
      ListHeaderComponent={entry}
      renderSectionHeader={() => (
        <View style={styles.heading}>
          <SectionTitle title={i18n('transfer.favouriteTransfers')} titleIcon={Icons.favourite} />
        </View>
      )}
      renderSectionFooter={() => {
        // The order counts: data may be undefined during loading or after a failure, and would
        // then pass for an empty list further down.
        if (loading) return <Loader loading />;
        if (error !== undefined)
          return (
            <ErrorMessage error={error} texts="transfer.exceptions" onTrayAgainPress={favourites.show} />
          );
        if (data?.length) return null;
        return (
          <ErrorMessage
            image={Images.emptyLists.transferFavouriteListEmpty}
            message={i18n('transfer.favouriteTransfersEmptyText')}
          />
        );
      }}
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  );
};

/**
 * The heading sticks to the top while rows scroll beneath it, so it needs a background of its own.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: Spacing.groups},
  entry: {padding: Spacing.edge},
  notice: {flex: 1},
  heading: {paddingHorizontal: Spacing.edge, backgroundColor: Colors.white},
});
