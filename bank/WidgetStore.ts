import {randomBytes} from 'node:crypto';
import {WIDGET_STORE_CLIENT, widgets, type Widget} from './data/widgets';
import type {Words} from './words';

/** Whom a company meets when the app brings a token. */
export interface Visitor {
  /** The company that the token was made for. */
  clientId: string;
  cif: string;
  language: keyof Words;
}

/** The store of other companies' widgets, and what lets customers in there without another login. */
export class WidgetStore {
  private readonly visitors = new Map<string, Visitor>();
  private readonly chosen = new Map<string, Set<Widget>>();

  /** Of one customer, in the order in which they were chosen. */
  widgetsOf(cif: string): Set<Widget> {
    const widgetsOfOne = this.chosen.get(cif) ?? new Set();
    this.chosen.set(cif, widgetsOfOne);
    return widgetsOfOne;
  }

  /** A token for a company that the bank knows. */
  letIn(visitor: Visitor): string | undefined {
    const known = [WIDGET_STORE_CLIENT, ...widgets.map(({clientId}) => clientId)];
    if (!known.includes(visitor.clientId)) return undefined;
    const token = randomBytes(24).toString('base64url');
    this.visitors.set(token, visitor);
    return token;
  }

  /** Who brings the token to the company. */
  find(token: unknown, clientId: string): Visitor | undefined {
    const visitor = this.visitors.get(String(token));
    return visitor?.clientId === clientId ? visitor : undefined;
  }
}
