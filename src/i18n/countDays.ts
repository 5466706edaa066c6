import {i18n} from './i18n';

export const countDays = (days: number): string =>
  `${days} ${i18n(days === 1 ? 'dashboard.oneDay' : 'dashboard.day')}`;
