import type {ServerTransferType} from '../../server/services/favouriteTransfers';
import type {TransferType} from '../../server/services/transferPreviews';
import type {SigningRequest} from '../signing/PkcsUtils';
import {Permissions, type Permission} from '../permissions/Permissions';

export type {ServerTransferType, TransferType};

export type SourceKind = 'CARD' | 'DEPOSIT';
export type DestinationKind = 'CARD' | 'DEPOSIT' | 'IBAN';

/** A transfer from a deposit to an IBAN that two or three rails could carry: the customer chooses one. */
export type AmbiguousTransferType =
  'ambiguousAchOrRtgs' | 'ambiguousPolOrAch' | 'ambiguousPolOrRtgs' | 'ambiguousPolOrAchOrRtgs';

export type AnyTransferType = TransferType | AmbiguousTransferType;

interface Transfer {
  sourceType: SourceKind;
  destinationType: DestinationKind;
  /** Its name in the bank's lists. */
  serverType: ServerTransferType;
  permission: Permission;
  /** The name of the operation in a signature. Absent for transfers from cards, which aren't signed. */
  signedAs?: NonNullable<SigningRequest['requestBody']>['serviceName'];
}

/** All kinds of transfers. */
export const TRANSFERS: Readonly<Record<TransferType, Transfer>> = {
  cardToCard: {
    sourceType: 'CARD',
    destinationType: 'CARD',
    serverType: 'CARD_TO_CARD_TRANSFER',
    permission: Permissions.CARD_TO_CARD_TRANSFER,
  },
  cardToDeposit: {
    sourceType: 'CARD',
    destinationType: 'DEPOSIT',
    serverType: 'CARD_TO_DEPOSIT_TRANSFER',
    permission: Permissions.CARD_TO_DEPOSIT_TRANSFER,
  },
  cardToIban: {
    sourceType: 'CARD',
    destinationType: 'IBAN',
    serverType: 'CARD_TO_IBAN_TRANSFER',
    permission: Permissions.CARD_TO_IBAN_TRANSFER,
  },
  depositToDeposit: {
    sourceType: 'DEPOSIT',
    destinationType: 'DEPOSIT',
    serverType: 'NORMAL_TRANSFER',
    permission: Permissions.DEPOSIT_TO_DEPOSIT_TRANSFER,
    signedAs: 'DEPOSIT_TO_DEPOSIT_TRANSFER',
  },
  depositToCard: {
    sourceType: 'DEPOSIT',
    destinationType: 'CARD',
    serverType: 'DEPOSIT_TO_CARD_TRANSFER',
    permission: Permissions.DEPOSIT_TO_CARD_TRANSFER,
    signedAs: 'DEPOSIT_TO_CARD_TRANSFER',
  },
  depositToIbanAch: {
    sourceType: 'DEPOSIT',
    destinationType: 'IBAN',
    serverType: 'ACH_TRANSFER',
    permission: Permissions.ACH_TRANSFER,
    signedAs: 'ACH_TRANSFER',
  },
  depositToIbanRtgs: {
    sourceType: 'DEPOSIT',
    destinationType: 'IBAN',
    serverType: 'RTGS_TRANSFER',
    permission: Permissions.RTGS_TRANSFER,
    signedAs: 'RTGS_TRANSFER',
  },
  depositToIbanPol: {
    sourceType: 'DEPOSIT',
    destinationType: 'IBAN',
    serverType: 'INSTANT_INTERBANK_TRANSFER',
    permission: Permissions.POL_TRANSFER,
    signedAs: 'POL_TRANSFER',
  },
};

/** In the order in which the app sends them when it asks the bank for saved transfers. */
export const TRANSFER_TYPES = Object.keys(TRANSFERS) as TransferType[];

export const isTransferType = (type: AnyTransferType | undefined): type is TransferType =>
  type !== undefined && Object.hasOwn(TRANSFERS, type);

/** Undefined for a type that the app doesn't know. */
export const convertCmTransferTypeToLocalType = (serverType: string): TransferType | undefined =>
  TRANSFER_TYPES.find(type => TRANSFERS[type].serverType === serverType);
