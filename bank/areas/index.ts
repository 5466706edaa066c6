import type {Route} from '../route';
import {branchRoutes} from './branches';
import {chequeRoutes} from './cheques';
import {creditDossierRoutes} from './creditDossiers';
import {loanRoutes} from './loans';
import {paymentServiceRoutes} from './paymentServices';
import {topUpRoutes} from './topUp';
import {billRoutes} from './bills';
import {bpmsRoutes} from './bpms';
import {cardlessCashRoutes} from './cardlessCash';
import {cardRoutes} from './cards';
import {configurationRoutes} from './configuration';
import {crashReportRoutes} from './crashReports';
import {contactRoutes} from './contacts';
import {credentialRoutes} from './credentials';
import {customerRoutes} from './customer';
import {depositRoutes} from './deposits';
import {digitalChequeRoutes} from './digitalCheques';
import {digitalSignatureRoutes} from './digitalSignature';
import {favouriteRoutes} from './favourites';
import {favouriteTransferRoutes} from './favouriteTransfers';
import {giftCardRoutes} from './giftCards';
import {kartablRoutes} from './kartabl';
import {loginRoutes} from './login';
import {newCustomerRoutes} from './newCustomers';
import {notificationRoutes} from './notifications';
import {otpRoutes} from './otp';
import {packageRoutes} from './packages';
import {reportRoutes} from './reports';
import {receiptRoutes} from './receipts';
import {sessionRoutes} from './sessions';
import {signUpRoutes} from './signUp';
import {statementRoutes} from './statements';
import {ticketRoutes} from './tickets';
import {transferredChequeRoutes} from './transferredCheques';
import {transferRoutes} from './transfers';
import {widgetRoutes} from './widgets';

/** Everything the bank offers: one file an area, named like the app's own file of its operations. */
export const areas: Route[] = [
  ...sessionRoutes,
  ...loginRoutes,
  ...ticketRoutes,
  ...otpRoutes,
  ...signUpRoutes,
  ...credentialRoutes,
  ...configurationRoutes,
  ...digitalSignatureRoutes,
  ...newCustomerRoutes,
  ...crashReportRoutes,
  ...packageRoutes,
  ...notificationRoutes,
  ...cardRoutes,
  ...cardlessCashRoutes,
  ...depositRoutes,
  ...statementRoutes,
  ...transferRoutes,
  ...branchRoutes,
  ...chequeRoutes,
  ...transferredChequeRoutes,
  ...digitalChequeRoutes,
  ...creditDossierRoutes,
  ...loanRoutes,
  ...paymentServiceRoutes,
  ...topUpRoutes,
  ...billRoutes,
  ...giftCardRoutes,
  ...favouriteTransferRoutes,
  ...contactRoutes,
  ...customerRoutes,
  ...bpmsRoutes,
  ...kartablRoutes,
  ...favouriteRoutes,
  ...widgetRoutes,
  ...receiptRoutes,
  ...reportRoutes,
];
