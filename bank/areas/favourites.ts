/*
 * Remembers which deposit, loan and menu entries a customer prefers, as plain fields on the
 * customer. A deposit or loan is stored by its number after a search among the customer's own,
 * while the menu is kept as the app sends it. Reading before anything was saved is no error.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {depositOf} from '../Customer';
import {nothing, Refusal, route} from '../route';

const category = z.literal('favorite_menu');
const text = z.string().min(1);

/**
 * A title is either one text or a text for each language, of which either may be missing.
 */
const favouriteMenu = z.strictObject({
  name: text,
  icon: text,
  title: z.union([text, z.partialRecord(z.enum(['fa_ir', 'en_us']), z.string())]),
  color: text,
  flowId: text.optional(),
  urlId: text.optional(),
  clientId: text.optional(),
});

const ofDeposit = z.strictObject({depositNumber: text});
const ofLoan = z.strictObject({loanNumber: text});

export const favouriteRoutes = [
  route('customer', 'get', 'deposit/favorite', nothing, (call): AnswerOf<'getDepositFavorite'> => ({
    depositNumber: call.customer.favouriteDeposit,
  })),
  route('customer', 'post', 'deposit/favorite/save', ofDeposit, call => {
    const {customer} = call;
    // Takes the number from the deposit that was found, so the search comes before the field is
    // written.
    customer.favouriteDeposit = depositOf(customer, call.fields.depositNumber).number;
  }),
  route('customer', 'get', 'loan/favorite', nothing, (call): AnswerOf<'getLoanFavorite'> => ({
    loanNumber: call.customer.favouriteLoan,
  })),
  route('customer', 'post', 'loan/favorite/save', ofLoan, call => {
    const {customer} = call;
    const {loanNumber} = call.fields;
    // A customer without any loans is refused in the same way as one who names a wrong loan.
    if (!customer.loans?.some(({number}) => number === loanNumber))
      throw new Refusal('invalid_loan_number_error');
    customer.favouriteLoan = loanNumber;
  }),
  route('customer', 'post', 'favorite/list', z.strictObject({category}), (call): AnswerOf<'getFavorite'> => ({
    favoriteList: call.customer.favouriteMenus ?? [],
  })),
  route(
    'customer',
    'post',
    'favorite/save',
    z.strictObject({category, version: z.literal(1), layout: z.array(favouriteMenu)}),
    call => {
      // The new layout takes the place of the old one as a whole, so an empty list clears the
      // menu.
      call.customer.favouriteMenus = call.fields.layout;
    },
  ),
];
