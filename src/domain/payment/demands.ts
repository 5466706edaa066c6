import {i18n} from '../../i18n/i18n';
import type {Constraint, ConstraintsValues, PreviewConstraints} from '../../server/services/secondFactors';
import {code, listOf, record, text} from '../../util/readers';

/** What the customer answers; a signature is made without typing anything. */
const DEMANDS = ['secondPassword', 'ticket', 'otpCounter', 'otpChallenge'] as const;
export type Demand = (typeof DEMANDS)[number];
/** The two ways in which a device makes one-time passwords: one of them is enough. */
export type OtpOption = Extract<Demand, 'otpCounter' | 'otpChallenge'>;

export interface DemandAnswers extends Record<Demand, string> {
  otpOption?: OtpOption;
}

/**
 * What a preview brings for it. Without a list nothing is demanded; but one of another kind takes the preview with it, or
 * the customer would pay without what the bank wants.
 */
export const demandFields = {
  needed: {constraints: listOf(code<Constraint>())},
  optional: {otpChallengeValues: record<{first: string}>({first: text}, {})},
};
export type Demanding = PreviewConstraints & Required<Pick<PreviewConstraints, 'constraints'>>;
export const readDemands = record<Demanding>(demandFields.needed, demandFields.optional);

/** What the bank's preview demands. For money that stays with the customer it may demand less. */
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

/** Only what is demanded and answered. */
export const getConstraintsValues = (demands: readonly Demand[], answers: DemandAnswers): ConstraintsValues =>
  Object.fromEntries(
    demands
      .filter(demand => isOpen(demand, answers) && answers[demand])
      .map(demand => [demand, answers[demand]]),
  );

/** Asks for what is still missing. */
export const findMissingAnswers = (
  demands: readonly Demand[],
  answers: DemandAnswers,
): Partial<Record<Demand, string>> =>
  Object.fromEntries(
    demands
      .filter(demand => isOpen(demand, answers) && !answers[demand])
      .map(demand => [demand, i18n(`paymentScreen.validations.${demand}Required`)]),
  );
