/*
 * Draws a row for each report that has a readItem, from answers with missing or unknown values,
 * and checks that gaps show as a dash.
 */
import {render} from '@testing-library/react';
import {loadTexts} from '../../i18n/i18n';
import {GlobalStore} from '../../store/GlobalStore';
import type {Report} from './Report';
import {reports} from './reports';

beforeAll(() => loadTexts('en_us'));
beforeEach(() => GlobalStore.set({key: 'currentLocale', value: 'en_us'}));

/**
 * The cast-free filter leaves out entries with a screen of their own, which have no row to draw.
 */
const lists = reports.filter((entry): entry is Report => 'readItem' in entry);

test.each(lists.map(report => [report.title, report] as const))(
  '%s: an entry is listed whatever the bank leaves out of it, or words in a new way',
  (_, report) => {
    for (const sent of [{}, {status: 'NEW', state: 'NEW', currency: 'XYZ', amount: {}, paymentClient: 7}]) {
      const {container} = render(
        report.renderItem(report.readItem(sent)!, {navigateTo: jest.fn(), getReport: jest.fn()}),
      );
      expect(container.textContent).toContain('-');
      // The bracket catches an object put into a text as "[object Object]".
      expect(container.textContent).not.toMatch(/undefined|NaN|\[/);
    }
  },
);
