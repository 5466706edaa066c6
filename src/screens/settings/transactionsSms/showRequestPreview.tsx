/*
 * Builds the preview sheet for the transaction SMS subscription and runs the activation once it is
 * confirmed. The sheet draws the request's three values as rows, and its confirm button passes the
 * request and the sheet itself on to the activation. The result decides what happens to the
 * caller's form: after success a second sheet appears and the form is left when that one closes,
 * while without an answer the form is left directly.
 */
import {Image, StyleSheet} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {OperationRow} from '../../../components/basics/OperationRow';
import {carryOut} from '../../../core/carryOut';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {seenIn} from '../../../core/seenIn';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {localizeNumbers} from '../../../util/digits';
import {Activated} from './Activated';

interface Preview {
  /** All three as they are shown to the customer. */
  mobileNumber: string;
  commission: string;
  /**
   * Goes to the service as it stands. Its digits are localized where the row is drawn, not here,
   * so that the request doesn't carry display digits.
   */
  depositNumber: string;
}

export interface SubscriptionRequest extends Preview {
  onActivated: () => void;
  /** Called when the subscription is active or may be: close the form, so that it isn't requested again. */
  onLeave: () => void;
}

const PreviewModalInnerView = ({mobileNumber, commission, depositNumber}: Preview) => (
  <>
    <Image source={Images.modalImages.notificationMsg} resizeMode="contain" style={styles.picture} />
    <OperationRow label={i18n('settingMenus.TransactionsSmsActivation.mobile')}>{mobileNumber}</OperationRow>
    <OperationRow label={i18n('settingMenus.TransactionsSmsActivation.commissionAmount')}>
      {commission}
    </OperationRow>
    <OperationRow label={i18n('accountInfoScreen.depositNumber')}>
      {localizeNumbers(depositNumber)}
    </OperationRow>
  </>
);

/**
 * Backdrop taps and dragging are switched off, which leaves the button as the way on. The callback
 * is tied to the closing of the sheet, not to the press.
 */
const showSuccess = (onClose: () => void) =>
  showModal({
    headerVisible: false,
    closeOnBackdropClick: false,
    draggable: false,
    innerView: () => <Activated>{i18n('settingMenus.TransactionsSmsActivation.successMsg')}</Activated>,
    buttons: sheet => (
      <ActionButtons leadsOn title={i18n('general.closeAndBack')} onPress={() => sheet.close()} />
    ),
    onClose,
  });

/** The `about` of the notice that nobody knows whether the subscription was made. */
export const SUBSCRIPTION = 'transactionsSms';

const confirmAndActivate = (
  {depositNumber, onActivated, onLeave}: SubscriptionRequest,
  sheet: OpenModal,
): Promise<void> =>
  carryOut(() => Services.activateMessagingSubscription({commissionDepositNumber: depositNumber}), {
    place: sheet,
    texts: seenIn('transactionSms'),
    about: SUBSCRIPTION,
    // The caller hears of the activation first. The success sheet opens from the callback of
    // close, so the two sheets follow one another, and onLeave waits until the second is closed.
    done: () => {
      onActivated();
      sheet.close(() => showSuccess(onLeave));
    },
    // Here onActivated isn't called, since the outcome is unknown, yet the form is still left: a
    // second request could repeat one that went through.
    unanswered: () => {
      sheet.close();
      onLeave();
    },
  });

/** Shows the request once more, and sends it when the customer confirms. */
export const showRequestPreview = (request: SubscriptionRequest): void =>
  showModal({
    title: i18n('settingMenus.TransactionsSmsActivation.title'),
    closeOnBackdropClick: false,
    innerView: sheet => (
      <>
        <PreviewModalInnerView {...request} />
        <ActionButtons
          onPress={() => confirmAndActivate(request, sheet)}
          other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
        />
      </>
    ),
  });

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 110, height: 110, marginBottom: Spacing.groups},
});
