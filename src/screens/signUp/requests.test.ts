import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {getAgreement} from './requests';

jest.mock('../../platform/http');

test.each([
  ['in pieces', {body: ['<p>One</p>', '<p>Two</p>']}, '<p>One</p><p>Two</p>'],
  ['none', refuse('wiki_not_found_error'), ''],
  ['nothing', {body: ''}, ''],
  ['null', {body: 'null'}, ''],
])('the terms that the bank sends: %s', async (_, answer, terms) => {
  fakeServer(() => answer);
  await expect(getAgreement()).resolves.toBe(terms);
});
