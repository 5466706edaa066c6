import {possibleMode, stepAfter, ticketTypeOf, type Applicant, type Step} from './steps';

const applicant = (isPasswordAvailable: boolean): Applicant => {
  const channelInfo = {isPasswordAvailable};
  const ticketType = ticketTypeOf(channelInfo);
  return {channelInfo, panNumber: '9097011049100367', userMobileNumber: '989127306418', ticketType};
};

const nameOf = (step?: Step) => step?.screenId.replace('kolva-mobileApp.', '') ?? 'back to the login page';

const FORMS = ['ValidateTicketForm', 'ValidateCardForm', 'SignUpAndPasswordForm'];

it.each([
  ['a newcomer signs up', false, '', 'signUp', 'SIGNUP', [...FORMS, 'SignUpSuccess']],
  ['whoever has a password', true, '', 'forgetPassword', 'RESET_STATIC_PASSWORD', [...FORMS, nameOf()]],
  ['terms', false, '<p>', 'signUp', 'SIGNUP', ['AcceptTermsAndConditions', ...FORMS, 'SignUpSuccess']],
])('%s', (_, isPasswordAvailable, agreement, mode, ticketType, screens) => {
  const customer = applicant(isPasswordAvailable);
  const way = [
    stepAfter.identity(customer, agreement),
    ...(agreement ? [stepAfter.agreement(customer)] : []),
    stepAfter.ticket(customer),
    stepAfter.card(customer, {minStrengthLength: 4}, {}),
    stepAfter.password(customer),
  ];
  expect(possibleMode(customer.channelInfo)).toBe(mode);
  expect(customer.ticketType).toBe(ticketType);
  expect(way.map(nameOf)).toEqual(screens);
});

test('no form is told more than it needs', () => {
  const given = {...applicant(false), agreement: '<p>'};
  expect(stepAfter.agreement(given).passProps).toEqual(applicant(false));
  expect(Object.keys(stepAfter.ticket(given).passProps ?? {})).toEqual(['channelInfo', 'panNumber']);
  expect(Object.keys(stepAfter.card(given, {minStrengthLength: 4}, {}).passProps ?? {})).toEqual([
    'channelInfo',
    'passwordStrength',
    'draft',
  ]);
});
