import {handleForceUpdate} from './forceUpdate';
import type {AgreedIn} from './ServerAnswer';
import * as bills from './services/bills';
import * as bpms from './services/bpms';
import * as branches from './services/branches';
import * as cardlessCash from './services/cardlessCash';
import * as cards from './services/cards';
import * as cheques from './services/cheques';
import * as configuration from './services/configuration';
import * as contacts from './services/contacts';
import * as crashReports from './services/crashReports';
import * as creditBills from './services/creditBills';
import * as creditDossiers from './services/creditDossiers';
import * as customer from './services/customer';
import * as deposits from './services/deposits';
import * as digitalCheques from './services/digitalCheques';
import * as digitalSignature from './services/digitalSignature';
import * as favourites from './services/favourites';
import * as favouriteTransfers from './services/favouriteTransfers';
import * as giftCards from './services/giftCards';
import * as kartabl from './services/kartabl';
import * as loans from './services/loans';
import * as login from './services/login';
import * as notifications from './services/notifications';
import * as otp from './services/otp';
import * as paymentServices from './services/paymentServices';
import * as purchasedGiftCards from './services/purchasedGiftCards';
import * as receipts from './services/receipts';
import * as reports from './services/reports';
import * as statements from './services/statements';
import * as tickets from './services/tickets';
import * as topUp from './services/topUp';
import * as transferInformation from './services/transferInformation';
import * as transferPreviews from './services/transferPreviews';
import * as transferredCheques from './services/transferredCheques';
import * as transfers from './services/transfers';
import * as widgets from './services/widgets';
import {getSessionAndTryAgain} from './expiredSession';

/** Every operation of the bank's server under one name; each area has its file. */
export const Services = {
  ...login,
  ...customer,
  ...configuration,
  ...tickets,
  ...otp,
  ...notifications,
  ...digitalSignature,
  ...widgets,
  ...crashReports,
  ...cards,
  ...deposits,
  ...statements,
  ...favourites,
  ...contacts,
  ...transferPreviews,
  ...transfers,
  ...transferInformation,
  ...favouriteTransfers,
  ...bills,
  ...topUp,
  ...paymentServices,
  ...loans,
  ...creditDossiers,
  ...creditBills,
  ...cheques,
  ...transferredCheques,
  ...digitalCheques,
  ...bpms,
  ...kartabl,
  ...receipts,
  ...reports,
  ...cardlessCash,
  ...giftCards,
  ...purchasedGiftCards,
  ...branches,
  getSessionAndTryAgain,
  handleForceUpdate,
};

type Operations = typeof Services;

/** What the bank answers to an operation: `AnswerOf<'getBankNote'>`. */
export type AnswerOf<Name extends keyof Operations> =
  ReturnType<Operations[Name]> extends Promise<{data: infer Data}> ? AgreedIn<Data> : never;
