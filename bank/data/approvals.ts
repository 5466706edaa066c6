import type {KartablServices} from '../../src/server/services/kartablServices';
import type {Approval, Share, Signer} from '../approvals/Approval';
import type {Customer} from '../Customer';
import type {Customers} from '../customers';
import {words, type Words} from '../words';
import {CURRENT, RESERVE} from './customers/bamdad';
import {PARISAS_SAVINGS} from './customers/parisa';
import {outsiders} from './outsiders';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const {ali, negar, reza} = outsiders;

const toDeposit = (destination: string, units: number): Share => ({destination, units});
const toOwn =
  (through: Share['through']) =>
  (destination: string, units: number): Share => ({destination, units, through});
const toOtherBank = toOwn('clearing');
const toShop = toOwn('outside');
const toLender = toOwn('lent');

const daysFrom = (now: number, days: number): string => new Date(now + days * DAY).toISOString();
const named = (ownerName: string, iban: string) => ({ibanNumber: iban, ownerName});
const exchange = {
  activeExchange: {name: 'بورس تهران'},
  activeBroker: {name: 'کارگزاری سپهر'},
  maxWithdrawalAmount: 900_000_000,
};
const group = {amountDto: {amount: 30_000_000, currency: 'IRR'}, group: {groupName: 'کارت‌های ناهار'}};

/** One operation of each kind, with the money that it moves. */
const operations = (
  now: number,
): {
  [Service in keyof KartablServices]: [title: Words, detail: KartablServices[Service], ...shares: Share[]];
} => ({
  NORMAL_TRANSFER: [
    words('پیش‌پرداخت طراحی', 'Deposit for the design'),
    {
      destinationDeposit: PARISAS_SAVINGS,
      destinations: [{ownerName: 'پریسا نوری'}],
      destinationComment: 'قرارداد ۱۲',
    },
    toDeposit(PARISAS_SAVINGS, 120_000_000),
  ],
  BATCH_TRANSFER: [
    words('حقوق آذرماه کارکنان', 'Salaries of December'),
    {
      sourceDescription: 'حقوق آذر',
      destinations: [
        {destination: PARISAS_SAVINGS, ownerName: 'پریسا نوری', amount: 320_000_000, currency: 'IRR'},
        {destination: RESERVE, ownerName: 'شرکت بامداد رایانه', amount: 4_500_000_000, currency: 'IRR'},
      ],
    },
    toDeposit(PARISAS_SAVINGS, 320_000_000),
    toDeposit(RESERVE, 4_500_000_000),
  ],
  AUTO_TRANSFER: [
    words('ذخیره ماهانه مالیات', 'Monthly reserve for taxes'),
    {
      balance: 200_000_000,
      destinationDepositNumber: RESERVE,
      destinations: [60, 30].map(days => ({
        ownerName: 'شرکت بامداد رایانه',
        amount: 200_000_000,
        currency: 'IRR',
        params: [{receiptParameterName: 'TRANSACTION_DATE', value: daysFrom(now, days)}],
      })),
    },
    toDeposit(RESERVE, 200_000_000),
  ],
  ACH_NORMAL_TRANSFER: [
    words('اجاره دفتر', 'Rent of the office'),
    {transaction: named('علی امینی', ali.iban), reason: {title: 'اجاره'}, transferDescription: 'اجاره دی'},
    toOtherBank(ali.iban, 900_000_000),
  ],
  ACH_BATCH_TRANSFER: [
    words('صورت‌حساب تأمین‌کنندگان', "The suppliers' bills"),
    {
      transactions: [
        {...named('رضا محمدی', reza.iban), amount: 150_000_000, factorNumber: '5512'},
        {...named('نگار احمدی', negar.iban), amount: 90_000_000},
      ],
    },
    toOtherBank(reza.iban, 150_000_000),
    toOtherBank(negar.iban, 90_000_000),
  ],
  ACH_AUTO_TRANSFER: [
    words('اجاره انبار', 'Rent of the warehouse'),
    {
      transaction: {...named('نگار احمدی', negar.iban), amount: 60_000_000},
      confirmExpireDate: now + 5 * DAY,
      periods: [10, 40].map(days => ({issueDate: now + days * DAY})),
    },
    toOtherBank(negar.iban, 60_000_000),
  ],
  RTGS_TRANSFER: [
    words('خرید سرور از نوین‌داده', 'Servers from Novin Data'),
    {receiver: {name: 'علی', family: 'امینی'}, destinationIbanNumber: ali.iban, factorNumber: '88120'},
    toOtherBank(ali.iban, 1_950_000_000),
  ],
  INSTANT_INTERBANK_TRANSFER: [
    words('هزینه سفر', 'Travel expenses'),
    {destinationIBAN: reza.iban, destinationIbanOwnerName: 'رضا محمدی', sourceDescription: 'مأموریت اصفهان'},
    toOtherBank(reza.iban, 25_000_000),
  ],
  INAUGURATE_DEPOSIT: [
    words('سپرده ذخیره پایان سال', 'More for the end of the year'),
    {
      depositType: '201',
      withdrawableAmount: 500_000_000,
      currency: 'IRR',
      withdrawableDeposit: CURRENT,
      depositGroup: 'SHORT_ACCOUNT',
    },
    toDeposit(RESERVE, 500_000_000),
  ],
  INSTITUTIONAL_TRANSFER: [
    words('بیمه تأمین اجتماعی', 'Social insurance'),
    {institu: {title: 'سازمان تأمین اجتماعی'}, paymentId: '1190028841', payerName: 'بامداد رایانه'},
    toShop('1190028841', 240_000_000),
  ],
  PAY_LOAN: [
    words('قسط وام تجهیزات', 'Instalment for the equipment'),
    {
      loanInfo: {name: 'بامداد رایانه'},
      loanNumber: '10430070044101',
      applyAmount: 85_000_000,
      customDepositNumber: CURRENT,
    },
    toLender('10430070044101', 85_000_000),
  ],
  CREDIT_CARD_PAY_BILL: [
    words('بدهی کارت اعتباری', 'Debt of the credit card'),
    {dossierNumber: '7004410001', payFullSettlement: true, payFromAutomaticDeposit: false},
    toLender('7004410001', 45_000_000),
  ],
  EXCHANGE_AUTHORIZE: [words('برداشت کارگزاری', 'Withdrawals by the broker'), exchange],
  EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION: [
    words('قرارداد کارگزاری', 'Contract with the broker'),
    exchange,
  ],
  DEPOSIT_BILL_PAYMENT: [
    words('قبض برق دفتر', 'Electricity of the office'),
    {billInfo: {title: 'برق'}, billPaymentId: {billId: '9174639504124', payId: '38400131'}},
    toShop('9174639504124', 38_400_000),
  ],
  DEPOSIT_BATCH_BILL_PAYMENT: [
    words('قبض‌های انبار', 'Bills of the warehouse'),
    {billPaymentIds: [{billId: '9174639504124'}, {billId: '2233445501126'}]},
    toShop('9174639504124', 12_000_000),
    toShop('2233445501126', 8_000_000),
  ],
  RECHARGE_CORPORATE_MEMBER: [
    words('شارژ کارت ناهار', 'A lunch card'),
    {memberId: 118, member: {memberTitle: 'پریسا نوری', groupName: 'کارت‌های ناهار'}},
    toShop('118', 5_000_000),
  ],
  RECHARGE_CORPORATE_GROUP: [
    words('شارژ کارت‌های ناهار', 'All lunch cards'),
    {...group, groupId: 12},
    toShop('12', 30_000_000),
  ],
  ADD_CORPORATE_GROUP_SCHEDULE_JOB: [
    words('شارژ ماهانه کارت‌ها', 'Lunch cards each month'),
    {
      ...group,
      scheduleId: 4,
      operationType: 'RECHARGE_MEMBER',
      members: [
        {memberId: 118, memberTitle: 'پریسا نوری'},
        {memberId: 119, memberTitle: 'علی امینی'},
      ],
      memberIds: [118],
      dates: [now + 8 * DAY, now + 38 * DAY],
    },
  ],
  ISSUE_SAYAD_CHEQUE: [
    words('چک ضمانت دفتر', 'Cheque that secures the rent'),
    {
      sayadId: '4410026351772093',
      serialNumber: '441002',
      seriesNumber: '18',
      dueDate: now + 180 * DAY,
      receivers: [{name: 'علی امینی', nationalId: '0045127789', personalityType: 'ACTUAL'}],
    },
  ],
});

const colleague = words('لیلا کریمی', 'Leila Karimi');

/** What the company's people have asked for, and how far it has come. */
export const createApprovals = (customers: Customers, now = Date.now()): Approval[] => {
  const company = customers.find('bamdad');
  const [sara, arash] = ['sara', 'arash'].map(name => customers.find(name));
  if (!company || !sara || !arash) return [];

  const nameOf = ({firstName, lastName}: Customer): Words =>
    words(`${firstName.fa_ir} ${lastName.fa_ir}`, `${firstName.en_us} ${lastName.en_us}`);
  const signer = (role: Signer['role'], customer: Customer): Signer => ({
    role,
    customer,
    name: nameOf(customer),
    lastAction: 'NO_ACTION',
  });
  const all = operations(now);

  const request = (
    id: number,
    service: keyof KartablServices,
    hoursAgo: number,
    signers: readonly Signer[],
    rest: Partial<Approval> = {},
  ): Approval => {
    const [description, detail, ...shares] = all[service];
    const created = now - hoursAgo * HOUR;
    const creator: Signer = {role: 'CREATOR', name: colleague, lastAction: 'CREATE', date: created};
    return {
      id,
      service,
      detail,
      description,
      shares,
      source: CURRENT,
      signers: signers.some(({role}) => role === 'CREATOR') ? [...signers] : [creator, ...signers],
      created,
      expires: created + 10 * DAY,
      changed: created,
      status: 'WAITING_OR_CREATED',
      seenBy: new Set(),
      ...rest,
    };
  };
  const done = (status: Approval['status'], rest: Partial<Approval> = {}): Partial<Approval> => ({
    status,
    changed: now - 20 * HOUR,
    seenBy: new Set([company.cif]),
    ...rest,
  });
  const toApprove = () => [signer('APPROVER', company)];
  const asked: Signer = {...signer('CREATOR', arash), lastAction: 'CREATE', date: now - 2 * HOUR};

  return [
    request(7304, 'NORMAL_TRANSFER', 2, [asked, signer('APPROVER', sara), signer('APPROVER', company)]),
    request(7301, 'BATCH_TRANSFER', 5, toApprove()),
    request(7302, 'RTGS_TRANSFER', 26, [...toApprove(), signer('EXECUTOR', company)]),
    request(7303, 'DEPOSIT_BILL_PAYMENT', 49, toApprove()),
    request(7299, 'ACH_BATCH_TRANSFER', 52, toApprove()),
    request(7298, 'INSTANT_INTERBANK_TRANSFER', 60, toApprove()),
    request(7297, 'INSTITUTIONAL_TRANSFER', 64, toApprove()),
    request(7296, 'PAY_LOAN', 70, toApprove()),
    request(7295, 'AUTO_TRANSFER', 74, toApprove()),
    request(7294, 'ACH_AUTO_TRANSFER', 78, toApprove()),
    request(7293, 'INAUGURATE_DEPOSIT', 80, toApprove()),
    request(7292, 'CREDIT_CARD_PAY_BILL', 81, toApprove()),
    request(7291, 'EXCHANGE_AUTHORIZE', 82, toApprove()),
    request(7290, 'EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION', 83, toApprove(), done('DENIED')),
    request(7289, 'DEPOSIT_BATCH_BILL_PAYMENT', 84, toApprove()),
    request(7288, 'RECHARGE_CORPORATE_MEMBER', 85, toApprove(), done('CANCELLED')),
    request(7287, 'RECHARGE_CORPORATE_GROUP', 86, [signer('EXECUTOR', company)], {status: 'APPROVED'}),
    request(7286, 'ADD_CORPORATE_GROUP_SCHEDULE_JOB', 87, toApprove()),
    request(7285, 'ISSUE_SAYAD_CHEQUE', 88, toApprove()),
    request(
      7280,
      'ACH_NORMAL_TRANSFER',
      170,
      toApprove(),
      done('SUCCESSFUL', {reference: '140309110024518'}),
    ),
    request(
      7279,
      'RTGS_TRANSFER',
      190,
      toApprove(),
      done('UNSUCCESSFUL', {
        failure: {
          reason: 'policy_violated_error',
          details: {CorePolicyType: 'TX_AMOUNT_MAX_POLICY', transactionAmountMax: '1000000000'},
        },
      }),
    ),
    request(7270, 'NORMAL_TRANSFER', 400, toApprove(), done('EXPIRED')),
  ];
};
