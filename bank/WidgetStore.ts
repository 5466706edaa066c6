import {randomBytes} from 'node:crypto';
import {WIDGET_STORE_CLIENT, widgets, type Widget} from './data/widgets';
import type {Words} from './words';

/** What another company learns about the customer from the token with which the app opens its page. */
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

  /** The widgets that the customer has chosen, in that order. */
  widgetsOf(cif: string): Set<Widget> {
    const widgetsOfOne = this.chosen.get(cif) ?? new Set();
    this.chosen.set(cif, widgetsOfOne);
    return widgetsOfOne;
  }

  /** Returns the token for a company's page; undefined when the bank doesn't know the company. */
  letIn(visitor: Visitor): string | undefined {
    const known = [WIDGET_STORE_CLIENT, ...widgets.map(({clientId}) => clientId)];
    if (!known.includes(visitor.clientId)) return undefined;
    const token = randomBytes(24).toString('base64url');
    this.visitors.set(token, visitor);
    return token;
  }

  /** The customer behind the token; undefined when it was made for another company. */
  find(token: unknown, clientId: string): Visitor | undefined {
    const visitor = this.visitors.get(String(token));
    return visitor?.clientId === clientId ? visitor : undefined;
  }
}
