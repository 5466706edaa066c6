import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {Observable} from '../store/Observable';
import {appError} from './errors';
import {WRONG_PROOF} from './refusedProofs';
import {errorRecordOf, ServiceError} from './ServiceError';

/**
 * What became of a one-time password that was sent. The bank takes each one once: "used" is also one in a request that it
 * refused for another reason. "unheard": no answer has come. "wrong": the bank refused the proof; the code may be good and
 * something beside it wrong, such as the CVV2.
 */
type Outcome = 'used' | 'unheard' | 'wrong';

interface MadeCode {
  code: string;
  /** When it is forgotten, in milliseconds since 1970. */
  until: number;
  outcome?: Outcome;
}

/**
 * The latest codes that this phone has made. They stay after a logout: whoever logs in again within the minute would be
 * offered the same code. They are never stored.
 */
export const sentCodes = new Observable<{
  made: readonly MadeCode[];
  /** The bank has refused the latest one: another phone may make the customer's codes now. */
  areRefused: boolean;
}>({made: [], areRefused: false});

/** The bank takes a code for a while after its time, because requests take theirs. */
const GRACE = 60_000;

const find = (code: string): MadeCode | undefined => sentCodes.state.made.find(other => other.code === code);

export const outcomeOfCode = (code: string): Outcome | undefined => find(code)?.outcome;

/** Call with each code that the customer gets to see, or that the app sends by itself. */
export const rememberCode = (code: string, timeLeft: number, outcome?: Outcome): void => {
  if (find(code)) return;
  const now = Date.now();
  const made = sentCodes.state.made.filter(({until}) => until > now);
  sentCodes.change({made: [...made, {code, until: now + timeLeft + GRACE, outcome}]});
};

const outcomeOf = (error: unknown): Outcome | undefined => {
  if (!(error instanceof ServiceError) || error.isUnanswered) return 'unheard';
  const {key} = errorRecordOf(error);
  // Nothing was sent, or nobody has read it.
  if (error.response.status === undefined || key === KEYS.SESSION_EXPIRE_ERROR) return undefined;
  return WRONG_PROOF.includes(key) ? 'wrong' : 'used';
};

const note = (codes: readonly string[], outcome: Outcome): void => {
  // The bank refuses a repetition because it has taken the first one, whose answer got lost.
  const wasTaken = outcome === 'wrong' && codes.some(code => outcomeOfCode(code) === 'unheard');
  const latest = wasTaken ? 'used' : outcome;
  sentCodes.change({
    made: sentCodes.state.made.map(each => (codes.includes(each.code) ? {...each, outcome: latest} : each)),
    areRefused: latest === 'wrong',
  });
};

/** Only these fields of a request prove something: an amount may have the same digits. */
const PROOF = /"(?:pin|password|secondPassword|ticket|otpCounter)":"(\d+)"/g;

/**
 * Sends a request, and remembers which codes were in it. One that is used isn't sent again: the bank would count it as a
 * wrong one, and block the card after a few.
 */
export const sendCodes = async <Answer>(
  body: string | undefined,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  const codes = Array.from(body?.matchAll(PROOF) ?? [], ([, code = '']) => code).filter(find);
  if (codes.length === 0) return send();
  if (codes.some(code => outcomeOfCode(code) === 'used')) throw appError('codeIsUsed');
  try {
    const answer = await send();
    note(codes, 'used');
    return answer;
  } catch (error) {
    const outcome = outcomeOf(error);
    if (outcome) note(codes, outcome);
    throw error;
  }
};
