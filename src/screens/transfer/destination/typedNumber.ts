import {ClipboardUtils} from '../../../domain/accounts/ClipboardUtils';
import type {DestinationKind} from '../../../domain/transfers/types';
import type {TextKey} from '../../../i18n/keys';
import {getDepositNumberFault, isDepositNumberReady} from '../../../util/depositNumber';

interface TypedNumber {
  /** True once the number is complete enough to ask the bank for its owner. */
  isReady: (typed: string) => boolean;
  getFault: (typed: string) => TextKey | undefined;
  /** A suitable number from the clipboard. */
  getCopied?: () => Promise<string | undefined>;
}

/** How each kind of number is typed. An IBAN is typed without its country code. */
export const TYPED: Readonly<Record<DestinationKind, TypedNumber>> = {
  CARD: {
    isReady: typed => typed.length === 16,
    getFault: typed => {
      if (typed === '') return 'transfer.validation.enterDestinationCard';
      return typed.length === 16 ? undefined : 'transfer.validation.destinationCardIsNotValid';
    },
    getCopied: ClipboardUtils.getCardFromClipboard,
  },
  DEPOSIT: {isReady: isDepositNumberReady, getFault: getDepositNumberFault},
  IBAN: {
    isReady: typed => typed.length === 24,
    getFault: typed => {
      if (typed === '') return 'transfer.validation.enterDestinationIban';
      return typed.length === 24 ? undefined : 'transfer.validation.destinationIbanIsNotValid';
    },
    getCopied: ClipboardUtils.getIbanFromClipboard,
  },
};

export const toDestination = (kind: DestinationKind, typed: string): string =>
  kind === 'IBAN' ? `IR${typed}` : typed;
