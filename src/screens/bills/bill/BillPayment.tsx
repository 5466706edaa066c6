/*
 * Lets the customer enter bills, lists them and starts one payment for them. The bills live in the
 * BillList that is passed in, and observing it redraws the screen; kept here are the open panel,
 * the receipt contact, the payment draft and the form. Typed numbers pass the form's check and go
 * to list.add, while scanned codes go through readBarcode to list.scan. Going on hands the payable
 * bills to openBillPayment, along with functions of the list to learn the demands and to ask about
 * the bills again.
 */
import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {FooterView} from '../../../components/frame/screenView/FooterView';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {deletionOf} from '../../../components/lists/deletionOf';
import {SwipeRow} from '../../../components/lists/SwipeRow';
import {useForm} from '../../../core/Form';
import {showError} from '../../../core/overlays/show';
import {useInquiry} from '../../../core/useInquiry';
import {ClipboardUtils} from '../../../domain/accounts/ClipboardUtils';
import {i18n} from '../../../i18n/i18n';
import {SessionManager} from '../../../server/SessionManager';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {EmailAndPhoneSwitch} from '../receiptContact/EmailAndPhoneSwitch';
import type {ReceiptContact} from '../receiptContact/receiptContact';
import {readBarcode} from './barcode';
import {BillCamera} from './BillCamera';
import {BillItem} from './BillItem';
import {isBusy, isPayable, totalOf, type BillList} from './BillList';
import {backdropOf} from './billTypes';
import {ExpandedInquiryInputForm} from './ExpandedInquiryInputForm';
import {Folding} from './Folding';
import {InquiryInputForm, type TypedBill} from './InquiryInputForm';
import {openBillPayment} from './openBillPayment';
import type {PaidBills} from './receipt/paidBills';

interface BillPaymentProps {
  list: BillList;
  /** Opens the favourite bills, and hears which was chosen. */
  onFavorites: (choose: (billId: string) => void) => void;
  onPaid: (paid: PaidBills) => void;
}

/**
 * The empty text comes first, as it would fail the pattern too and get the wrong message. The
 * pattern takes only the digits 0 to 9, so '12 3' and '-5' are refused and Number() later never
 * gives NaN.
 */
const faultOf = (number: string): string | undefined => {
  if (number === '') return i18n('validation.fillBlankInputs');
  return /^\d+$/.test(number) ? undefined : i18n('exceptions.invalidInputValueError');
};

const refuse = (message: string): void => showError(i18n('general.error'), message);

/** The customer gathers bills, by hand or with the camera, and pays them together. */
export const BillPayment = ({list, onFavorites, onPaid}: BillPaymentProps) => {
  const {bills} = useObservable(list);
  /** Before login the form stays, and the camera reads one bill at a time. */
  const [panel, setPanel] = useState<'form' | 'camera' | 'none'>('form');
  const [contact, setContact] = useState<ReceiptContact>();
  // One object for as long as this component is mounted, so every payment opened from here gets
  // the same draft.
  const [paymentDraft] = useState({});
  const inquiry = useInquiry('here');

  // Reads list.state and not the bills of the render, because it also runs after an answer has
  // come, when those may be outdated.
  const panelOfList = () => (SessionManager.isLogin() && list.state.bills.length > 0 ? 'none' : 'form');
  const showList = () => {
    Keyboard.dismiss();
    setPanel(panelOfList);
  };
  const openCamera = () => {
    Keyboard.dismiss();
    setPanel('camera');
  };

  const form = useForm<TypedBill, TypedBill>({
    first: {billId: '', payId: ''},
    check: ({billId, payId}) => ({billId: faultOf(billId), payId: faultOf(payId)}),
    done: ({billId, payId}) => {
      // Kept to be compared by identity once the answer is there: if the form holds another values
      // object by then, it is left as it is.
      const typed = form.state.values;
      return inquiry.ask(
        () => list.add({billId: Number(billId), payId: Number(payId)}),
        () => {
          // Meanwhile the next bill may have been begun, or the camera opened.
          if (form.state.values !== typed) return;
          form.reset();
          // The updater gets the panel of this moment; the variable panel in this closure dates
          // from when the bank was asked.
          setPanel(now => (now === 'form' ? panelOfList() : now));
        },
      );
    },
  });
  // The clipboard answers later, so the form is looked at only then, and a number typed meanwhile
  // wins. A clipboard with just one of the numbers fills just that field.
  useEffect(() => {
    void ClipboardUtils.getBillInfoFromClipboard().then(({billId = '', payId = ''}) => {
      const {values} = form.state;
      if (values.billId || values.payId) return;
      form.set('billId', billId);
      form.set('payId', payId);
    });
  }, [form]);

  // BillCamera holds on to the version from its first render, so this uses no state of a render:
  // the session is read on each call. A code that isn't a bill's is passed over, and the camera
  // stays open.
  const scan = (code: string) => {
    const bill = readBarcode(code);
    if (!bill) return;
    if (!SessionManager.isLogin()) setPanel('form');
    // Nobody waits for it: a refused inquiry doesn't reject but ends as the message on the bill's
    // card.
    void list.scan(bill);
  };
  const isEmpty = bills.length === 0;
  // Set while rendering, so React renders again before anything is drawn, and the bar with the two
  // buttons never stands above an empty list. The next pass finds 'form' here, which ends the
  // repetition.
  if (isEmpty && panel === 'none') setPanel('form');

  const goOn = () => {
    // A bill that is loading or leaving can still change the sum, so payment waits until none is
    // busy.
    if (inquiry.isAsking || bills.some(isBusy)) return refuse(i18n('exceptions.someItemIsLoading'));
    // Failed bills and those paid before stay behind in the list. Of three bills, one refused and
    // one paid already, only the third is paid now.
    const payable = bills.filter(isPayable);
    if (payable.length === 0) return refuse(i18n('validation.billListNotClearForPayment'));
    showList();
    const amount = totalOf(payable);
    // Some bills may lack a currency; the one lowest in the list that has it speaks for the whole
    // sum.
    const currency = payable.findLast(bill => bill.currency)?.currency ?? '';
    openBillPayment(
      {bills: payable, amount, currency, isBatch: bills.length > 1},
      {
        contact,
        paymentDraft,
        demandsFor: list.demandsFor,
        onPaid,
        // Asks about the same bills that went into the payment, not about the list as it is by
        // then. One that was deleted meanwhile doesn't come back, as answers only update listed
        // bills.
        onUnheard: () => void list.askAgain(payable),
      },
    );
  };

  // Rows are keyed by both numbers, just as the list tells bills apart, so a card keeps its state
  // when its bill moves to the top. The button to try again uses scan, which asks for a failed
  // bill in its place.
  return (
    <ScreenView
      hasMargin={false}
      paddingHorizontal={0}
      contentBackgroundColor={Colors.grayBackGround}
      safeAreaBottomColor={isEmpty ? undefined : Colors.white}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Folding isOpen={panel === 'form'} duration={600}>
          <InquiryInputForm
            form={form}
            isAsking={inquiry.isAsking}
            onFavoriteBillsClick={() => onFavorites(billId => form.set('billId', billId))}
            onInquiryInformationByBarcode={openCamera}
            onHide={SessionManager.isLogin() && !isEmpty ? showList : undefined}
          />
        </Folding>
        {panel === 'camera' && <BillCamera onBarCodeRead={scan} onClose={showList} />}
        <Folding isOpen={panel === 'none'} duration={300}>
          <ExpandedInquiryInputForm
            onNewBill={() => {
              // Begins with empty fields, whereas closing the camera leaves the typed numbers as
              // they were.
              form.reset();
              setPanel('form');
            }}
            onInquiryInformationByBarcode={openCamera}
          />
        </Folding>
        {isEmpty ? (
          <ErrorMessage
            image={Images.emptyLists.billListEmpty}
            message={i18n('billPaymentScreen.emptyMessage')}
            style={styles.empty}
          />
        ) : (
          <View style={styles.list}>
            {bills.map((bill, index) => (
              <SwipeRow
                key={`${bill.billId} ${bill.payId}`}
                hints={index === bills.length - 1}
                actionWidth={75}
                backdrop={backdropOf(isBusy(bill) ? undefined : bill.type)}
                actions={bill.isLeaving ? [] : [deletionOf(bill.billId, () => list.remove(bill))]}
              >
                <BillItem bill={bill} onTryAgain={() => list.scan(bill)} />
              </SwipeRow>
            ))}
          </View>
        )}
      </ScrollView>
      <Folding isOpen={!isEmpty} duration={500}>
        <View style={styles.foot}>
          <EmailAndPhoneSwitch contact={contact} onChange={setContact} />
          <FooterView
            footerButtonsStyle="flat"
            footerButtons={[
              {
                text: i18n('billPaymentScreen.continueToNextLevel'),
                style: 'primary',
                leadsOn: true,
                onPress: goOn,
              },
            ]}
          />
        </View>
      </Folding>
    </ScreenView>
  );
};

/**
 * The content grows to the height of the screen, so the message for an empty list can fill what
 * the panels leave; a longer list scrolls.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1},
  empty: {flex: 1, paddingVertical: Spacing.wide},
  list: {gap: Spacing.tight, paddingVertical: Spacing.tight},
  foot: {backgroundColor: Colors.white},
});
