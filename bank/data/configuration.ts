import type {MenuPermissions} from '../../src/domain/permissions/MenuPermissions';
import type {AppConfig, MenuItem, ServerConfig} from '../../src/server/services/configuration';
import type {Icons} from '../../src/theme/Icons';
import type {Request} from 'express';
import type {Bank} from '../Bank';
import {processes} from '../processes/definitions';
import {openDeposit} from '../processes/definitions/openDeposit';
import {TICKET_LENGTH} from '../Tickets';
import {transferKinds} from '../transfers/kinds';
import {widgetAddress} from '../widgetPages';
import {spoken} from '../words';
import {channels} from './channels';
import {codeTexts} from './codeTexts';
import {transactionGroups} from './transactionGroups';
import {transferReasons} from './transferReasons';
import {WIDGET_STORE_CLIENT} from './widgets';

const DEBT = transferReasons[0]!;

/** One that the app has a picture for. */
type MenuIcon = keyof typeof Icons.homeButtons;

const entry = (name: string, icon: MenuIcon, fa_ir: string, en_us: string, flowId = '') =>
  ({name, icon, title: {fa_ir, en_us}, flowId, urlId: ''}) satisfies MenuItem;

/** Add the name to the app's `MenuPermissions` first: the app hides any entry that isn't there. */
const item = (name: keyof typeof MenuPermissions, icon: MenuIcon, fa_ir: string, en_us: string) =>
  entry(name, icon, fa_ir, en_us);

const transfer = item('TransferAmountScreen', 'transfer', 'انتقال وجه', 'Transfer');
const topUp = item('TopUpInputScreen', 'topUp', 'خرید شارژ', 'Top-up');
const bills = item('BillPaymentScreen', 'bill', 'پرداخت قبض', 'Pay bills');
const services = item('PaymentServicesScreen', 'payment', 'خدمات پرداخت', 'Payment services');
const branches = item('BranchListScreen', 'branch', 'شعبه‌ها', 'Branches');
const map = item('MapScreen', 'map', 'نقشه شعبه‌ها', 'Branch map');
const iban = item('CalculateIban', 'calculateIban', 'محاسبه شبا', 'IBAN calculator');
const rates = item('DepositRate', 'rate', 'نرخ سود', 'Deposit rates');
const signing = item('DigitalSigningEnrollment', 'bankSignUp', 'امضای دیجیتال', 'Digital signature');

const savedCards = item('CardManagement', 'card', 'کارت‌های ذخیره‌شده', 'Saved cards');

/** An entry that begins one of the bank's processes. */
const process = (flowId: string, icon: MenuIcon) => {
  const {title} = processes.find(({id}) => id === flowId)!;
  return entry(flowId, icon, title.fa_ir, title.en_us, flowId);
};

const LoginMenus = [
  transfer,
  savedCards,
  topUp,
  bills,
  services,
  branches,
  map,
  iban,
  rates,
  signing,
  process('callMe', 'contacts'),
];

export const HomeMenus = [
  transfer,
  item('AccountInfoScreenDeposit', 'deposit', 'سپرده‌ها', 'Deposits'),
  item('AccountInfoScreenCard', 'card', 'کارت‌ها', 'Cards'),
  bills,
  topUp,
  services,
  item('LoanManagement', 'loan', 'تسهیلات', 'Loans'),
  item('CreditDossierManagement', 'creditDossier', 'اعتبار', 'Credit dossiers'),
  item('ChequeManagementMenu', 'chequeManagement', 'چک', 'Cheques'),
  item('PayChequeMainScreen', 'chequeManagement', 'چک دیجیتال', 'Digital cheques'),
  item('KartablListScreen', 'kartabl', 'کارتابل', 'Approvals'),
  item('RequestCardlessCash', 'cardlessCash', 'برداشت بدون کارت', 'Cardless cash'),
  item('VirtualGiftCardScreen', 'giftCard', 'کارت هدیه', 'Gift cards'),
  item('ReceiptListScreen', 'receipt', 'رسیدها', 'Receipts'),
  item('TransferReports', 'reports', 'گزارش‌ها', 'Reports'),
  process('openDeposit', 'deposit'),
  process('questionnaire', 'receipt'),
  signing,
];

export const DrawerMenus = [
  item('ContactListScreen', 'contacts', 'دفترچه مخاطبان', 'Contact book'),
  item('BankNoteScreen', 'bankMessages', 'پیام‌های بانک', 'Messages from the bank'),
  branches,
  map,
  iban,
  rates,
  process('marriageLoan', 'loan'),
];

const languages = (bank: Bank): NonNullable<AppConfig['user']>['languages'] => ({
  available: [
    {locale: 'fa_ir', title: 'فارسی', calendar: 'JALALI', isRtl: true},
    {locale: 'en_us', title: 'English', calendar: 'GREGORIAN', isRtl: false},
  ],
  change: Object.keys(bank.wordings),
});

const appConfig = (bank: Bank, request: Request): AppConfig => ({
  // Sepidar has no drawer.
  menuList:
    bank.build === 'sepidar'
      ? {LoginMenus, DrawerMenus: [], HomeMenus: [...HomeMenus, ...DrawerMenus]}
      : {LoginMenus, DrawerMenus, HomeMenus},
  user: {
    languages: languages(bank),
    timeOut: 60,
    depositPattern: '####-###-#######-#',
    transfers: {
      ACHMax: transferKinds.depositToIbanAch.most,
      RTGSMin: transferKinds.depositToIbanRtgs.least,
      POLMax: transferKinds.depositToIbanPol.most,
    },
  },
  quickActionsMenu: true,
  defineCustomerStarterFlowId: openDeposit.id,
  dateRange: 31,
  billPatterns: [
    {billId: 'شناسه قبض', payId: 'شناسه پرداخت'},
    {billId: 'Bill id', payId: 'Payment id'},
  ],
  otpSmsPatterns: Object.values(codeTexts).flatMap(({fa_ir, en_us}) => [fa_ir, en_us]),
  currency: {code: 'IRR'},
  datePicker: {bpms: {fromYear: 1921, yearsCount: 10}},
  signUpAvailableChannels: channels.map(({name, title}) => ({name, title: spoken(title, request)})),
  maxBillStatementPeriodDays: 90,
  countryCode: '+98',
  validFileTypes: ['application/pdf', 'image/jpeg', 'image/png'],
  maxFileSize: 2000,
  widgetStore: {clientId: WIDGET_STORE_CLIENT, url: widgetAddress(request, 'store')},
  showMap: true,
  lengthServiceList: 10,
  internalOtpEnabled: true,
  transactionGroups,
  loan: {reason: {code: DEBT.code, description: spoken(DEBT.title, request)}},
  showRtgsReasons: true,
  showAchReasons: true,
  showNormalTransferReason: false,
  reasonType: 'ACH',
  card: {cvv2AndExp: {public: {show: true}, private: {show: true}}},
  ticketLength: TICKET_LENGTH,
  ticketMethod: bank.ticketMethod,
  ticketGeneratedMethod: 'OTP',
  showOnlyUserCardsInSource: false,
  giftCardSetPassActivationLink: 'https://bank.example/gift-card?page=1',
  ...bank.settings,
});

export const configuration = (bank: Bank, request: Request): ServerConfig => ({
  mobileBank: appConfig(bank, request),
  otp: {
    ...appConfig(bank, request),
    passwordLength: 4,
    qrActivation: {enable: true},
    selfActivation: {
      enable: true,
      availableChannels: ['mobile', 'internetBank'],
      availableOtpTypes: ['CARD_FIRST_PASSWORD', 'CARD_SECOND_PASSWORD', 'MODERN_FIRST_PASSWORD'],
    },
  },
});
