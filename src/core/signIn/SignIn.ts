import {disableFingerPrint} from '../../domain/biometrics/credentials';
import {PkcsUtils} from '../../domain/signing/PkcsUtils';
import {heedRefusal} from '../../domain/signing/refusals';
import {rememberSigner} from '../../domain/signing/signer';
import {SigningFailure} from '../../domain/signing/SigningFailure';
import {i18n} from '../../i18n/i18n';
import {beginProof} from '../../platform/presence';
import type {LoginParams} from '../../server/LoginParams';
import {errorRecordOf, ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {ERRORS} from '../../store/constants/app';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import type {ShowNotice} from '../../store/CurrentScreen';
import {Observable} from '../../store/Observable';
import {outcomeOf} from '../tellOutcome';
import {getDemandedUpdate} from '../update/updateAnswers';
import {NEW_CERTIFICATE, noSession, signIn, type AcceptedLogin, type LoginRequest} from './session';

export interface SignInState {
  step: 'userPass' | 'ticket' | 'activateBiometric';
  /** A request is under way: nothing else may be started. */
  busy: boolean;
  /** Grows each time the login starts over. As the React key of the fields, it empties them. */
  attempt: number;
}

/** Tells the customer why they can't log in. */
export interface Teller {
  showError: ShowNotice;
  /** Called after the credentials stored for the fingerprint were refused and removed. */
  onBiometricDisabled?: (reason: string) => void;
}

export const loginMessageOf = (error: unknown): string => outcomeOf(error, 'exceptions.login').message;

/** What the customer has to prove after the password. If the bank demands both, only the ticket is asked for. */
export const secondStepOf = ({constraints = []}: LoginParams): 'ticket' | 'digitalSignature' | undefined =>
  constraints.includes('ticket') ? 'ticket' : constraints[0];

/** Thrown in a login that the customer has cancelled, to stop what is still running. Never shown. */
class Cancelled extends Error {}

/**
 * How a customer proves who they are: by a password, then by an SMS ticket or a signature if the bank demands one.
 * Subclasses decide what follows: a new login, or the renewal of an expired session.
 */
export abstract class SignIn extends Observable<SignInState> {
  /** The owner of the phone has just been recognised, and need not prove it again for a signature. */
  protected isBiometric = false;

  /**
   * The attempt in which a ticket was sent but no answer came. The bank may have accepted that ticket, and then
   * refuses every other one.
   */
  private unansweredIn?: number;

  /** Call once the customer is identified: whoever holds the phone is its owner. */
  private completeProof = beginProof('login');

  constructor(protected readonly teller: Teller) {
    super({step: 'userPass', busy: false, attempt: 0});
  }

  /** Applies the bank's answer to the first step. Returns false if the customer decides against this login. */
  protected abstract accept(login: AcceptedLogin, request: LoginRequest): Promise<boolean>;
  /** Called after the last step. */
  protected abstract onIdentified(): Promise<void>;
  /** Undoes `accept`. Runs whenever the login is cancelled or fails half-way. */
  protected abstract takeBack(): void;

  /** Returns true if the ticket was wrong and another one must be typed. */
  readonly submitTicket = async (ticket: string): Promise<boolean> => {
    let isWrong = false;
    await this.run(async () => {
      const [answer] = await this.whileWanted(Promise.allSettled([Services.twoFactorLogin({ticket})]));
      if (answer.status === 'fulfilled') return this.identify();
      isWrong = errorRecordOf(answer.reason).key === 'ticket_error';
      this.refuseTicket(answer.reason);
    });
    return isWrong;
  };

  /** Goes back to the first step. Answers that still come from the bank are ignored. */
  readonly cancel = (): void => {
    this.takeBack();
    this.startOver();
  };

  protected async submit(request: LoginRequest): Promise<void> {
    const [answer] = await this.whileWanted(Promise.allSettled([signIn(request)]));
    if (answer.status === 'rejected') return this.refuse(answer.reason);
    const login = answer.value;
    if (await this.whileWanted(this.accept(login, request))) await this.passSecondFactor(login.params);
    else this.cancel();
  }

  /** Handles a refusal of the first step. The typed values stay for another try. */
  private async refuse(error: unknown): Promise<void> {
    if (!this.isBiometric || errorRecordOf(error).key !== ERRORS.INVALID_CREDENTIAL_ERROR)
      return this.tell(error);
    // The next fingers would send them again, until the bank blocks the customer.
    await disableFingerPrint().catch(() => undefined);
    this.teller.onBiometricDisabled?.(loginMessageOf(error));
  }

  /** The first step again, with empty fields. */
  protected startOver(): void {
    this.change({step: 'userPass', busy: false, attempt: this.state.attempt + 1});
  }

  /** Runs one step. If it throws, the login starts over. */
  protected async run(action: () => Promise<void>): Promise<void> {
    if (this.state.busy) return;
    this.change({busy: true});
    this.completeProof = beginProof('login');
    try {
      await this.whileWanted(action());
      this.change({busy: false});
    } catch (error) {
      if (error instanceof Cancelled) return;
      this.cancel();
      this.tell(error);
    }
  }

  /**
   * Wrap every request of a login in this: after `cancel` it throws, so that the code behind the request doesn't run.
   */
  protected async whileWanted<Answer>(request: Promise<Answer>): Promise<Answer> {
    const {attempt} = this.state;
    await request.catch(() => undefined);
    if (attempt !== this.state.attempt) throw new Cancelled();
    return request;
  }

  protected tell(error: unknown): void {
    // The prompt for the update already says so.
    if (getDemandedUpdate(error)?.forceUpdate) return;
    const words = [i18n('general.error'), loginMessageOf(error)] as const;
    // Stays until the customer has found the way to a new certificate.
    if (error instanceof SigningFailure && error.needsCertificate)
      this.teller.showError(...words, {autoHide: false, about: NEW_CERTIFICATE});
    else this.teller.showError(...words);
  }

  /** Shows why a ticket was refused. If the bank can't accept any other ticket, the login starts over. */
  private refuseTicket(error: unknown): void {
    const {attempt} = this.state;
    const isUnanswered = error instanceof ServiceError && error.isUnanswered;
    const isOver =
      errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR ||
      (!isUnanswered && this.unansweredIn === attempt);
    if (isUnanswered) this.unansweredIn = attempt;
    if (isOver) this.cancel();
    this.tell(isOver ? noSession() : error);
  }

  private identify(): Promise<void> {
    this.completeProof();
    return this.onIdentified();
  }

  private async passSecondFactor(params: LoginParams): Promise<void> {
    const next = secondStepOf(params);
    if (next === 'ticket') {
      this.change({step: 'ticket'});
      return;
    }
    if (next === 'digitalSignature') await this.sign(params);
    await this.identify();
  }

  private async sign(params: LoginParams): Promise<void> {
    await this.whileWanted(rememberSigner(params).catch(() => undefined));
    const digitalSignature = await this.whileWanted(
      PkcsUtils.doActionWithDigitalSignature({
        requestBody: {serviceName: 'LOGIN'},
        useDeviceCredential: !this.isBiometric,
      }),
    );
    await this.whileWanted(heedRefusal(Services.twoFactorLogin({digitalSignature})));
  }
}
