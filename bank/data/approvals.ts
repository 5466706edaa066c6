import type {KartablServices} from '../../src/server/services/kartablServices';
import type {Approval, Share, Signer, Telling} from '../approvals/Approval';
import type {Customer} from '../Customer';
import type {Customers} from '../customers';
import {DAY} from '../days';
import {billNumbers} from '../purchases/billNumbers';
import {debtOf} from '../purchases/creditBills';
import {join, words, type Words} from '../words';
import {billTitles} from './billTitles';
import {CURRENT, RESERVE} from './customers/bamdad';
import {PARISAS_SAVINGS} from './customers/parisa';
import {outsiders, type Outsider} from './outsiders';
import {paidServices} from './paymentServices';

const HOUR = 3_600_000;
/** In days. */
const MONTHS_OF_A_YEAR = Array.from({length: 12}, (_, month) => (month + 1) * 30);
const {ali, negar, reza} = outsiders;

const toDeposit = (destination: string, units: number, due?: number): Share => ({destination, units, due});
const toOtherBank = (receiver: Outsider, units: number, due?: number): Share => ({
  destination: receiver.iban,
  through: 'clearing',
  receiver,
  units,
  due,
});
const toShop = (destination: string, units: number, due?: number): Share => ({
  destination,
  through: 'outside',
  units,
  due,
});
const toLender = (destination: string, units: number): Share => ({destination, through: 'lent', units});

type Bill = ReturnType<typeof billNumbers>;
const toBiller = ({billId, payId}: Bill, units: number): Share => ({
  ...toShop(`${Number(billId)}/${Number(payId)}`, units),
  payId,
});

const nameOf = ({firstName, lastName}: Pick<Customer, 'firstName' | 'lastName'>): Words =>
  join(firstName, lastName);
const parisa = words('پریسا نوری', 'Parisa Nouri');
const rent = words('اجاره', 'Rent');
const lunchCards = words('کارت‌های ناهار', 'Lunch cards');
const fees = paidServices.find(({id}) => id === 13)!;

const officeBill = billNumbers(9_174_639, 504, '2', 38_400_000);
const warehouseBills: [Bill, number][] = [
  [billNumbers(9_174_640, 504, '2', 12_000_000), 12_000_000],
  [billNumbers(2_233_445, 501, '3', 8_000_000), 8_000_000],
];

const exchange = (tell: (text: Words) => string) => ({
  activeExchange: {name: tell(words('بورس تهران', 'Tehran Stock Exchange'))},
  activeBroker: {name: tell(words('کارگزاری سپهر', 'Sepehr Brokerage'))},
  maxWithdrawalAmount: 900_000_000,
});

interface People {
  company: Customer;
  sara: Customer;
}

/** One operation of each kind, with the money that it moves. */
const operations = (
  now: number,
  {company, sara}: People,
): {
  [Service in keyof KartablServices]: [title: Words, detail: Telling<Service>, ...shares: Share[]];
} => {
  const inDays = (...days: number[]): number[] => days.map(count => now + count * DAY);
  const loan = company.loans![0]!;
  const dossier = company.creditDossiers![0]!;
  const sheet = company.chequeBooks![1]!.sheets.at(-1)!;
  return {
    NORMAL_TRANSFER: [
      words('پیش‌پرداخت طراحی', 'Deposit for the design'),
      tell => ({
        destinationDeposit: PARISAS_SAVINGS,
        destinations: [{ownerName: tell(parisa)}],
        destinationComment: tell(words('قرارداد ۱۲', 'Contract 12')),
      }),
      toDeposit(PARISAS_SAVINGS, 120_000_000),
    ],
    BATCH_TRANSFER: [
      words('حقوق آذرماه کارکنان', 'Salaries of December'),
      tell => ({
        sourceDescription: tell(words('حقوق آذر', 'Salaries')),
        destinations: [
          {destination: PARISAS_SAVINGS, ownerName: tell(parisa), amount: 320_000_000, currency: 'IRR'},
          {destination: RESERVE, ownerName: tell(nameOf(company)), amount: 4_500_000_000, currency: 'IRR'},
        ],
      }),
      toDeposit(PARISAS_SAVINGS, 320_000_000),
      toDeposit(RESERVE, 4_500_000_000),
    ],
    AUTO_TRANSFER: [
      words('ذخیره ماهانه مالیات', 'Monthly reserve for taxes'),
      tell => ({
        balance: 200_000_000,
        destinationDepositNumber: RESERVE,
        destinations: inDays(...MONTHS_OF_A_YEAR)
          .reverse()
          .map(time => ({
            ownerName: tell(nameOf(company)),
            amount: 200_000_000,
            currency: 'IRR',
            params: [{receiptParameterName: 'TRANSACTION_DATE', value: new Date(time).toISOString()}],
          })),
      }),
      ...inDays(...MONTHS_OF_A_YEAR).map(time => toDeposit(RESERVE, 200_000_000, time)),
    ],
    ACH_NORMAL_TRANSFER: [
      words('اجاره دفتر', 'Rent of the office'),
      tell => ({
        transaction: {ibanNumber: ali.iban, ownerName: tell(nameOf(ali))},
        reason: {title: tell(rent)},
        transferDescription: tell(words('اجاره دی', 'Rent of January')),
      }),
      toOtherBank(ali, 900_000_000),
    ],
    ACH_BATCH_TRANSFER: [
      words('صورت‌حساب تأمین‌کنندگان', "The suppliers' bills"),
      tell => ({
        transactions: [
          {ibanNumber: reza.iban, ownerName: tell(nameOf(reza)), amount: 150_000_000, factorNumber: '5512'},
          {ibanNumber: negar.iban, ownerName: tell(nameOf(negar)), amount: 90_000_000},
        ],
      }),
      toOtherBank(reza, 150_000_000),
      toOtherBank(negar, 90_000_000),
    ],
    ACH_AUTO_TRANSFER: [
      words('اجاره انبار', 'Rent of the warehouse'),
      tell => ({
        transaction: {ibanNumber: negar.iban, ownerName: tell(nameOf(negar)), amount: 60_000_000},
        reason: {title: tell(rent)},
        confirmExpireDate: now + 5 * DAY,
        periods: inDays(10, 40).map(issueDate => ({issueDate})),
      }),
      ...inDays(10, 40).map(time => toOtherBank(negar, 60_000_000, time)),
    ],
    RTGS_TRANSFER: [
      words('خرید سرور از نوین‌داده', 'Servers from Novin Data'),
      tell => ({
        receiver: {name: tell(ali.firstName), family: tell(ali.lastName)},
        destinationIbanNumber: ali.iban,
        factorNumber: '88120',
      }),
      toOtherBank(ali, 1_950_000_000),
    ],
    INSTANT_INTERBANK_TRANSFER: [
      words('هزینه سفر', 'Travel expenses'),
      tell => ({
        destinationIBAN: reza.iban,
        destinationIbanOwnerName: tell(nameOf(reza)),
        sourceDescription: tell(words('مأموریت اصفهان', 'Journey to Isfahan')),
      }),
      toOtherBank(reza, 25_000_000),
    ],
    INAUGURATE_DEPOSIT: [
      words('سپرده ذخیره پایان سال', 'A reserve for the end of the year'),
      () => ({
        depositType: '201',
        withdrawableAmount: 500_000_000,
        currency: 'IRR',
        withdrawableDeposit: CURRENT,
        depositGroup: 'SHORT_ACCOUNT',
      }),
      toDeposit('', 500_000_000),
    ],
    INSTITUTIONAL_TRANSFER: [
      words('دوره آموزشی کارکنان', 'A course for the staff'),
      tell => ({
        institu: {title: tell(fees.title)},
        paymentId: '1190028841',
        payerName: tell(nameOf(company)),
      }),
      {...toShop(`${fees.id} 1190028841`, 240_000_000), payId: '1190028841'},
    ],
    PAY_LOAN: [
      words('قسط وام تجهیزات', 'Instalment for the equipment'),
      tell => ({
        loanInfo: {name: tell(nameOf(company))},
        loanNumber: loan.number,
        applyAmount: loan.instalments.amount,
        customDepositNumber: CURRENT,
      }),
      toLender(loan.number, loan.instalments.amount),
    ],
    CREDIT_CARD_PAY_BILL: [
      words('بدهی کارت اعتباری', 'Debt of the credit card'),
      () => ({dossierNumber: dossier.number, payFullSettlement: true, payFromAutomaticDeposit: false}),
      toLender(dossier.number, debtOf(dossier)),
    ],
    EXCHANGE_AUTHORIZE: [words('برداشت کارگزاری', 'Withdrawals by the broker'), exchange],
    EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION: [
      words('قرارداد کارگزاری', 'Contract with the broker'),
      exchange,
    ],
    DEPOSIT_BILL_PAYMENT: [
      words('قبض برق دفتر', 'Electricity of the office'),
      tell => ({billInfo: {title: tell(billTitles.ELECTRICITY)}, billPaymentId: officeBill}),
      toBiller(officeBill, 38_400_000),
    ],
    DEPOSIT_BATCH_BILL_PAYMENT: [
      words('قبض‌های انبار', 'Bills of the warehouse'),
      () => ({billPaymentIds: warehouseBills.map(([{billId}]) => ({billId}))}),
      ...warehouseBills.map(bill => toBiller(...bill)),
    ],
    RECHARGE_CORPORATE_MEMBER: [
      words('شارژ کارت ناهار', 'A lunch card'),
      tell => ({memberId: 118, member: {memberTitle: tell(parisa), groupName: tell(lunchCards)}}),
      toShop('118', 5_000_000),
    ],
    RECHARGE_CORPORATE_GROUP: [
      words('شارژ کارت‌های ناهار', 'All lunch cards'),
      tell => ({
        amountDto: {amount: 30_000_000, currency: 'IRR'},
        group: {groupName: tell(lunchCards)},
        groupId: 12,
      }),
      toShop('12', 30_000_000),
    ],
    ADD_CORPORATE_GROUP_SCHEDULE_JOB: [
      words('شارژ بعدی کارت ناهار', 'The next lunch card'),
      tell => ({
        amountDto: {amount: 5_000_000, currency: 'IRR'},
        group: {groupName: tell(lunchCards)},
        scheduleId: 4,
        operationType: 'RECHARGE_MEMBER',
        members: [
          {memberId: 118, memberTitle: tell(parisa)},
          {memberId: 119, memberTitle: tell(nameOf(ali))},
        ],
        memberIds: [118],
        dates: inDays(8),
      }),
      ...inDays(8).map(time => toShop('118', 5_000_000, time)),
    ],
    ISSUE_SAYAD_CHEQUE: [
      words('چک ضمانت دفتر', 'Cheque that secures the rent'),
      tell => ({
        description: tell(words('ضمانت اجاره', 'Security for the rent')),
        sayadId: sheet.sayadId,
        serialNumber: sheet.serialNumber,
        seriesNumber: sheet.serialNumber.slice(0, 4),
        dueDate: now + 180 * DAY,
        receivers: [{name: tell(nameOf(sara)), nationalId: sara.nationalCode, personalityType: 'ACTUAL'}],
      }),
    ],
  };
};

const colleague = words('لیلا کریمی', 'Leila Karimi');

/** What the company's people have asked for, and how far it has come. */
export const createApprovals = (customers: Customers, now = Date.now()): Approval[] => {
  const company = customers.find('bamdad');
  const [sara, arash] = ['sara', 'arash'].map(name => customers.find(name));
  if (!company || !sara || !arash) return [];

  const signer = (role: Signer['role'], customer: Customer): Signer => ({
    role,
    customer,
    name: nameOf(customer),
    lastAction: 'NO_ACTION',
  });
  const all = operations(now, {company, sara});
  const yesterday = now - 20 * HOUR;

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
    changed: yesterday,
    seenBy: new Set([company.cif]),
    ...rest,
  });
  const toApprove = () => [signer('APPROVER', company)];
  const decided = (lastAction: Signer['lastAction'], lastActionNote?: string): Signer[] =>
    toApprove().map(approver => ({...approver, lastAction, lastActionNote, date: yesterday}));
  const asked: Signer = {...signer('CREATOR', arash), lastAction: 'CREATE', date: now - 2 * HOUR};
  const takenBack: Signer = {role: 'CREATOR', name: colleague, lastAction: 'CANCEL', date: yesterday};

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
    request(7290, 'EXCHANGE_AUTHORIZE_WITH_CONTRACT_CREATION', 83, decided('DENY'), done('DENIED')),
    request(7289, 'DEPOSIT_BATCH_BILL_PAYMENT', 84, toApprove()),
    request(7288, 'RECHARGE_CORPORATE_MEMBER', 85, [takenBack, ...toApprove()], done('CANCELLED')),
    request(7287, 'RECHARGE_CORPORATE_GROUP', 86, [signer('EXECUTOR', company)], {status: 'APPROVED'}),
    request(7286, 'ADD_CORPORATE_GROUP_SCHEDULE_JOB', 87, toApprove()),
    request(7285, 'ISSUE_SAYAD_CHEQUE', 88, toApprove(), {amount: 350_000_000}),
    request(
      7280,
      'ACH_NORMAL_TRANSFER',
      170,
      decided('APPROVE'),
      done('SUCCESSFUL', {reference: '140309110024518'}),
    ),
    request(
      7279,
      'RTGS_TRANSFER',
      190,
      decided('APPROVE'),
      done('UNSUCCESSFUL', {
        failure: {
          reason: 'policy_violated_error',
          details: {CorePolicyType: 'TX_AMOUNT_MAX_POLICY', transactionAmountMax: '1000000000'},
        },
      }),
    ),
    request(7270, 'NORMAL_TRANSFER', 400, toApprove(), done('EXPIRED', {changed: now - 160 * HOUR})),
  ];
};
