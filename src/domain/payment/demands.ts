import {i18n} from '../../i18n/i18n';
import type {Constraint, ConstraintsValues, PreviewConstraints} from '../../server/services/secondFactors';
import {code, listOf, record, text} from '../../util/readers';

/** What the bank can ask the customer to type. A signature is no part of it: it is made without typing. */
const DEMANDS = ['secondPassword', 'ticket', 'otpCounter', 'otpChallenge'] as const;
export type Demand = (typeof DEMANDS)[number];
/** The two ways in which a device makes one-time passwords: one of them is enough. */
export type OtpOption = Extract<Demand, 'otpCounter' | 'otpChallenge'>;

export interface DemandAnswers extends Record<Demand, string> {
  otpOption?: OtpOption;
}

/**
 * The fields of a preview that say what the bank demands. If `constraints` is missing, nothing is demanded. If it
 * can't be read, the whole preview is invalid: the payment would lack what the bank demands.
 */
export const demandFields = {
  needed: {constraints: listOf(code<Constraint>())},
  optional: {otpChallengeValues: record<{first: string}>({first: text}, {})},
};
export type Demanding = PreviewConstraints & Required<Pick<PreviewConstraints, 'constraints'>>;
export const readDemands = record<Demanding>(demandFields.needed, demandFields.optional);

/** What the customer must answer. For a transfer to their own account the bank may demand less. */
export const demandsOf = (
  constraints: readonly Constraint[] | undefined,
  toOwnTransfer: boolean | undefined,
): Demand[] =>
  DEMANDS.filter(
    demand =>
      constraints?.includes(demand) ||
      (!toOwnTransfer && constraints?.some(constraint => constraint === `${demand}ToOthers`)),
  );

export const firstAnswers = (demands: readonly Demand[]): DemandAnswers => ({
  secondPassword: '',
  ticket: '',
  otpCounter: '',
  otpChallenge: '',
  otpOption: (['otpCounter', 'otpChallenge'] as const).find(option => demands.includes(option)),
});

const isOpen = (demand: Demand, {otpOption}: DemandAnswers): boolean =>
  (demand !== 'otpCounter' && demand !== 'otpChallenge') || demand === otpOption;

/** The answers to send: only those that the bank demands and that aren't empty. */
export const getConstraintsValues = (demands: readonly Demand[], answers: DemandAnswers): ConstraintsValues =>
  Object.fromEntries(
    demands
      .filter(demand => isOpen(demand, answers) && answers[demand])
      .map(demand => [demand, answers[demand]]),
  );

/** The error texts of the answers that are missing. */
export const findMissingAnswers = (
  demands: readonly Demand[],
  answers: DemandAnswers,
): Partial<Record<Demand, string>> =>
  Object.fromEntries(
    demands
      .filter(demand => isOpen(demand, answers) && !answers[demand])
      .map(demand => [demand, i18n(`paymentScreen.validations.${demand}Required`)]),
  );
