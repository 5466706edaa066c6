import express, {type ErrorRequestHandler, type RequestHandler} from 'express';
import type {AddressInfo} from 'node:net';
import {z} from 'zod';
import {payWhatIsDue} from './approvals/carryOut';
import {areas} from './areas';
import {Bank} from './Bank';
import type {OwnBank} from './data/ownBanks';
import {mapFiles} from './map/mapFiles';
import {Refusal, type Route} from './route';
import {sandboxRouter} from './sandbox';
import {sessionCookies} from './sessions';
import {runAchCycles} from './transfers/achCycles';
import {widgetPages} from './widgetPages';
import type {Words} from './words';

export interface RunningBank {
  address: string;
  /** Begins anew for another build. */
  serve(build: OwnBank): void;
  close(): Promise<void>;
}

const handler =
  (bank: Bank, {access, fields, handle}: Route): RequestHandler =>
  async (request, response) => {
    runAchCycles(bank.payments);
    bank.cashOrders.expire();
    payWhatIsDue(bank);
    const planned = bank.takePlanned(request.path);
    if (typeof planned === 'object' && !planned.isDone) throw new Refusal(planned.key, planned);
    if (planned === 'sessionExpired') bank.sessions.close(bank.sessions.find(request.headers.cookie));
    const session = bank.sessions.find(request.headers.cookie);
    if (access !== 'open' && !session) throw new Refusal('session_expire_error', {status: 401});
    if (access === 'customer' && (!session?.username || session.temporary))
      throw new Refusal('permission_error', {status: 403});
    const sent = fields.safeParse(request.method === 'GET' ? request.query : request.body);
    if (!sent.success) {
      bank.onMisfit(`${request.method} ${request.path}: ${z.prettifyError(sent.error)}`);
      throw new Refusal('validation_error', {message: sent.error.message});
    }
    const answer = await handle({
      bank,
      session: session ?? {id: ''},
      get customer() {
        return bank.customers.caller(this.session);
      },
      fields: sent.data,
      request,
      openSession: properties => {
        const opened = bank.sessions.open(properties);
        response.setHeader('Set-Cookie', sessionCookies(opened));
        return opened;
      },
    });
    if (typeof planned === 'object') throw new Refusal(planned.key, planned);
    if (planned === 'answerLost') response.destroy();
    else if (bank.sendsPlainTexts && (answer === undefined || typeof answer === 'string'))
      response.type('text').send(answer ?? 'OK');
    else response.json(answer ?? {});
  };

const refuse: ErrorRequestHandler = (error: unknown, _request, response, next) => {
  if (!(error instanceof Refusal)) return next(error);
  const {status = 400, reason, message} = error.details;
  response.status(status).json({error: {key: error.key, reason, message}});
};

/** Notes each request, then delays or spoils its answer if a test has ordered that. */
const troubles =
  (bank: Bank): RequestHandler =>
  async (request, response, next) => {
    bank.requests.push(`${request.method} ${request.path.slice(1)}`);
    if (bank.delay) await new Promise(resolve => setTimeout(resolve, bank.delay));
    if (bank.trouble === 'nonsense') response.status(200).type('html').send('<h1>Gateway</h1>');
    else if (bank.trouble === 'none') next();
  };

export const openServer = async (bank: Bank, port = 0): Promise<RunningBank> => {
  const server = express();
  server.disable('x-powered-by');
  server.use(express.json({limit: '20mb'}));
  server.use('/sandbox', sandboxRouter(bank));
  server.use(troubles(bank));
  server.use('/widgets', widgetPages(bank));
  server.use('/map', mapFiles);
  for (const route of areas) server[route.method](`/${route.path}`, handler(bank, route));
  server.use(request => {
    bank.onMisfit(`${request.method} ${request.path}: the sandbox bank has no such operation`);
    throw new Refusal('service_not_found_error', {status: 404});
  });
  server.use(refuse);

  const listener = server.listen(port, '127.0.0.1');
  await new Promise<void>((resolve, reject) => listener.once('listening', resolve).once('error', reject));
  return {
    address: `http://127.0.0.1:${(listener.address() as AddressInfo).port}`,
    serve: other => bank.serve(other),
    close: () =>
      new Promise(resolve => {
        listener.closeAllConnections();
        listener.close(() => resolve());
      }),
  };
};

interface BankOptions {
  /** What it tells all its customers. */
  note?: Words;
  /** The build of the app that it serves. */
  build?: OwnBank;
  onMisfit?: Bank['onMisfit'];
  /** Any free one if there is none here. */
  port?: number;
}

/** A stand-in for the bank's real server, with everything in memory. */
export const startBank = ({
  note,
  build = 'narvan',
  onMisfit,
  port,
}: BankOptions = {}): Promise<RunningBank> => {
  const bank = new Bank(build);
  bank.note = note;
  if (onMisfit) bank.onMisfit = onMisfit;
  return openServer(bank, port);
};
