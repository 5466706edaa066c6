import exceptions from './fa_ir/exceptions';
import validation from './fa_ir/validation';
import homeScreen from './fa_ir/homeScreen';
import update from './fa_ir/update';
import bankNote from './fa_ir/bankNote';
import drawer from './fa_ir/drawer';
import banks from './fa_ir/banks';
import otpNames from './fa_ir/otpNames';
import otpScreenTitles from './fa_ir/otpScreenTitles';
import messages from './fa_ir/messages';
import general from './fa_ir/general';
import channels from './fa_ir/channels';
import share from './fa_ir/share';
import billPaymentScreen from './fa_ir/billPaymentScreen';
import cardServicesScreen from './fa_ir/cardServicesScreen';
import bill from './fa_ir/bill';
import paymentScreen from './fa_ir/paymentScreen';
import cardType from './fa_ir/cardType';
import currency from './fa_ir/currency';
import topUp from './fa_ir/topUp';
import paymentSource from './fa_ir/paymentSource';
import paymentDestination from './fa_ir/paymentDestination';
import crashReporter from './fa_ir/crashReporter';
import login from './fa_ir/login';
import weekDays from './fa_ir/weekDays';
import months from './fa_ir/months';
import accountInfoScreen from './fa_ir/accountInfoScreen';
import cardStatusTypes from './fa_ir/cardStatusTypes';
import depositStatusTypes from './fa_ir/depositStatusTypes';
import depositGroupTypes from './fa_ir/depositGroupTypes';
import greeting from './fa_ir/greeting';
import transfer from './fa_ir/transfer';
import calendarMonths from './fa_ir/calendarMonths';
import bpms from './fa_ir/bpms';
import loan from './fa_ir/loan';
import depositRate from './fa_ir/depositRate';
import cheque from './fa_ir/cheque';
import changeSecondPassword from './fa_ir/changeSecondPassword';
import otp from './fa_ir/otp';
import biometricType from './fa_ir/biometricType';
import calculateIban from './fa_ir/calculateIban';
import thirdPartyPayments from './fa_ir/thirdPartyPayments';
import branch from './fa_ir/branch';
import map from './fa_ir/map';
import kartabl from './fa_ir/kartabl';
import creditDossier from './fa_ir/creditDossier';
import cardlessCash from './fa_ir/cardlessCash';
import receipt from './fa_ir/receipt';
import transferReport from './fa_ir/transferReport';
import contact from './fa_ir/contact';
import digits from './fa_ir/digits';
import modernFirstOtp from './fa_ir/modernFirstOtp';
import digitalSigning from './fa_ir/digitalSigning';
import giftCard from './fa_ir/giftCard';
import payCheque from './fa_ir/payCheque';
import settingMenus from './fa_ir/settingMenus';
import gender from './fa_ir/gender';
import bottomTabs from './fa_ir/bottomTabs';
import dashboard from './fa_ir/dashboard';
import favorite from './fa_ir/favorite';
import digitalSignatureConfirm from './fa_ir/digitalSignatureConfirm';
import widget from './fa_ir/widget';
import bankCodes from './fa_ir/bankCodes';
import type {Texts} from './keys';

const persian: Texts = {
  exceptions,
  validation,
  homeScreen,
  update,
  bankNote,
  drawer,
  banks,
  otpNames,
  otpScreenTitles,
  messages,
  general,
  channels,
  share,
  billPaymentScreen,
  cardServicesScreen,
  bill,
  paymentScreen,
  cardType,
  currency,
  topUp,
  paymentSource,
  paymentDestination,
  crashReporter,
  login,
  weekDays,
  months,
  accountInfoScreen,
  cardStatusTypes,
  depositStatusTypes,
  depositGroupTypes,
  greeting,
  transfer,
  calendarMonths,
  bpms,
  loan,
  depositRate,
  cheque,
  changeSecondPassword,
  otp,
  biometricType,
  calculateIban,
  thirdPartyPayments,
  branch,
  map,
  kartabl,
  creditDossier,
  cardlessCash,
  receipt,
  transferReport,
  contact,
  digits,
  modernFirstOtp,
  digitalSigning,
  giftCard,
  payCheque,
  settingMenus,
  gender,
  bottomTabs,
  dashboard,
  favorite,
  digitalSignatureConfirm,
  widget,
  bankCodes,
};

export default persian;
