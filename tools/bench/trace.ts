import type {Page} from '@playwright/test';

/** As the browser records it, in microseconds. `tdur` leaves out the time in which the machine did something else. */
interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  tdur?: number;
  args: {data?: {requestId?: string}};
}

/** In milliseconds, like everything below. */
interface Span {
  start: number;
  end: number;
}

/** A piece of work that the page's main thread did without a break. */
interface Task extends Span {
  work: number;
}

const CATEGORIES = ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'blink.user_timing'];

const lengthWithin = ({start, end}: Span, from: number, to: number): number =>
  Math.max(0, Math.min(end, to) - Math.max(start, from));

/** Joins spans that overlap, and sorts them. */
const merge = (spans: readonly Span[]): Span[] => {
  const merged: Span[] = [];
  for (const {start, end} of [...spans].sort((a, b) => a.start - b.start)) {
    const last = merged.at(-1);
    if (last && start <= last.end) last.end = Math.max(last.end, end);
    else merged.push({start, end});
  }
  return merged;
};

/** What the browser has recorded of a page, between the marks that the page has set. */
export class Trace {
  private readonly tasks: readonly Task[];
  private readonly requests: readonly Span[];
  private readonly marks: ReadonlyMap<string, number>;

  private constructor(events: readonly TraceEvent[], lastMark: string) {
    const page = events.find(({name}) => name === lastMark);
    if (!page) throw new Error(`The page never came to "${lastMark}".`);
    // Leave out the events of an earlier page in this window.
    const own = events.filter(({pid, tid}) => pid === page.pid && tid === page.tid);
    this.marks = new Map(own.map(({name, ts}) => [name, ts / 1000]));
    this.tasks = own
      .filter(({name}) => name === 'RunTask')
      .map(({ts, dur = 0, tdur = 0}) => ({start: ts / 1000, end: (ts + dur) / 1000, work: tdur / 1000}))
      .sort((a, b) => a.start - b.start);
    const ends = new Map(
      events
        .filter(({name}) => name === 'ResourceFinish')
        .map(({args, ts}) => [args.data?.requestId, ts / 1000]),
    );
    this.requests = merge(
      events
        .filter(({name}) => name === 'ResourceSendRequest')
        .map(({args, ts}) => ({start: ts / 1000, end: ends.get(args.data?.requestId) ?? ts / 1000})),
    );
  }

  /** `action` has to end when the page sets the mark `lastMark`. */
  static async record(page: Page, lastMark: string, action: () => Promise<void>): Promise<Trace> {
    const browser = page.context().browser()!;
    await browser.startTracing(page, {categories: CATEGORIES});
    await action();
    const {traceEvents} = JSON.parse((await browser.stopTracing()).toString()) as {traceEvents: TraceEvent[]};
    return new Trace(traceEvents, lastMark);
  }

  /** How long the page's main thread has worked between two marks, or since the beginning. */
  work(from: string | undefined, to: string): number {
    return this.tasksBetween(from, to).reduce((total, {work}) => total + work, 0);
  }

  /** The longest time in which a finger had no answer. */
  longestBlock(from: string, to: string): number {
    return Math.max(0, ...this.tasksBetween(from, to).map(({work}) => work));
  }

  /**
   * How long it took, without the time in which the page only waited for the bank, or for a machine that was busy with
   * something else.
   */
  time(from: string, to: string): number {
    const [start, end] = [this.timeOf(from), this.timeOf(to)];
    const busy = merge(this.tasksBetween(from, to));
    const waited = merge([...busy, ...this.requests]).reduce(
      (total, span) => total - lengthWithin(span, start, end),
      end - start,
    );
    return waited + this.work(from, to);
  }

  private timeOf(mark: string): number {
    const time = this.marks.get(mark);
    if (time === undefined) throw new Error(`The page never came to "${mark}".`);
    return time;
  }

  /** Of a task that a mark cuts through, only the part between the marks counts. */
  private tasksBetween(from: string | undefined, to: string): Task[] {
    const start = from === undefined ? -Infinity : this.timeOf(from);
    const end = this.timeOf(to);
    return this.tasks.flatMap(task => {
      const length = lengthWithin(task, start, end);
      const share = length / (task.end - task.start || 1);
      return length > 0
        ? {start: Math.max(task.start, start), end: Math.min(task.end, end), work: share * task.work}
        : [];
    });
  }
}
