import type {AppConfig, TransactionGroup} from '../../src/server/services/configuration';

const group = (name: string, color: string, ...keywords: string[]): Record<string, TransactionGroup> => ({
  [name]: {titleKey: `dashboard.transactionGroups.${name}`, color, keywords},
});

/** The app puts each movement into the first group of which a word occurs in its description. */
export const transactionGroups: AppConfig['transactionGroups'] = {
  income: {
    ...group('salary', '#2FAD5B', 'حقوق', 'salary'),
    ...group('interest', '#1291C4', 'سود', 'interest'),
    ...group('other', '#9AA5B1'),
  },
  expense: {
    ...group('cheque', '#7945D0', 'چک', 'cheque'),
    ...group('bill', '#FFBB38', 'قبض', 'bill'),
    ...group('shopping', '#F5257F', 'پایانه', 'terminal'),
    ...group('pay', '#1291C4', 'اجاره', 'پس‌انداز', 'rent', 'savings'),
    ...group('other', '#9AA5B1'),
  },
};
