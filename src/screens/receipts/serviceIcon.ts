/*
 * Sorts service ids into groups that each share one icon of the home buttons, and tells whether an
 * id is a transfer. Both answers read the same list of transfers, so an id added there changes the
 * two together.
 */
import {SERVICE_ID as ID} from '../../store/constants/receipts';
import {Icons} from '../../theme/Icons';

const TRANSFERS: readonly number[] = [
  ID.NORMAL_TRANSFER,
  ID.BATCH_TRANSFER,
  ID.TRANSFER,
  ID.CARD_TO_DEPOSIT_TRANSFER,
  ID.CARD_TO_IBAN_TRANSFER,
];

const ICONS: readonly [name: keyof typeof Icons.homeButtons, ids: readonly number[]][] = [
  ['transfer', TRANSFERS],
  ['topUp', [ID.TOPUP_MOBILE]],
  ['bill', [ID.BATCH_BILL_PAYMENT, ID.DEPOSIT_BATCH_BILL_PAYMENT]],
  ['creditDossier', [ID.PAY_BILL]],
  [
    'chequeManagement',
    [ID.BLOCK_CHEQUE, ID.REGISTER_CHEQUE_BOOK_REQUEST, ID.REGISTER_CHEQUE_AMOUNT, ID.REMOVE_CHEQUE],
  ],
  ['card', [ID.HOT_CARD]],
  [
    'kartabl',
    [
      ID.ASSIGN_KARTABL_USERS,
      ID.REMOVE_KARTABL_USERS,
      ID.EDIT_KARTABL,
      ID.CANCEL_KARTABL,
      ID.APPROVE_KARTABL,
      ID.EXECUTE_KARTABL,
    ],
  ],
];

export const isTransfer = (serviceId: number): boolean => TRANSFERS.includes(serviceId);

/**
 * An id that is in none of the groups gets the 'receipt' icon. If an id stood in two groups, the
 * earlier one would win.
 */
export const serviceIcon = (serviceId: number): string =>
  Icons.homeButtons[ICONS.find(([, ids]) => ids.includes(serviceId))?.[0] ?? 'receipt'];
