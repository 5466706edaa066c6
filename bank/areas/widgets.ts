import {z} from 'zod';
import type {Widget} from '../../src/server/services/widgets';
import {nothing, Refusal, route} from '../route';
import {widgetAddress} from '../widgetPages';
import {spoken} from '../words';

export const widgetRoutes = [
  route('customer', 'get', 'widget/widgetList', nothing, ({bank, customer, request}): {widgets: Widget[]} => {
    const chosen = bank.widgetStore.widgetsOf(customer.cif);
    return {
      widgets: [...chosen].map(({title, clientId}) => ({
        title: spoken(title, request),
        startUrl: widgetAddress(request, clientId),
        icon: 'widget',
        clientId,
      })),
    };
  }),
  route(
    'customer',
    'post',
    'widget/jwtTokenClientId',
    z.strictObject({clientId: z.string()}),
    ({bank, customer: {cif}, fields: {clientId}, request}): {jwt: string} => {
      const language = request.headers.lang === 'en_us' ? 'en_us' : 'fa_ir';
      const jwt = bank.widgetStore.letIn({clientId, cif, language});
      if (!jwt) throw new Refusal('entity_not_found_error');
      return {jwt};
    },
  ),
];
