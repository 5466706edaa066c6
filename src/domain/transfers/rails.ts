import type {Amount} from '../../server/values';
import {SessionManager} from '../../server/SessionManager';
import {GlobalStore} from '../../store/GlobalStore';
import {PermissionUtils} from '../permissions/PermissionUtils';
import {TRANSFER_TYPES, TRANSFERS} from './types';
import type {AnyTransferType, DestinationKind, ServerTransferType, SourceKind, TransferType} from './types';

const isPermitted = (type: TransferType): boolean =>
  PermissionUtils.userHasPermissions([TRANSFERS[type].permission]);

/** If the bank hasn't sent a limit, no amount is allowed. */
const isUpTo = (amount: Amount, bound: number | null | undefined) => bound != null && Number(amount) <= bound;
const isFrom = (amount: Amount, bound: number | null | undefined) => bound != null && Number(amount) >= bound;

export const isInACHRange = (amount: Amount): boolean => isUpTo(amount, GlobalStore.get('ACH_MAX'));
export const isInRTGSRange = (amount: Amount): boolean => isFrom(amount, GlobalStore.get('RTGS_MIN'));
export const isInPOLRange = (amount: Amount): boolean => isUpTo(amount, GlobalStore.get('POL_MAX'));

export const isACHPermitted = (amount: Amount): boolean =>
  isPermitted('depositToIbanAch') && isInACHRange(amount);
export const isRTGSPermitted = (amount: Amount): boolean =>
  isPermitted('depositToIbanRtgs') && isInRTGSRange(amount);
export const isPOLPermitted = (amount: Amount): boolean =>
  isPermitted('depositToIbanPol') && isInPOLRange(amount);

/** The ways to other banks, each with the limit of its amounts. One without a limit is closed. */
export const limitedRails = () =>
  (
    [
      {name: 'pol', type: 'depositToIbanPol', bound: GlobalStore.get('POL_MAX')},
      {name: 'ach', type: 'depositToIbanAch', bound: GlobalStore.get('ACH_MAX')},
      {name: 'rtgs', type: 'depositToIbanRtgs', bound: GlobalStore.get('RTGS_MIN')},
    ] as const
  ).filter(({bound}) => bound != null);

export const permittedRails = () => limitedRails().filter(({type}) => isPermitted(type));

/** The transfer type by the systems that can carry the amount: instant (POL), ACH, RTGS. */
const BY_OPEN_RAILS: Readonly<Record<string, AnyTransferType>> = {
  'pol,ach,rtgs': 'ambiguousPolOrAchOrRtgs',
  'pol,ach': 'ambiguousPolOrAch',
  'pol,rtgs': 'ambiguousPolOrRtgs',
  'ach,rtgs': 'ambiguousAchOrRtgs',
  pol: 'depositToIbanPol',
  ach: 'depositToIbanAch',
  rtgs: 'depositToIbanRtgs',
};

const openRails = (amount: Amount): string =>
  [isPOLPermitted(amount) && 'pol', isACHPermitted(amount) && 'ach', isRTGSPermitted(amount) && 'rtgs']
    .filter(Boolean)
    .join();

/**
 * The transfer type for a source and a destination. Undefined if one of them is missing, or if no system can carry the
 * amount.
 */
export const detectTransferType = (
  source: SourceKind | undefined,
  amount: Amount,
  destination: DestinationKind | undefined,
): AnyTransferType | undefined => {
  if (source === 'DEPOSIT' && destination === 'IBAN') return BY_OPEN_RAILS[openRails(amount)];
  return TRANSFER_TYPES.find(
    type => TRANSFERS[type].sourceType === source && TRANSFERS[type].destinationType === destination,
  );
};

const mayGo = (source: SourceKind, destination: DestinationKind, amount: Amount): boolean => {
  const type = detectTransferType(source, amount, destination);
  // An ambiguous type contains only permitted ones.
  return type !== undefined && (!(type in TRANSFERS) || isPermitted(type as TransferType));
};

const DESTINATIONS = ['CARD', 'DEPOSIT', 'IBAN'] as const;
const SOURCES = ['CARD', 'DEPOSIT'] as const;

export const getAllowableDestinations = (amount: Amount): DestinationKind[] =>
  DESTINATIONS.filter(destination => SOURCES.some(source => mayGo(source, destination, amount)));

export const getAllowableSources = (destination: DestinationKind, amount: Amount): SourceKind[] =>
  SessionManager.isLogin() ? SOURCES.filter(source => mayGo(source, destination, amount)) : ['CARD'];

export const getAllowableFavouriteTransfers = (): ServerTransferType[] =>
  TRANSFER_TYPES.filter(isPermitted).map(type => TRANSFERS[type].serverType);
