/*
 * Describes each way to send money as one record: which kinds of ends it has, the names it goes by
 * elsewhere, its bounds and its fee. The table `transferKinds` is keyed by `TransferType`, so a
 * type without a record doesn't compile. `feeOf` turns a record and an amount into the fee; the
 * bounds and the waiting are only stated here, for other code to act on. `flat` and `toIban` spare
 * the table repetition.
 */
import type {ServerTransferType} from '../../src/server/services/favouriteTransfers';
import type {TicketServiceType} from '../../src/server/services/tickets';
import type {TransferServiceName} from '../../src/server/services/transferInformation';
import type {TransferType} from '../../src/server/services/transferPreviews';
import {words, type Words} from '../words';

/**
 * A kind without `most` has no ceiling of its own, and one without `confirmation` is paid by card.
 * A missing `fee` means the transfer is free.
 */
export interface TransferKind {
  source: 'CARD' | 'DEPOSIT';
  destination: 'CARD' | 'DEPOSIT' | 'IBAN';
  path: string;
  title: Words;
  /** Its names in the bank's list of limits, and among the favourites. */
  service: TransferServiceName;
  favourite: ServerTransferType;
  /** What the owner of a deposit confirms; absent when a card pays. */
  confirmation?: TicketServiceType;
  /** How much may go at once. */
  least: number;
  most?: number;
  /** Waits until the banks next exchange their transfers. */
  waitsForCycle?: true;
  /**
   * The fee for a transfer to somebody else: `share` ten-thousandths of the amount, but at least and at most this much.
   */
  fee?: {share: number; least: number; most: number};
}

/**
 * With a share of nothing, the two equal bounds alone decide: for 7,200, `feeOf` lifts 0 to 7,200,
 * whatever the amount.
 */
const flat = (amount: number) => ({share: 0, least: amount, most: amount});

/**
 * `as const` keeps the literal types. Without it both would widen to `string`, and the records
 * that spread this would no longer fit `TransferKind`.
 */
const toIban = {source: 'DEPOSIT', destination: 'IBAN'} as const;

/** All the ways on which customers send money. The amounts are in rials. */
export const transferKinds: Record<TransferType, TransferKind> = {
  cardToCard: {
    source: 'CARD',
    destination: 'CARD',
    path: 'transfers/cardToCard',
    title: words('انتقال کارت به کارت', 'Card to card transfer'),
    service: 'CARD_TO_CARD',
    favourite: 'CARD_TO_CARD_TRANSFER',
    least: 10_000,
    most: 100_000_000,
    fee: flat(7_200),
  },
  cardToDeposit: {
    source: 'CARD',
    destination: 'DEPOSIT',
    path: 'transfers/cardToDeposit',
    title: words('انتقال کارت به سپرده', 'Card to deposit transfer'),
    service: 'CARD_TO_DEPOSIT',
    favourite: 'CARD_TO_DEPOSIT_TRANSFER',
    least: 10_000,
    most: 200_000_000,
  },
  cardToIban: {
    source: 'CARD',
    destination: 'IBAN',
    path: 'transfers/cardToIban',
    title: words('انتقال کارت به شبا', 'Card to IBAN transfer'),
    service: 'CARD_TO_IBAN',
    favourite: 'CARD_TO_IBAN_TRANSFER',
    least: 10_000,
    most: 100_000_000,
    fee: flat(9_600),
  },
  depositToDeposit: {
    source: 'DEPOSIT',
    destination: 'DEPOSIT',
    path: 'transfers/depositToDeposit',
    title: words('انتقال وجه', 'Transfer'),
    service: 'DEPOSIT_TO_DEPOSIT',
    favourite: 'NORMAL_TRANSFER',
    confirmation: 'DEPOSIT_TO_DEPOSIT_TRANSFER',
    least: 1_000,
    fee: flat(5_000),
  },
  depositToCard: {
    source: 'DEPOSIT',
    destination: 'CARD',
    path: 'transfers/depositToCard',
    title: words('انتقال سپرده به کارت', 'Deposit to card transfer'),
    service: 'DEPOSIT_TO_CARD',
    favourite: 'DEPOSIT_TO_CARD_TRANSFER',
    confirmation: 'DEPOSIT_TO_CARD_TRANSFER',
    least: 10_000,
    most: 100_000_000,
    fee: flat(7_200),
  },
  depositToIbanAch: {
    ...toIban,
    path: 'transfers/depositToIban/ach',
    title: words('انتقال پایا', 'ACH transfer'),
    service: 'ACH',
    favourite: 'ACH_TRANSFER',
    confirmation: 'ACH_TRANSFER',
    waitsForCycle: true,
    least: 10_000,
    most: 2_000_000_000,
    fee: {share: 1, least: 3_000, most: 75_000},
  },
  depositToIbanRtgs: {
    ...toIban,
    path: 'transfers/depositToIban/rtgs',
    title: words('انتقال ساتنا', 'RTGS transfer'),
    service: 'RTGS',
    favourite: 'RTGS_TRANSFER',
    confirmation: 'RTGS_TRANSFER',
    least: 1_000_000_000,
    fee: {share: 2, least: 35_000, most: 350_000},
  },
  depositToIbanPol: {
    ...toIban,
    path: 'transfers/depositToIban/pol',
    title: words('انتقال پل', 'Instant transfer'),
    service: 'POL',
    favourite: 'INSTANT_INTERBANK_TRANSFER',
    confirmation: 'POL_TRANSFER',
    least: 10_000,
    most: 500_000_000,
    fee: {share: 2, least: 5_000, most: 250_000},
  },
};

/**
 * Takes the share, rounds it down to whole rials, then keeps it within the bounds. ACH for
 * 1,500,000 gives 150, which is raised to 3,000; RTGS for 1,000,000,000 gives 200,000, which
 * stands. It doesn't know who receives the money, so the caller must leave the fee out for a
 * customer's own deposits.
 */
export const feeOf = ({fee}: TransferKind, units: number): number =>
  fee ? Math.min(Math.max(Math.floor((units * fee.share) / 10_000), fee.least), fee.most) : 0;
