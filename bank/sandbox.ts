import express, {type Router} from 'express';
import {z} from 'zod';
import type {Bank} from './Bank';

const orders = z.strictObject({
  trouble: z.enum(['none', 'nonsense', 'silence']).optional(),
  /** Milliseconds that each answer waits. */
  delay: z.number().optional(),
  /** The update information that comes with each new session; null ends it. */
  update: z.looseObject({forceUpdate: z.boolean()}).nullable().optional(),
  packageSigner: z.string().optional(),
  /** Texts that replace the app's own, by locale and full key. */
  wordings: z.record(z.string(), z.record(z.string(), z.string())).optional(),
});

/** What developers and tests may ask of the bank beside its customers' business. */
export const sandboxRouter = (bank: Bank): Router => {
  const router = express.Router();
  router.get('/messages', (_request, response) => void response.json(bank.sentMessages));
  router.get('/requests', (_request, response) => void response.json(bank.requests));
  router.get('/crashReports', (_request, response) => void response.json(bank.crashReports));
  router.post('/expireSessions', (_request, response) => {
    bank.sessions.closeAll();
    response.json({});
  });
  router.post('/orders', (request, response) => {
    const {update, ...rest} = orders.parse(request.body);
    Object.assign(bank, rest, update === undefined ? {} : {update: update ?? undefined});
    response.json({});
  });
  return router;
};
