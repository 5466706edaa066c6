/*
 * Turns an error key and its optional parameters into the text that explains a failed request. The
 * two policy keys are answered from a table of reasons and limits. Any other key is looked up
 * under 'exceptions', with the text under 'transfer.exceptions' and then the general unknown error
 * to fall back on. That message may then be completed with the kind of person or the deposit
 * number it concerns.
 */
import {i18n, textOfCode} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import type {KartablDetail} from '../../server/services/kartabl';
import {Constants} from '../../theme/Constants';
import {replacePlaceholders} from '../../util/placeholders';

type Parameters = NonNullable<KartablDetail['errorDetails']>;

/** The parameter that a reason is about. */
const SUBJECTS: Readonly<Record<string, string>> = {
  invalid_deposit_error: 'depositNumber',
  illegal_deposit_state_error: 'depositNumber',
  illegal_source_state_error: 'sourceDeposit',
  illegal_source_bank_error: 'sourceDeposit',
  invalid_interest_deposit_error: 'interestDepositNumber',
};

/**
 * Messages with a placeholder that is filled with the text for parameters.chequeUser.
 */
const NAMING_SOMEBODY = [
  'invalid_cheque_user_shahab_code_error',
  'invalid_cheque_user_identification_code_error',
];

const POLICY = 'transfer.exceptions.policy_violated_error';
/**
 * Ties the table to real text keys below POLICY, so a misspelt one fails to compile.
 */
type PolicyText = TextKey & `${typeof POLICY}.${string}`;

/** Why the bank's rules forbid it, and the limit that it names. */
const POLICIES: Readonly<Record<string, [reason: PolicyText, label?: PolicyText, limit?: string]>> = {
  ORDER_AMOUNT_MIN_POLICY: [`${POLICY}.minAmountPolicy`, `${POLICY}.minimumAllowedAmount`, 'orderAmountMin'],
  TX_AMOUNT_MIN_POLICY: [
    `${POLICY}.minAmountPolicy`,
    `${POLICY}.minimumAllowedAmount`,
    'transactionAmountMin',
  ],
  ORDER_AMOUNT_MAX_POLICY: [`${POLICY}.maxAmountPolicy`, `${POLICY}.maximumAllowedAmount`, 'orderAmountMax'],
  TX_AMOUNT_MAX_POLICY: [
    `${POLICY}.maxAmountPolicy`,
    `${POLICY}.maximumAllowedAmount`,
    'transactionAmountMax',
  ],
  RELATIVE_INTERVAL_IN_DAY_FROM_NOW_FOR_FUTURE_TX_POLICY: [
    `${POLICY}.relativeIntervalInDayFromNowForFutureTransactionPolicy`,
  ],
  MAX_CUSTOMER_ACCEPTANCE_INTERVAL_DAY_POLICY: [`${POLICY}.maxCustomerAcceptanceIntervalDayPolicy`],
};

const describePolicy = (parameters: Parameters): string => {
  // A type that the table lacks, or none at all, gets the default message without a limit. With
  // TX_AMOUNT_MIN_POLICY and transactionAmountMin "1000", the text ends in "Minimum Allowed
  // Amount: 1000".
  const [reason, label, limit = ''] = POLICIES[String(parameters.CorePolicyType)] ?? [
    `${POLICY}.defaultPolicyErrorMessage` as const,
  ];
  // If the limit's own parameter is missing, the label still appears, with nothing after it.
  return label ? `${i18n(reason)}. \n${i18n(label)}${parameters[limit] ?? ''}` : i18n(reason);
};

/** Why a request failed that had everybody's consent. */
export const describeFailure = (key = '', details?: KartablDetail['errorDetails'] | null): string => {
  const parameters = details ?? {};
  if (key === 'policy_violated_error' || key === 'rtgs_policy_violated_error')
    return describePolicy(parameters);
  const general = textOfCode('transfer.exceptions', key, i18n('exceptions.general_unknown'));
  const message = textOfCode('exceptions', key, general);
  // Without a known chequeUser the placeholder becomes empty, and the double space this can leave
  // is drawn together into one.
  if (NAMING_SOMEBODY.includes(key))
    return replacePlaceholders(
      message,
      textOfCode('exceptions.payCheque.ChequeUser', parameters.chequeUser, ''),
    ).replace(/ {2,}/, ' ');
  const subject = SUBJECTS[key];
  const number = subject && parameters[subject];
  // LTR_CHAR keeps a number such as 12-3 from being reordered inside right-to-left text.
  return number
    ? `${message}\n${i18n('accountInfoScreen.depositNumber')}: ${Constants.LTR_CHAR}${number}`
    : message;
};
