/*
 * Draws the offer of the SMS subscription and passes the customer's choice on to the preview of
 * the request. The fee and the mobile number are made into text once per render, and the same
 * texts go to the page and to the preview, so both show the same terms. The form holds a single
 * value, the number of the deposit, which the picker sets. When the form is done,
 * `showRequestPreview` takes over with these texts, the deposit and the two callbacks of the
 * parent.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormScreen} from '../../../components/forms/FormScreen';
import {DepositPicker} from '../../../components/pickers/DepositPicker';
import {useForm} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import type {MessagingSubscription} from '../../../server/services/notifications';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {hasLargeText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {localizeNumbers} from '../../../util/digits';
import {showRequestPreview, type SubscriptionRequest} from './showRequestPreview';

/**
 * The callbacks take their types from `SubscriptionRequest`, because they are passed on to the
 * preview unchanged.
 */
interface SubscriptionOfferProps extends Pick<SubscriptionRequest, 'onActivated' | 'onLeave'> {
  subscription: MessagingSubscription;
}

/** Shows the fee and the mobile number, and asks for the deposit that pays. */
export const SubscriptionOffer = ({subscription, ...then}: SubscriptionOfferProps) => {
  const {contactMedias, activateCommissionInfo: fee} = subscription;
  // The dash replaces only a missing address: `??` lets an empty string through.
  const mobileNumber = localizeNumbers(contactMedias?.mediaAddress ?? '-');
  // The fee is optional in the type, so a dash is needed for its absence.
  // `TransactionsSmsActivation` demands a fee before it renders this offer.
  const commission = fee ? formatAmountWithCurrency(fee.amount, fee.currency) : '-';
  const form = useForm({
    first: {depositNumber: ''},
    // The empty string stands for no choice. The second argument replaces the general text for
    // blanks with a request to choose a deposit.
    check: ({depositNumber}) => ({
      depositNumber: missingFault(depositNumber, 'dashboard.chooseDeposit'),
    }),
    // The form has no `submit`, so it sends nothing itself. `then` holds `onActivated` and
    // `onLeave`, all props except the subscription, through which the preview can report to the
    // screen.
    done: ({depositNumber}) => showRequestPreview({mobileNumber, commission, depositNumber, ...then}),
  });
  // The lines of the box below. The first sets the amount between two pieces of text with single
  // spaces, and `trim` keeps a space at the start of the last piece from doubling the gap. Each
  // line is also the React key of its row, so the two texts must differ.
  const terms = [
    [i18n('loan.amount'), commission, i18n('settingMenus.TransactionsSmsActivation.commission').trim()].join(
      ' ',
    ),
    i18n('settingMenus.TransactionsSmsActivation.subscriptionInfo'),
  ];
  // A picked deposit without a number sets the empty string, which the check then treats as no
  // choice. The row of the mobile number may wrap only with large text.
  return (
    <FormScreen
      leadsOn
      form={form}
      button={i18n('general.continue')}
      buttonLabel={AccessibilityLabels.MAIN_BUTTON}
    >
      <View style={[styles.row, hasLargeText && styles.wrapping]}>
        <Icon icon={Icons.mobile} size={22} color={CustomerColors.primary} />
        <CustomText fontWeight="bold" style={[styles.text, styles.label]}>
          {i18n('settingMenus.TransactionsSmsActivation.mobile')}
        </CustomText>
        <CustomText number fontWeight="bold" style={[styles.text, styles.number]}>
          {mobileNumber}
        </CustomText>
      </View>
      <CustomText style={styles.help}>
        {i18n('settingMenus.TransactionsSmsActivation.changeMobile')}
      </CustomText>
      <View style={styles.box}>
        <View style={styles.row}>
          <Icon icon={Icons.info} size={18} color={CustomerColors.primary} />
          <CustomText fontWeight="bold" style={styles.text}>
            {i18n('settingMenus.TransactionsSmsActivation.commissionAmount')}
          </CustomText>
        </View>
        {terms.map(term => (
          <View key={term} style={styles.term}>
            <CustomText style={styles.text}>•</CustomText>
            <CustomText style={[styles.text, styles.label]}>{term}</CustomText>
          </View>
        ))}
      </View>
      <CustomText fontWeight="bold" style={styles.text}>
        {i18n('settingMenus.TransactionsSmsActivation.chooseDepositForCommission')}
      </CustomText>
      <DepositPicker onSelectItem={({depositNumber}) => form.set('depositNumber', depositNumber ?? '')} />
    </FormScreen>
  );
};

/**
 * With large text `label` starts from the width of its content, so the number can move to the next
 * line when both do not fit. Otherwise it starts from 0 and takes the room that its neighbours
 * leave. `marginStart: 'auto'` pushes the number to the end of its line. The styles are built
 * once, when the module loads, so `hasLargeText` counts as it was then.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards},
  wrapping: {flexWrap: 'wrap'},
  label: {flexGrow: 1, flexShrink: 1, flexBasis: hasLargeText ? 'auto' : 0},
  number: {marginStart: 'auto'},
  text: {...Typography.text, color: Colors.textDark},
  help: {...Typography.row, marginTop: Spacing.tight, color: Colors.textDark2},
  box: {
    gap: Spacing.tight,
    marginVertical: Spacing.groups,
    padding: Spacing.edge,
    borderRadius: 10,
    backgroundColor: Colors.grayBackGround,
  },
  term: {flexDirection: 'row', gap: Spacing.tight},
});
