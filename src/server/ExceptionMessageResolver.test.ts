import {GlobalStore} from '../store/GlobalStore';
import {ExceptionMessageResolver} from './ExceptionMessageResolver';
import {ServiceError} from './ServiceError';

beforeEach(() =>
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {
      key: 'en_us_languageChangeList',
      value: {
        'exceptions.limit_error': 'limit',
        'exceptions.general_unknown': 'unknown',
        'exceptions.login.limit_error': 'limit at login',
        'exceptions.outcomeUnknown': 'nobody knows',
        'exceptions.signup.outcomeUnknown': 'try to log in',
        'exceptions.card_issuer_not_response': 'check the card',
        'transfer.exceptions.issuer_error.closed': 'closed issuer',
      },
    },
  ]),
);

const failure = (key: string, reason?: string) =>
  new ServiceError({data: {error: {key, reason, message: "the server's own words"}}});
const unknownOutcome = Object.assign(failure('limit_error'), {isOutcomeUnknown: true});
const undecided = Object.assign(failure('card_issuer_not_response'), {isOutcomeUnknown: true});

type Prefix = Parameters<typeof ExceptionMessageResolver.getMessage>[1];

test.each<[string, unknown, Prefix, string]>([
  ['no section', failure('limit_error'), undefined, 'limit'],
  ['the section itself', failure('limit_error'), 'exceptions', 'limit'],
  ['a section with the key', failure('limit_error'), 'exceptions.login', 'limit at login'],
  ['a section that ends with a point', failure('limit_error'), 'exceptions.login.', 'limit at login'],
  ['a section without the key', failure('limit_error'), 'transfer.exceptions', 'limit'],
  ['an unknown key', failure('brand_new_error'), undefined, 'unknown'],
  ['a key that names a section', failure('login'), undefined, 'unknown'],
  [
    'a reason with a text of its own',
    failure('issuer_error', 'closed'),
    'transfer.exceptions',
    'closed issuer',
  ],
  ['a reason without one', failure('limit_error', 'closed'), 'exceptions.login', 'limit at login'],
  ['an unknown outcome', unknownOutcome, 'transfer.exceptions', 'nobody knows'],
  [
    'an unknown outcome in a section that says what to do',
    unknownOutcome,
    'exceptions.signup',
    'try to log in',
  ],
  ['an unknown outcome with a text of its own', undecided, undefined, 'check the card'],
  ['a fault of the app', new TypeError('x is undefined'), undefined, 'unknown'],
])('%s', (_name, error, prefix, expected) => {
  expect(ExceptionMessageResolver.getMessage(error, prefix)).toBe(expected);
});
