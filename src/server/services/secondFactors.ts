import type {TRANSFER} from '../../store/constants/transfer';
import type {OtpChallengeValues} from './tickets';

/** A second factor that the bank may demand. */
export type Constraint = (typeof TRANSFER.CONSTRAINTS)[keyof typeof TRANSFER.CONSTRAINTS];

/** What the bank demands before it carries out what was previewed. */
export interface PreviewConstraints extends Partial<OtpChallengeValues> {
  constraints?: Constraint[];
}

/** The customer's answers to those demands: only the ones that are not empty. */
export interface ConstraintsValues {
  secondPassword?: string;
  ticket?: string;
  otpChallenge?: string;
  otpCounter?: string;
  digitalSignature?: string;
}
