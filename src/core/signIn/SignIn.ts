import {PkcsUtils} from '../../domain/signing/PkcsUtils';
import {i18n} from '../../i18n/i18n';
import type {LoginParams} from '../../server/LoginParams';
import {errorRecordOf, ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import type {ShowNotice} from '../../store/CurrentScreen';
import {Observable} from '../../store/Observable';
import {outcomeOf} from '../carryOut';
import {noSession, signIn, type AcceptedLogin, type LoginRequest} from './session';

export interface SignInState {
  step: 'userPass' | 'ticket' | 'activateBiometric';
  /** A request is under way: nothing else may be started. */
  busy: boolean;
  /** Counts the new beginnings: with each, what was typed is forgotten. */
  attempt: number;
}

export const loginMessageOf = (error: unknown): string => outcomeOf(error, 'exceptions.login').message;

/**
 * How a customer proves who they are: by a password, then by an SMS ticket or a signature when the bank demands one.
 * What the proof is for, a new login or an expired one, says the class built on this.
 */
export abstract class SignIn extends Observable<SignInState> {
  /** The owner of the phone has just been recognised, and need not prove it again for a signature. */
  protected isBiometric = false;

  /** The beginning in which no answer came to a ticket. The bank may have taken it, and takes no other then. */
  private unansweredIn?: number;

  constructor(private readonly showError: ShowNotice) {
    super({step: 'userPass', busy: false, attempt: 0});
  }

  /** The bank's first answer comes into force, unless the customer decides otherwise: then it answers false. */
  protected abstract accept(login: AcceptedLogin, request: LoginRequest): Promise<boolean>;
  /** The proof is complete. */
  protected abstract onIdentified(): Promise<void>;

  /** Answers whether the ticket was wrong, so that another one has to be typed. */
  readonly submitTicket = async (ticket: string): Promise<boolean> => {
    let isWrong = false;
    await this.run(async () => {
      try {
        await this.whileWanted(Services.twoFactorLogin({ticket}));
      } catch (error) {
        isWrong = errorRecordOf(error).key === 'ticket_error';
        this.refuseTicket(error);
        return;
      }
      await this.onIdentified();
    });
    return isWrong;
  };

  /** The form has gone: what the bank still answers lets nobody in. */
  readonly leave = (): void => {
    this.giveUp();
    this.change({busy: false});
  };

  /** The bank takes too long: the customer may try again. Answers whether they were waiting at all. */
  readonly stopWaiting = (): boolean => {
    const {busy} = this.state;
    if (busy) this.leave();
    return busy;
  };

  protected async submit(request: LoginRequest): Promise<void> {
    let login: AcceptedLogin;
    try {
      login = await this.whileWanted(signIn(request));
    } catch (error) {
      await this.refuse(error);
      return;
    }
    if (await this.whileWanted(this.accept(login, request))) await this.passSecondFactor(login.params);
    else this.giveUp();
  }

  /** What was typed stays for another try. */
  protected refuse(error: unknown): void | Promise<void> {
    this.tell(error);
  }

  /** Back to the first step. */
  protected giveUp(): void {
    this.change({step: 'userPass', attempt: this.state.attempt + 1});
  }

  /** A login that fails half-way begins anew. */
  protected async run(action: () => Promise<void>): Promise<void> {
    if (this.state.busy) return;
    this.change({busy: true});
    try {
      await action();
    } catch (error) {
      this.giveUp();
      this.tell(error);
    } finally {
      this.change({busy: false});
    }
  }

  /** The answer to whoever still waits for it; once they have given up, it is void, and the promise never settles. */
  protected async whileWanted<Answer>(request: Promise<Answer>): Promise<Answer> {
    const {attempt} = this.state;
    await request.catch(() => undefined);
    return attempt === this.state.attempt ? request : new Promise(() => undefined);
  }

  protected tell(error: unknown): void {
    this.showError(i18n('general.error'), loginMessageOf(error));
  }

  /** The ticket can be tried again, unless that leads nowhere. */
  private refuseTicket(error: unknown): void {
    const {attempt} = this.state;
    const isUnanswered = error instanceof ServiceError && error.isUnanswered;
    const isOver =
      errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR ||
      (!isUnanswered && this.unansweredIn === attempt);
    if (isUnanswered) this.unansweredIn = attempt;
    if (isOver) this.giveUp();
    this.tell(isOver ? noSession() : error);
  }

  /** Of several demands the ticket alone is answered. */
  private async passSecondFactor({constraints = []}: LoginParams): Promise<void> {
    if (constraints.includes('ticket')) {
      this.change({step: 'ticket'});
      return;
    }
    if (constraints.includes('digitalSignature')) {
      const digitalSignature = await this.whileWanted(
        PkcsUtils.doActionWithDigitalSignature({
          requestBody: {serviceName: 'LOGIN'},
          useDeviceCredential: !this.isBiometric,
        }),
      );
      await this.whileWanted(Services.twoFactorLogin({digitalSignature}));
    }
    await this.onIdentified();
  }
}
