import {text} from 'node:stream/consumers';
import {z} from 'zod';
import {Refusal, route} from '../route';

/** The one file of the form that the app sends. */
const FILE = /name="crashlytics"; filename="([^"]+)"[^]*?\r\n\r\n([^]*)\r\n--/;

export const crashReportRoutes = [
  // A multipart form, which express.json() leaves unread: the handler reads it.
  route('session', 'post', 'crashlytics/error', z.undefined(), async ({bank, request}): Promise<void> => {
    const [, fileName, report] = FILE.exec(await text(request)) ?? [];
    if (!fileName || !report) throw new Refusal('validation_error');
    bank.crashReports.push({userId: String(request.headers.userid), fileName, text: report});
  }),
];
