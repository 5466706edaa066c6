/*
 * Collects the details of a cash order and hands them on once they pass the check. useForm holds
 * the values, requestFaults judges them, and confirmCash takes over from there with the outcomes
 * that the screen has passed in. The switch between oneself and another sets isForOther, which
 * decides the help text and whether the field for a mobile number is drawn. loadDoubts is started
 * once, when the form mounts, and the form doesn't wait for it.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import type {AskContacts} from '../../components/contacts/contactsFor';
import {MobileNumberField} from '../../components/contacts/MobileNumberField';
import {FormScreen} from '../../components/forms/FormScreen';
import {AmountField} from '../../components/inputs/AmountField';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {SwitchButton} from '../../components/inputs/SwitchButton';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {useForm} from '../../core/Form';
import {loadDoubts} from '../../domain/payment/doubts';
import {i18n} from '../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {requestFaults, type CashRequest} from './cashRequest';
import {confirmCash, type CashOutcomes} from './confirmCash';

interface CashRequestFormProps extends CashOutcomes {
  onContacts: AskContacts;
  /** Shows the earlier orders. */
  onOrders: () => void;
}

/**
 * What is left after onContacts and onOrders are taken out goes to confirmCash as the outcomes, so
 * a new prop of the form must be named here, or it would end up among them.
 */
export const CashRequestForm = ({onContacts, onOrders, ...outcomes}: CashRequestFormProps) => {
  const currency = GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? '';
  // The order starts as one for the customer, so the empty mobile number is no fault until the
  // switch sets isForOther.
  const form = useForm<CashRequest>({
    first: {title: '', amount: '', depositNumber: '', mobileNumber: '', isForOther: false},
    // useForm passes just the request, so the currency is added here; the check, the confirmation
    // and the amount field use the same one.
    check: request => requestFaults(request, currency),
    done: request => confirmCash(request, currency, outcomes),
  });
  // The question before the order warns of an equal one.
  useEffect(() => void loadDoubts(), []);
  const {values, faults} = form.state;
  return (
    <FormScreen
      leadsOn
      subTitle={i18n('cardlessCash.registerNewRequest')}
      subTitleIcon={Icons.cardlessCash}
      form={form}
      button={i18n('cardlessCash.confirmRegister')}
      other={{title: i18n('cardlessCash.requests'), iconSource: Icons.homeButtons.bill, onPress: onOrders}}
      help={i18n(
        values.isForOther ? 'cardlessCash.requestOtherFormInfo' : 'cardlessCash.requestSelfFormInfo',
      )}
    >
      <View style={styles.receiver}>
        <SwitchButton
          switchWidth={240}
          buttonTextList={[i18n('cardlessCash.self'), i18n('cardlessCash.other')]}
          onValueChange={index => form.set('isForOther', index === 1)}
        />
      </View>
      <CustomTextInput
        {...form.field('title')}
        placeholder={i18n('cardlessCash.title')}
        number
        required
        maxLength={20}
      />
      <AmountField
        {...form.field('amount')}
        currency={currency}
        isWhole
        placeholder={i18n('general.amount')}
        required
      />
      <DepositPicker
        required
        reject={{ownerType: 'MOSHTARAK'}}
        error={faults.depositNumber}
        onSelectItem={({depositNumber}) => form.set('depositNumber', depositNumber ?? '')}
      />
      {values.isForOther && (
        <MobileNumberField
          {...form.field('mobileNumber')}
          required
          maxLength={20}
          placeholder={i18n('cardlessCash.receiverMobileNumber')}
          onContacts={onContacts}
        />
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({receiver: {alignItems: 'center', marginVertical: Spacing.cards}});
