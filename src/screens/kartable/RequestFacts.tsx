/*
 * Draws the facts that don't depend on the details of a service: kind, status, description,
 * deposit, amount, reference and dates. They come from `item`; `errorDetails` only serves the
 * explanation of a failure, which a button beside the status opens as an alert. For a picture the
 * same lines are drawn without that button.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {LabelledLine} from '../../components/basics/LabelledLine';
import {Touchable} from '../../components/basics/Touchable';
import {showAlert} from '../../core/overlays/show';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {KartablDetail, KartablItem} from '../../server/services/kartabl';
import type {KartablServiceName} from '../../server/services/kartablServices';
import type {ServerDate} from '../../server/values';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';
import {dateOf, Formats} from '../../util/dateFormats';
import {describeFailure} from './failureText';

interface RequestFactsProps {
  item: KartablItem;
  /**
   * Belongs to the detail, whereas the failure reason belongs to the item. `describeFailure` gets
   * both to word its message.
   */
  errorDetails: KartablDetail['errorDetails'];
  /** Set when this is drawn for a picture, which has no buttons. */
  isPicture?: boolean;
}

/** These have no single amount: they pay repeatedly, or a different amount to each member. */
const WITHOUT_AMOUNT: readonly KartablServiceName[] = ['AUTO_TRANSFER', 'RECHARGE_CORPORATE_GROUP'];

/**
 * Takes a missing date too and leaves it to `dateOf`, so the three date lines below need no check
 * of their own.
 */
const dayOf = (date?: ServerDate): string => dateOf(date, Formats.simpleDate);

/** What was asked for, by its number and title, and how far it has come. */
export const RequestFacts = ({item, errorDetails, isPicture}: RequestFactsProps) => {
  const {serviceName, status, description, sourceDeposit, amount, currency, referenceId} = item;
  // Undefined without a status, which does no harm: the block that uses it isn't drawn then.
  const color = status && Colors.kartabl.status[status];
  // If this is empty, the whole status line goes, with its icon and the button for the reason,
  // since an icon alone would explain nothing.
  const statusText = textOfCode('kartabl.status', status, '');
  // Runs only on a press, and the button for it needs three things: the status `UNSUCCESSFUL`, a
  // failure reason, and a drawing that isn't a picture.
  const showFailure = () =>
    showAlert({
      title: i18n('kartabl.serviceDetailLabels.kartablErrorDetails'),
      message: describeFailure(item.failureReason, errorDetails),
      cancelable: true,
      buttons: [{text: i18n('general.close')}],
    });
  // Missing values are treated in two ways. Description, deposit and amount keep their line and
  // show "-", while the reference has no line until there is one. The amount line is left out for
  // the services in `WITHOUT_AMOUNT`; a request whose service name is missing keeps it, as nothing
  // says that it has no amount.
  return (
    <>
      <CustomText number fontWeight="bold" style={styles.kind}>
        {textOfCode('kartabl.serviceNames', serviceName)}
      </CustomText>
      {status && statusText && (
        <View style={styles.status}>
          <Icon icon={Icons.kartabl.status[status]} size={18} color={color} />
          <CustomText fontWeight="bold" style={[styles.statusText, {color}]}>
            {statusText}
          </CustomText>
          {status === 'UNSUCCESSFUL' && item.failureReason && !isPicture && (
            <Touchable hitSlop={12} style={styles.reason} onPress={showFailure}>
              <CustomText style={styles.reasonText}>
                {i18n('kartabl.serviceDetailLabels.kartablErrorDetails')}
              </CustomText>
            </Touchable>
          )}
        </View>
      )}
      <LabelledLine label={i18n('kartabl.description')}>{description || '-'}</LabelledLine>
      <LabelledLine label={i18n('kartabl.sourceDeposit')}>
        {sourceDeposit ? Constants.LTR_CHAR + sourceDeposit : '-'}
      </LabelledLine>
      {!(serviceName && WITHOUT_AMOUNT.includes(serviceName)) && (
        <LabelledLine label={i18n('kartabl.amount')}>
          {amount ? formatAmountWithCurrency(amount, currency) : '-'}
        </LabelledLine>
      )}
      {referenceId && <LabelledLine label={i18n('kartabl.referenceId')}>{referenceId}</LabelledLine>}
      <LabelledLine label={i18n('kartabl.creationDate')}>{dayOf(item.creationDate)}</LabelledLine>
      <LabelledLine label={i18n('kartabl.expireDate')}>{dayOf(item.expirationDate)}</LabelledLine>
      <LabelledLine label={i18n('kartabl.lastChange')}>{dayOf(item.lastStatusChangeDate)}</LabelledLine>
    </>
  );
};

/**
 * `flex: 1` lets the status text take the free width, which moves the button for the reason to the
 * end of the row.
 */
const styles = StyleSheet.create({
  kind: {...Typography.choice, color: Colors.textDark},
  status: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, marginBottom: Spacing.tight},
  statusText: {...Typography.row, flex: 1},
  reason: {
    paddingHorizontal: Spacing.cards,
    borderRadius: 12,
    backgroundColor: Colors.notificationAndDialog.error,
  },
  reasonText: {...Typography.row, color: Colors.white},
});
