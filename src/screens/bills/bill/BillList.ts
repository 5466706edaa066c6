import {readDemands} from '../../../domain/payment/demands';
import {hasSessionAgain} from '../../../server/afterPassword';
import {requireAnswer} from '../../../server/errors';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {Services} from '../../../server/Services';
import type {PreviewConstraints} from '../../../server/services/secondFactors';
import {SessionManager} from '../../../server/SessionManager';
import {Observable} from '../../../store/Observable';
import {sumOf} from '../../../util/amounts';
import {vibrate} from '../../../util/VibrationUtil';
import {readInquiry, type KnownBill} from './readBills';

/** The two numbers printed on a bill; zeros before them don't count. */
export interface BillNumbers {
  billId: number;
  payId: number;
}

/** One bill of the list; what the bank says of it is there once it has answered. */
export interface BillEntry extends BillNumbers, Partial<KnownBill> {
  /** The bank is being asked about it. */
  loading?: boolean;
  /** It is on its way out of the list. */
  isLeaving?: boolean;
  /** Why the bank hasn't answered, or has refused. */
  errorMessage?: string;
  /** How often it was entered again. */
  repeats?: number;
}

export type PayableBill = BillNumbers & KnownBill & {amount: number};

const isSame =
  ({billId, payId}: BillNumbers) =>
  (other: BillNumbers): boolean =>
    other.billId === billId && other.payId === payId;

export const isBusy = ({loading, isLeaving}: BillEntry): boolean => Boolean(loading || isLeaving);

export const hasFailed = (bill: BillEntry): boolean => !isBusy(bill) && bill.errorMessage !== undefined;

export const isPayable = (bill: BillEntry): bill is PayableBill =>
  !isBusy(bill) && !hasFailed(bill) && bill.isPaid === false;

export const totalOf = (bills: readonly BillEntry[]): number =>
  sumOf(bills.filter(isPayable).map(({amount}) => amount));

/** The bills that the customer has gathered, newest first. */
export class BillList extends Observable<{bills: readonly BillEntry[]}> {
  /** What the bank demands beside a deposit, and to pay how much: it says so whenever the list changes. */
  private demands?: {total: number; constraints?: PreviewConstraints};

  constructor() {
    super({bills: []});
  }

  /** A typed bill is listed once the bank knows it. */
  readonly add = async (bill: BillNumbers): Promise<void> => {
    if (this.repeat(bill)) return;
    this.put({...bill, ...(await this.inquire(bill))});
  };

  /** A scanned bill is listed at once, and says itself what has become of it. */
  readonly scan = async (bill: BillNumbers): Promise<void> => {
    if (this.repeat(bill)) return;
    this.put(bill);
    await this.askAgain([bill]);
  };

  /** Other than when they were listed, they may be paid by now. */
  readonly askAgain = async (bills: readonly BillNumbers[]): Promise<void> => {
    for (const bill of bills) this.update(bill, {loading: true});
    const ask = async (bill: BillNumbers) => {
      try {
        this.update(bill, await this.inquire(bill));
      } catch (error) {
        await this.fail(bill, error);
      }
    };
    await Promise.all(bills.map(ask));
  };

  /** Asks anew only when what is known is about another amount, as after two bills that were asked for at once. */
  readonly demandsFor = async (total: number): Promise<PreviewConstraints> => {
    if (this.demands?.total !== total || !this.demands.constraints) await this.askDemands(total);
    return requireAnswer(this.demands?.constraints);
  };

  /** After login the bank hears of the smaller list first; if that fails, the bill stays and can't be paid. */
  readonly remove = async (bill: BillNumbers): Promise<void> => {
    const isLeaving = () => this.find(bill)?.isLeaving;
    if (isLeaving()) return;
    this.update(bill, {isLeaving: true});
    try {
      if (SessionManager.isLogin()) await this.askDemands(totalOf(this.state.bills));
      // It stays if it was entered again meanwhile.
      if (isLeaving()) this.change({bills: this.without(bill)});
    } catch (error) {
      if (!isLeaving()) return;
      this.update(bill, {isLeaving: false});
      await this.fail(bill, error);
    }
  };

  private async inquire(bill: BillNumbers): Promise<Partial<BillEntry>> {
    vibrate(100);
    const others = SessionManager.isLogin() ? totalOf(this.state.bills) : 0;
    const {data} = await Services.billPreview({...bill, totalAmount: Math.trunc(others)});
    const known = requireAnswer(readInquiry(data));
    this.demands = {total: sumOf([others, known.amount ?? 0]), constraints: readDemands(data)};
    return {...known, loading: false, errorMessage: undefined};
  }

  private async askDemands(total: number): Promise<void> {
    const {data} = await Services.getBillConstraints(total);
    this.demands = {total, constraints: readDemands(data)};
  }

  /** Whether it is listed already; then it comes to the top, where its card shakes. One that has failed may be asked for again. */
  private repeat(bill: BillNumbers): boolean {
    const listed = this.find(bill);
    if (!listed || hasFailed({...listed, isLeaving: false})) return false;
    const others = this.without(bill);
    const repeated = {...listed, isLeaving: false, repeats: (listed.repeats ?? 0) + 1};
    if (others.length > 0 || listed.isLeaving) this.change({bills: [repeated, ...others]});
    return true;
  }

  private async fail(bill: BillNumbers, error: unknown): Promise<void> {
    const errorMessage = ExceptionMessageResolver.getMessage(error);
    this.update(bill, {loading: false, errorMessage});
    if (await hasSessionAgain(error)) await this.askAgain([bill]);
  }

  private find(bill: BillNumbers): BillEntry | undefined {
    return this.state.bills.find(isSame(bill));
  }

  private without(bill: BillNumbers): BillEntry[] {
    return this.state.bills.filter(other => !isSame(bill)(other));
  }

  /** On top, or in its place: it may have been listed meanwhile. */
  private put(bill: BillEntry): void {
    if (this.find(bill)) this.update(bill, {...bill, isLeaving: false});
    else this.change({bills: [bill, ...this.state.bills]});
  }

  private update(bill: BillNumbers, news: Partial<BillEntry>): void {
    this.change({bills: this.state.bills.map(other => (isSame(bill)(other) ? {...other, ...news} : other))});
  }
}
