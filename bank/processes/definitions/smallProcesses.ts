import {words} from '../../words';
import {BACK, CANCEL, choice, fact, field} from '../fields';
import type {Process} from '../Process';
import {answerTo} from '../Run';

const subjects = {
  LOAN: words('تسهیلات', 'Loans'),
  CARD: words('کارت', 'Cards'),
  OTHER: words('موضوع دیگر', 'Something else'),
};
const nameTitle = words('نام و نام خانوادگی', 'Full name');
const phoneTitle = words('شماره تلفن همراه', 'Mobile number');
const subjectTitle = words('موضوع', 'Subject');

/** For people who have no login. */
export const callMe: Process = {
  id: 'callMe',
  title: words('با من تماس بگیرید', 'Call me back'),
  access: 'public',
  steps: [
    {
      title: words('با من تماس بگیرید', 'Call me back'),
      type: 'INPUT',
      groups: () => [
        {
          fields: [
            field('STRING', 'name', nameTitle, {required: true, minLength: 3, maxLength: 60}),
            field('NUMBER', 'phone', phoneTitle, {required: true, validationPattern: '^09\\d{9}$'}),
            choice('ENUM_SINGLE_SELECT', 'subject', subjectTitle, subjects, {required: true}),
          ],
        },
      ],
    },
    {
      title: words('بررسی و تأیید', 'Check and confirm'),
      type: 'CONFIRMATION',
      groups: run => [
        {
          fields: [
            fact('name', nameTitle, answerTo(run, 'name')),
            fact('phone', phoneTitle, answerTo(run, 'phone')),
            fact('subject', subjectTitle, subjects[answerTo(run, 'subject') as keyof typeof subjects]),
            BACK,
            CANCEL,
          ],
        },
      ],
    },
    {
      title: words('به‌زودی با شما تماس می‌گیریم', 'We will call you soon'),
      type: 'RECEIPT',
      groups: () => [],
    },
  ],
};

/** Its last step needs the customer at the counter. */
export const replaceCard: Process = {
  id: 'replaceCard',
  title: words('صدور کارت المثنی', 'Replacement of a card'),
  access: 'private',
  steps: [
    {
      title: words('تأیید نشانی پستی', 'Confirm your postal address'),
      type: 'INPUT',
      groups: () => [
        {
          fields: [
            field('CARD', 'card', words('کارت', 'Card'), {required: true}),
            field('DESCRIPTION', 'address', words('نشانی', 'Address'), {required: true, minLength: 10}),
            field('STRING', 'postalCode', words('کد پستی', 'Postal code'), {validationPattern: '^\\d{10}$'}),
          ],
        },
      ],
    },
    {
      title: words('تحویل کارت', 'Collect your card'),
      type: 'INPUT',
      elsewhere: [words('شعبه', 'The branch'), words('بانک تلفنی', 'Telephone banking')],
      groups: () => [],
    },
    {
      title: words('کارت تحویل شد', 'You have your card'),
      type: 'RECEIPT',
      groups: () => [],
    },
  ],
};

const QUESTIONS = 60;
const PER_GROUP = 10;

/** The longest form that the bank has. */
export const questionnaire: Process = {
  id: 'questionnaire',
  title: words('پرسشنامه سالانه', 'Yearly questionnaire'),
  access: 'private',
  steps: [
    {
      title: words('پرسشنامه سالانه', 'Yearly questionnaire'),
      type: 'INPUT',
      groups: () =>
        Array.from({length: QUESTIONS / PER_GROUP}, (_, group) => ({
          name: words(`بخش ${group + 1}`, `Section ${group + 1}`),
          fields: Array.from({length: PER_GROUP}, (_item, place) => {
            const number = group * PER_GROUP + place + 1;
            return field(
              place % 5 === 4 ? 'BOOLEAN' : 'STRING',
              `q${number}`,
              words(`پرسش ${number}`, `Question ${number}`),
            );
          }),
        })),
    },
    {
      title: words('از پاسخ‌های شما سپاسگزاریم', 'Thank you for your answers'),
      type: 'RECEIPT',
      groups: () => [],
    },
  ],
};
