/*
 * Shows the cards and deposits that may pay on up to two tabs, each a slider with a footer that
 * shows the amount and starts the payment. A press on the footer goes to `onCard` or `onDeposit`,
 * whose owner asks the bank; snapping to another item or changing the tab calls `onTurn`, which
 * drops that question. The tab and the items in front are written to `paymentDraft`, where a
 * slider mounted anew finds its place. Loaded lists go to `search`, and cards also to
 * `onCardsLoaded`.
 */
import {useEffect, useState, type RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import type {CardItem} from '../../domain/accounts/CardItem';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {i18n} from '../../i18n/i18n';
import {SessionManager} from '../../server/SessionManager';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import type {CardSlider} from '../accounts/CardSlider';
import {numberOf} from '../accounts/describeAccount';
import type {DepositSlider} from '../accounts/DepositSlider';
import {ACCOUNT_TABS, type Account, type AccountTab, type SearchUtils} from '../accounts/SearchUtils';
import {CustomTab} from '../frame/CustomTab';
import {keepInFront, keepTab, type PaymentDraft} from './paymentDraft';
import {PaymentModalHeader} from './PaymentModalHeader';
import {HeaderAction, Subject} from './SheetPage';
import {SourceAmount, SourceButton} from './SourceFooter';
import {CardSources, DepositSources} from './SourceSliders';

interface SourceChoiceProps extends Pick<PaymentOptions, 'amount' | 'currency'> {
  /** What is paid. */
  subject?: string;
  sheet: OpenModal;
  search: SearchUtils;
  cardSlider: RefObject<CardSlider | null>;
  depositSlider: RefObject<DepositSlider | null>;
  /** The only kind that may pay. */
  only?: 'CARD' | 'DEPOSIT';
  onAddCard: () => void;
  /** The customer looks at another card or deposit. */
  onTurn: () => void;
  /**
   * Changed in place and not state: writing to it draws nothing anew.
   */
  paymentDraft: PaymentDraft;
  /** It has just been added. */
  newCard?: CardItem;
  onCardsLoaded: (cards: CardItem[]) => void;
  /** The bank is being asked about the choice: until it has answered, further presses do nothing. */
  isWorking: boolean;
  onCard: (card: CardItem) => unknown;
  onDeposit: (deposit: DepositItem) => unknown;
}

/** The customer's cards and deposits, as far as they may pay. */
export const SourceChoice = ({
  subject,
  sheet,
  search,
  cardSlider,
  depositSlider,
  only,
  onAddCard,
  onTurn,
  paymentDraft,
  newCard,
  onCardsLoaded,
  isWorking,
  onCard,
  onDeposit,
  ...payment
}: SourceChoiceProps) => {
  const [tab, setTab] = useState(search.activeTab);
  useEffect(() => BalanceUtils.getDepositListLite(), []);

  /** The number of the card or deposit that the bank was asked about last. */
  const [asked, setAsked] = useState<string>();
  // What both sliders share. Items are compared by number, not by identity, so one reported again
  // with a new balance counts as the same.
  const sliderOf = <Item extends Account>(page: AccountTab, onPress: (item: Item) => unknown) => ({
    opensAt: (item: Item) => numberOf(item) === paymentDraft.inFront?.[page],
    // A slider also reports by itself, for example the same item with a new balance, or while the other one is in view.
    onSnapToItem: (item: Item) => {
      // Kept for the page out of view too, so each tab has its own item to open at.
      keepInFront(paymentDraft, page, numberOf(item));
      // With '17' asked about, another report of '17' changes nothing; a report of '18' in the tab
      // in view calls `onTurn`, and the answer about '17' no longer counts.
      if (page === tab && numberOf(item) !== asked) onTurn();
    },
    footer: {
      itemFooterView: <SourceAmount {...payment} />,
      itemFooterButton: <SourceButton isWorking={isWorking} />,
      onItemFooterButtonPress: (item: Item) => {
        // Without this, a second press would start another inquiry before the first had its
        // answer.
        if (isWorking) return;
        // Noted as the inquiry starts, so that what the slider reports meanwhile is measured
        // against this item.
        setAsked(numberOf(item));
        onPress(item);
      },
    },
  });
  const turnTo = (page: number) => {
    // Page 0 is the cards; any other index means deposits.
    const next = page === 0 ? ACCOUNT_TABS.CARDS : ACCOUNT_TABS.DEPOSITS;
    // Pressing the tab already in view leaves a running inquiry alone, though the draft and the
    // search are still told.
    if (next !== tab) onTurn();
    setTab(next);
    keepTab(paymentDraft, next);
    search.prepare(next);
  };

  return (
    <View>
      <PaymentModalHeader
        modalRef={sheet}
        headerBackgroundColor={Colors.grayBackGround}
        closeButtonColor={Colors.textDark}
        titleView={subject && <Subject>{subject}</Subject>}
        actionView={
          <>
            <HeaderAction
              icon={Icons.generalMedium.search}
              label={i18n('general.search')}
              onPress={() => sheet.showSearchView()}
            />
            {tab === ACCOUNT_TABS.CARDS && (
              <HeaderAction
                icon={Icons.generalMedium.plus}
                label={i18n('paymentScreen.addCard')}
                onPress={onAddCard}
              />
            )}
          </>
        }
      />
      <CustomTab activeTab={tab} tabContainerWidth={180} onTabPress={turnTo} style={styles.pages}>
        {only !== 'DEPOSIT' && (
          <CardSources
            // Another card means another list.
            key={newCard?.pan}
            title={i18n('paymentScreen.cards')}
            currency={payment.currency}
            slider={cardSlider}
            {...sliderOf(ACCOUNT_TABS.CARDS, onCard)}
            onLoad={cards => {
              // The search has the list before the sheet hears of it: with no cards and no login,
              // the sheet goes on to adding one and hides this choice.
              search.onCardListLoad(cards);
              onCardsLoaded(cards);
            }}
          />
        )}
        {only !== 'CARD' && SessionManager.isLogin() && (
          <DepositSources
            title={i18n('paymentScreen.deposits')}
            currency={payment.currency}
            slider={depositSlider}
            {...sliderOf(ACCOUNT_TABS.DEPOSITS, onDeposit)}
            onLoad={search.onDepositListLoad}
          />
        )}
      </CustomTab>
    </View>
  );
};

const styles = StyleSheet.create({pages: {paddingBottom: Spacing.edge}});
