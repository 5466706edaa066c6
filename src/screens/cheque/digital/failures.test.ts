/*
 * Checks how `transferFailure` and `rejectionFailure` word the same refusal. The texts depend on
 * the loaded language and on the customer in the store, so both are set before anything is
 * compared.
 */
import {loadTexts} from '../../../i18n/i18n';
import {ServiceError} from '../../../server/ServiceError';
import {GlobalStore} from '../../../store/GlobalStore';
import {rejectionFailure, transferFailure} from './failures';

const refusal = (key: string) => new ServiceError({data: {error: {key}}});

// The first two rows differ only in `gender`. With 'LEGAL' both functions speak of the agents;
// with 'MALE' they part, as only the rejection is looked up under `exceptions.payCheque`.
test.each([
  [
    'LEGAL',
    'invalid_cheque_user_type_error',
    'At least one of the agents must be a natural person',
    'At least one of the agents must be a natural person',
  ],
  [
    'MALE',
    'invalid_cheque_user_type_error',
    'The user type of the cheque is invalid',
    'Cheque user type is invalid',
  ],
  [
    'MALE',
    'invalid_cheque_status_error',
    'This is not possible in the current status of the cheque',
    'This is not possible in the current status of the cheque',
  ],
  ['MALE', 'invalid_sayad_code_error', 'The Sayad ID is invalid', 'The Sayad ID is invalid'],
] as const)('%s customers read of %s', async (gender, key, transfer, rejection) => {
  await loadTexts('en_us');
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {username: 'sara', gender}},
  ]);
  expect(transferFailure(refusal(key))).toBe(transfer);
  expect(rejectionFailure(refusal(key))).toBe(rejection);
});
