import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {route} from '../route';

const category = z.literal('favorite_menu');
const text = z.string().min(1);

const favouriteMenu = z.strictObject({
  name: text,
  icon: text,
  title: z.union([text, z.partialRecord(z.enum(['fa_ir', 'en_us']), z.string())]),
  color: text,
  flowId: text.optional(),
  urlId: text.optional(),
  clientId: text.optional(),
});

export const favouriteRoutes = [
  route('customer', 'post', 'favorite/list', z.strictObject({category}), (call): AnswerOf<'getFavorite'> => ({
    favoriteList: call.bank.customers.caller(call).favouriteMenus ?? [],
  })),
  route(
    'customer',
    'post',
    'favorite/save',
    z.strictObject({category, version: z.literal(1), layout: z.array(favouriteMenu)}),
    call => {
      call.bank.customers.caller(call).favouriteMenus = call.fields.layout;
    },
  ),
];
