import exceptions from './en_us/exceptions';
import validation from './en_us/validation';
import homeScreen from './en_us/homeScreen';
import update from './en_us/update';
import bankNote from './en_us/bankNote';
import drawer from './en_us/drawer';
import banks from './en_us/banks';
import otpNames from './en_us/otpNames';
import otpScreenTitles from './en_us/otpScreenTitles';
import messages from './en_us/messages';
import general from './en_us/general';
import channels from './en_us/channels';
import share from './en_us/share';
import billPaymentScreen from './en_us/billPaymentScreen';
import cardServicesScreen from './en_us/cardServicesScreen';
import bill from './en_us/bill';
import paymentScreen from './en_us/paymentScreen';
import cardType from './en_us/cardType';
import currency from './en_us/currency';
import topUp from './en_us/topUp';
import paymentSource from './en_us/paymentSource';
import paymentDestination from './en_us/paymentDestination';
import crashReporter from './en_us/crashReporter';
import login from './en_us/login';
import weekDays from './en_us/weekDays';
import months from './en_us/months';
import accountInfoScreen from './en_us/accountInfoScreen';
import cardStatusTypes from './en_us/cardStatusTypes';
import depositStatusTypes from './en_us/depositStatusTypes';
import depositGroupTypes from './en_us/depositGroupTypes';
import greeting from './en_us/greeting';
import transfer from './en_us/transfer';
import calendarMonths from './en_us/calendarMonths';
import bpms from './en_us/bpms';
import loan from './en_us/loan';
import depositRate from './en_us/depositRate';
import cheque from './en_us/cheque';
import changeSecondPassword from './en_us/changeSecondPassword';
import otp from './en_us/otp';
import biometricType from './en_us/biometricType';
import calculateIban from './en_us/calculateIban';
import thirdPartyPayments from './en_us/thirdPartyPayments';
import branch from './en_us/branch';
import map from './en_us/map';
import kartabl from './en_us/kartabl';
import creditDossier from './en_us/creditDossier';
import cardlessCash from './en_us/cardlessCash';
import receipt from './en_us/receipt';
import transferReport from './en_us/transferReport';
import contact from './en_us/contact';
import digits from './en_us/digits';
import modernFirstOtp from './en_us/modernFirstOtp';
import giftCard from './en_us/giftCard';
import digitalSigning from './en_us/digitalSigning';
import payCheque from './en_us/payCheque';
import settingMenus from './en_us/settingMenus';
import gender from './en_us/gender';
import bottomTabs from './en_us/bottomTabs';
import dashboard from './en_us/dashboard';
import favorite from './en_us/favorite';
import digitalSignatureConfirm from './en_us/digitalSignatureConfirm';
import widget from './en_us/widget';
import bankCodes from './en_us/bankCodes';

export default {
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
  giftCard,
  digitalSigning,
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
