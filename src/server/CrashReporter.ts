import {crashHandlers} from '../platform/crashHandlers';
import {files} from '../platform/files';
import {within} from '../platform/within';
import {asyncForEach} from '../util/asyncForEach';
import {crashText} from './crashes/crashText';
import {restartAfterCrash} from './crashes/restartAfterCrash';
import {ServiceError} from './ServiceError';
import {Services} from './Services';

const FOLDER = 'crash';
/** When so many reports wait to be sent, no more are written: the first ones tell the most. */
const MOST_REPORTS = 20;

const stackOf = (error: unknown): string | undefined => {
  const {name, message, stack} = (error ?? {}) as Partial<Error>;
  return name || message ? (stack ?? `${name}: ${message}`) : undefined;
};

/** Writes a report of every unhandled error, and sends the reports to the bank when a login page is next opened. */
export class CrashReporter {
  private static instance?: CrashReporter;

  static getInstance(): CrashReporter {
    this.instance ??= new CrashReporter();
    return this.instance;
  }

  /** Whether development builds write reports too. They show errors on the screen, so they don't need it. */
  readonly allowInDevMode: boolean = false;
  private isRestarting = false;
  private latestReport = 0;
  private upload?: Promise<void>;

  init(): void {
    if (!__DEV__ || this.allowInDevMode) {
      crashHandlers.onScriptError((error, isFatal) => void this.onScriptError(error, isFatal));
      crashHandlers.onUnhandledRejection(reason => void this.onUnhandledRejection(reason));
    }
    crashHandlers.onNativeError(stack => void this.write(stack, true));
  }

  /** Sends the reports one after the other. One that the bank doesn't take waits for the next time. */
  uploadFiles(): void {
    this.upload ??= this.uploadAll().finally(() => (this.upload = undefined));
  }

  private async onScriptError(error: unknown, isFatal: boolean): Promise<void> {
    const stack = stackOf(error);
    if (stack === undefined || this.isRestarting) return;
    this.isRestarting = true;
    await this.write(stack, isFatal);
    await restartAfterCrash();
  }

  /**
   * Only writes a report: the rest of the app still works, so it isn't restarted. A failed request isn't an error of
   * the app.
   */
  private async onUnhandledRejection(reason: unknown): Promise<void> {
    const stack = stackOf(reason);
    if (stack !== undefined && !(reason instanceof ServiceError)) await this.write(stack, false);
  }

  /** Never rejects, and ends after five seconds at the latest: the restart after a crash waits for it. */
  private async write(stack: string, isFatal: boolean): Promise<void> {
    // Two reports at the same moment must not take the same name.
    this.latestReport = Math.max(Date.now(), this.latestReport + 1);
    const time = new Date(this.latestReport);
    const write = async () => {
      if ((await files.list(FOLDER)).length >= MOST_REPORTS) return;
      const text = await crashText({time, isFatal, stack});
      await files.write(`${FOLDER}/crash.${time.getTime()}.txt`, text);
    };
    await within(5000, write()).catch(() => undefined);
  }

  private async uploadAll(): Promise<void> {
    const names = await files.list(FOLDER).catch(() => []);
    await asyncForEach(names, name => this.uploadOne(name, `${FOLDER}/${name}`).catch(() => undefined));
  }

  private async uploadOne(name: string, path: string): Promise<void> {
    await Services.uploadCrashlyticsError({fileName: name, filePath: path});
    await files.remove(path);
  }
}
