/*
 * Takes a number, finds its operator, offers that operator's charges and leads to the payment. The
 * operators are loaded first; the number, typed or taken from the contacts, is matched with them
 * at every render, and the result decides between charges and a message. A chosen charge is
 * previewed, confirmed in a modal and then handed to openTopUpPayment along with onPaid.
 */
import {useEffect, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {useInquiry} from '../../../core/useInquiry';
import {useLoaded} from '../../../core/useLoaded';
import {toSimNumber} from '../../../domain/contacts/phoneNumbers';
import {i18n} from '../../../i18n/i18n';
import {ValidTypeList} from '../../../store/constants/inputs';
import {eventEmitter} from '../../../store/eventEmitter';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import type {ContactsListProps} from './ContactsListModal';
import {loadOperators} from './loadOperators';
import {openTopUpPayment} from './openTopUpPayment';
import {previewTopUp, type Charge} from './payTopUp';
import {confirmPurchase} from './PurchaseModal';
import {recognise} from './recognise';
import {refuseNumber, SimNumber} from './SimNumber';
import {TopUpCustomList} from './TopUpCustomList';
import type {TopUpReceiptInputs} from './topUpReceipt';

interface TopUpProps {
  onContacts: (list: ContactsListProps) => void;
  onPaid: (receipt: TopUpReceiptInputs) => void;
}

/** The customer gives a number, chooses a charge of its operator, and pays it. */
export const TopUp = ({onContacts, onPaid}: TopUpProps) => {
  const {data, error, load} = useLoaded(loadOperators);
  // Number and owner are one state because they must change together: the first digit typed after
  // a contact was chosen also clears that person's name.
  const [{simNumber, owner}, setEntry] = useState({simNumber: '', owner: ''});
  // No setter is taken, so every payment opened from this page gets the same object for as long as
  // the page lives.
  const [paymentDraft] = useState({});
  const {isAsking, ask} = useInquiry();
  // Android's button that hides the keyboard leaves the cursor in the number, as if more were to come.
  useEffect(() => {
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hiding.remove();
  }, []);

  // Before the operators are loaded this is {}, neither unsupported nor complete, so an early
  // number brings up no notice. It is recognised by the render that follows the loading.
  const recogniseNow = (number: string) => (data ? recognise(number, data.operators) : {});
  const recognised = recogniseNow(simNumber);
  const setSimNumber = (next: string, newOwner = '') => {
    const {isUnsupported, isComplete} = recogniseNow(next);
    // Compares the next number with the one last drawn, so that notices come only on a change: the
    // digit that makes a number unsupported shows the error, further digits don't repeat it, and
    // deleting back to a supported number dismisses it.
    if (isUnsupported && !recognised.isUnsupported) refuseNumber();
    if (!isUnsupported && recognised.isUnsupported) eventEmitter.emit('dismiss-notice');
    // A complete number needs no more digits, and the keyboard would cover the charges.
    if (isComplete) Keyboard.dismiss();
    setEntry({simNumber: next, owner: newOwner});
  };

  // The modal needs just the preview, while the payment gets the whole order, made for the number
  // and the charge as they were at the touch.
  const purchase = (charge: Charge) =>
    ask(
      () => previewTopUp(simNumber, charge),
      order => confirmPurchase(order.preview, () => openTopUpPayment(order, paymentDraft, onPaid)),
    );

  const renderCharges = () => {
    // The error is tested before the data, so a failed load gives a message with a way to try
    // again and not an endless loader.
    if (error !== undefined)
      return (
        <ErrorMessage
          image={Images.emptyLists.topupListEmpty}
          error={error}
          onTrayAgainPress={load}
          style={styles.message}
        />
      );
    if (!data)
      return (
        <View style={styles.wait}>
          <Loader loading />
        </View>
      );
    const {operator, isComplete} = recognised;
    // Without an operator this is undefined !== 0, hence true; the operator itself is tested first
    // below.
    const hasCharges = operator?.charges.length !== 0;
    // An incomplete number asks for the rest, even if its operator is known; a complete one with
    // no operator or an empty list of charges gets the general error. The key makes React build
    // the list anew for each number, so nothing chosen for the former number stays.
    return operator && isComplete && hasCharges ? (
      <TopUpCustomList
        key={simNumber}
        operator={operator}
        currency={data.currency}
        purchaseClick={amount =>
          purchase({
            amount,
            currency: data.currency,
            operator: {id: operator.operator, title: operator.title},
          })
        }
      />
    ) : (
      <ErrorMessage
        image={Images.emptyLists.topupListEmpty}
        message={i18n(isComplete ? 'exceptions.general_unknown' : 'topUp.enterPhoneNumber')}
        style={styles.message}
      />
    );
  };

  return (
    <>
      <ScreenView hasMargin={false} paddingHorizontal={0} contentBackgroundColor={Colors.grayBackGround}>
        <View style={styles.entry}>
          <SimNumber
            simNumber={simNumber}
            owner={owner}
            recognised={recognised}
            setSimNumber={text => setSimNumber(text)}
            getContactList={() =>
              onContacts({
                // A contact's number may be written in many ways, so it is brought to the SIM form
                // before it is recognised; the name becomes the owner in the field's label.
                getPhoneNumberFromContactsModal: (number, name) => setSimNumber(toSimNumber(number), name),
                topUpList: data?.operators,
                validTypeList: Object.values(ValidTypeList),
              })
            }
          />
        </View>
        {renderCharges()}
      </ScreenView>
      <ScreenLoader loading={isAsking} />
    </>
  );
};

const styles = StyleSheet.create({
  entry: {padding: Spacing.edge, backgroundColor: Colors.white},
  wait: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  message: {flex: 1},
});
