import type {Page} from '@playwright/test';
import {median} from './median';
import {ON_PHONE, PACE_MARKS} from './pace';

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

const lengthOf = ({start, end}: Span): number => end - start;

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
  /** The pieces of work that only measure how quick the machine is. */
  private readonly paces: readonly Span[];

  private constructor(events: readonly TraceEvent[], lastMark: string) {
    const page = events.find(({name}) => name === lastMark);
    if (!page) throw new Error(`The page never came to "${lastMark}".`);
    // Leave out the events of an earlier page in this window.
    const own = events
      .filter(({pid, tid}) => pid === page.pid && tid === page.tid)
      .sort((one, other) => one.ts - other.ts);
    const named = (wanted: string) => own.filter(({name}) => name === wanted);
    const spanOf = ({ts, dur = 0}: TraceEvent): Span => ({start: ts / 1000, end: (ts + dur) / 1000});
    this.marks = new Map(own.map(({name, ts}) => [name, ts / 1000]));
    const [begun, ended] = PACE_MARKS.map(named);
    this.paces = ended!.map(({ts}, place) => ({start: begun![place]!.ts / 1000, end: ts / 1000}));

    this.tasks = named('RunTask').map(event => ({...spanOf(event), work: (event.tdur ?? 0) / 1000}));
    this.leaveOut(this.paces);
    // The page waits while another thread takes over its picture. With a map that lasts long: here the processor draws
    // it, on a phone the graphics chip.
    this.leaveOut(named('Commit').map(spanOf));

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

  /** How long the page's main thread has worked since the beginning. */
  workUntil(mark: string): number {
    return this.tasksBetween(-Infinity, this.timeOf(mark)).reduce((total, {work}) => total + work, 0);
  }

  /** The longest time in which a finger on a phone had no answer. */
  longestBlock(from: string, to: string): number {
    const [start, end] = [this.timeOf(from), this.timeOf(to)];
    return this.slowness(start, end) * Math.max(0, ...this.tasksBetween(start, end).map(({work}) => work));
  }

  /** How long it took on a phone, without the time that the bank took: the app may draw a loader meanwhile. */
  time(from: string, to: string): number {
    const [start, end] = [this.timeOf(from), this.timeOf(to)];
    const slowness = this.slowness(start, end);
    const tasks = this.tasksBetween(start, end);
    const withoutBank = (time: number, since: number, next: number) =>
      Math.max(
        0,
        this.requests.reduce((left, request) => left - lengthWithin(request, since, next), time),
      );
    const first = tasks[0]?.start ?? end;
    return tasks.reduce(
      (total, task, place) => {
        const next = tasks[place + 1]?.start ?? end;
        // On a phone the work goes on while the page would have waited here, for example for its next picture.
        const time = Math.max(slowness * task.work, task.work + Math.max(0, next - task.end));
        return total + withoutBank(time, task.start, next);
      },
      withoutBank(first - start, start, first),
    );
  }

  /** How many times as long as here a phone would have worked. */
  private slowness(start: number, end: number): number {
    const paces = this.paces.filter(pace => lengthWithin(pace, start, end) > 0);
    if (paces.length === 0) throw new Error('Nothing has measured the pace of the machine.');
    return ON_PHONE / median(paces.map(lengthOf));
  }

  private leaveOut(spans: readonly Span[]): void {
    let place = 0;
    for (const span of spans) {
      while (this.tasks[place + 1] && this.tasks[place + 1]!.start <= span.start) place++;
      const task = this.tasks[place];
      if (task) task.work = Math.max(0, task.work - lengthWithin(span, task.start, task.end));
    }
  }

  private timeOf(mark: string): number {
    const time = this.marks.get(mark);
    if (time === undefined) throw new Error(`The page never came to "${mark}".`);
    return time;
  }

  /** Of a task that one of the moments cuts through, only the part between them counts. */
  private tasksBetween(start: number, end: number): Task[] {
    return this.tasks.flatMap(task => {
      const length = lengthWithin(task, start, end);
      const share = length / (lengthOf(task) || 1);
      return length > 0
        ? {start: Math.max(task.start, start), end: Math.min(task.end, end), work: share * task.work}
        : [];
    });
  }
}
