import {Keyboard} from 'react-native';
import {showError, showModal} from '../../core/overlays/show';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {i18n} from '../../i18n/i18n';
import {cardScanner} from '../../platform/cardScanner';
import {convertNumbersToEnglish} from '../../util/digits';
import {ScanMask} from './ScanMask';

interface CardScannerEvents {
  /** Gets the digits of the card's number. */
  onCardScannerCompleted: (pan: string) => void;
  /** The customer also gets a notice with the reason. */
  onCardScannerFailed?: () => void;
  onCardScannerCanceled?: () => void;
}

/** Reads a card's number with the camera. Resolves when the scanner has closed. */
export const CardScanner = {
  show: async (events: CardScannerEvents): Promise<void> => {
    const {onCardScannerCompleted, onCardScannerFailed, onCardScannerCanceled} = events;
    const fail = () => {
      onCardScannerFailed?.();
      showError(i18n('general.error'), i18n('exceptions.card_scanner_error'));
    };
    if (!cardScanner) return fail();
    // A phone that has been refused twice doesn't ask again: without a word the button would seem broken.
    if (!(await cardScanner.mayUseCamera()))
      return showError(i18n('general.error'), i18n('billPaymentScreen.neverAskAgain'));

    const {Camera} = cardScanner;
    Keyboard.dismiss();
    await new Promise<void>(onClose =>
      showModal({
        title: i18n('paymentScreen.scanCard'),
        headerVisible: false,
        fullScreen: true,
        draggable: false,
        innerViewPadding: 0,
        backgroundColor: '#000000',
        innerView: sheet => {
          const end = (tell?: () => void) => {
            if (sheet.isClosing()) return;
            sheet.close();
            tell?.();
          };
          return (
            <>
              <Camera
                banksIIN={CardUtils.getBanksIIN()}
                onCompleted={pan =>
                  end(() => onCardScannerCompleted(convertNumbersToEnglish(pan).replace(/\D/g, '')))
                }
                onFailed={() => end(fail)}
              />
              <ScanMask target="card" onClose={() => end(onCardScannerCanceled)} />
            </>
          );
        },
        onClose,
      }),
    );
  },
};
