import {words} from '../../words';
import {BACK, CANCEL, choice, document, fact, field, table} from '../fields';
import type {Process} from '../Process';
import {refuse} from '../refuse';
import {answerTo, type Run} from '../Run';

const MOST = 3_500_000_000;
const CERTIFICATE = words('شماره سند ازدواج', 'Number of the marriage certificate');

const loanOf = (run: Run) => {
  const amount = Number(answerTo(run, 'amount')).toLocaleString('en-US');
  return words(`برای تسهیلات ${amount} ریالی`, `For a loan of ${amount} Rial`);
};

const relations = {
  PARENT: words('پدر یا مادر', 'Parent'),
  SIBLING: words('خواهر یا برادر', 'Sibling'),
  COLLEAGUE: words('همکار', 'Colleague'),
};

const purposes = {
  HOME: words('رهن خانه', 'Deposit for a home'),
  FURNITURE: words('خرید جهیزیه', 'Furniture'),
  WEDDING: words('مراسم ازدواج', 'The wedding'),
};

/** A loan that is asked for with papers, a picture and people who stand for it. */
export const marriageLoan: Process = {
  id: 'marriageLoan',
  title: words('درخواست تسهیلات ازدواج', 'Application for a marriage loan'),
  access: 'private',
  steps: [
    {
      title: words('اطلاعات درخواست', 'Your application'),
      type: 'INPUT',
      groups: () => [
        {
          fields: [
            field('STRING', 'spouse', words('کد ملی همسر', "Your spouse's national code"), {
              required: true,
              validationPattern: '^\\d{10}$',
            }),
            field('DATE', 'date', words('تاریخ عقد', 'Date of the marriage'), {required: true}),
            field('BARCODE', 'certificate', CERTIFICATE),
            field('IMAGE', 'picture', words('تصویر سند ازدواج', 'Picture of the certificate')),
          ],
        },
        {
          name: words('تسهیلات', 'The loan'),
          fields: [
            field('AMOUNT', 'amount', words('مبلغ درخواستی', 'Amount'), {
              required: true,
              definitionValues: {CURRENCY: ['IRR']},
            }),
            field('NUMBER', 'months', words('تعداد ماه‌های بازپرداخت', 'Months to pay it back'), {
              required: true,
              maxLength: 3,
            }),
            choice('ENUM_MULTI_SELECT', 'purposes', words('برای', 'What it is for'), purposes),
            field('BOOLEAN', 'insured', words('بیمه عمر وام‌گیرنده', 'With a life insurance'), {
              values: 'true',
            }),
            field('DESCRIPTION', 'note', words('توضیحات', 'Remarks'), {maxLength: 300}),
          ],
        },
        {
          name: words('ضامن‌ها', 'Guarantors'),
          fields: [
            table(
              'guarantors',
              words('ضامن‌ها', 'Guarantors'),
              [
                field('STRING', 'name', words('نام و نام خانوادگی', 'Full name'), {required: true}),
                choice('ENUM_SINGLE_SELECT', 'relation', words('نسبت', 'Relation'), relations, {
                  required: true,
                }),
                field('AMOUNT', 'income', words('درآمد ماهانه', 'Monthly income'), {
                  definitionValues: {CURRENCY: ['IRR']},
                }),
              ],
              {rowAddable: true, rowRemovable: true, minRowCount: 1, maxRowCount: 3},
            ),
          ],
        },
      ],
      take: (run, call) => {
        if (Number(answerTo(run, 'amount')) > MOST)
          refuse(
            words(
              'سقف این تسهیلات ۳٬۵۰۰٬۰۰۰٬۰۰۰ ریال است.',
              'The most that is lent so is 3,500,000,000 rials.',
            ),
            call,
          );
      },
    },
    {
      title: words('بارگذاری فیش حقوقی', 'Upload a payslip'),
      type: 'INPUT',
      groups: run => [
        {
          fields: [
            fact('loan', words('درخواست', 'Application'), loanOf(run), 'DESCRIPTION'),
            field('FILE', 'payslip', words('فیش حقوقی', 'Payslip'), {required: true}),
            field('PASSWORD', 'fileCode', words('رمز فایل، اگر دارد', 'Its password, if it has one')),
            BACK,
            CANCEL,
          ],
        },
      ],
    },
    {
      title: words('شرایط تسهیلات', 'Terms of the loan'),
      type: 'AGREEMENT',
      groups: () => [
        {
          fields: [
            fact(
              'terms',
              words('شرایط', 'Terms'),
              words(
                'نرخ کارمزد سالانه ۴ درصد است و اولین قسط یک ماه پس از پرداخت سررسید می‌شود.',
                'The yearly fee is 4 percent. The first instalment is due a month after the loan is paid out.',
              ),
            ),
            field('BOOLEAN', 'accepted', words('شرایط را می‌پذیرم', 'I accept the terms')),
            BACK,
            CANCEL,
          ],
        },
      ],
      take: (run, call) => {
        if (answerTo(run, 'accepted') !== 'true')
          refuse(words('پذیرش شرایط لازم است.', 'Please accept the terms first.'), call);
      },
    },
    {
      title: words('درخواست شما ثبت شد', 'We have your application'),
      type: 'RECEIPT',
      groups: run => [
        {
          fields: [
            document(
              'proof',
              words('رسید درخواست', 'Proof of your application'),
              'marriage-loan',
              'txt',
              `Application for a marriage loan ${run.id}\n`,
            ),
          ],
        },
      ],
    },
  ],
};
