import {Networking} from '../Networking';
import {post, sessionHeaders, type Method} from '../operation';
import type {ServerAnswer} from '../ServerAnswer';
import type {MenuItem} from './configuration';

/** The dashboard shows one favourite deposit and one favourite loan. Their operations take who calls first. */
const getDashboardFavourite =
  <Data>(path: string) =>
  <Scope, Args extends unknown[]>(
    scope?: Scope,
    _unread?: unknown,
    method?: NoInfer<Method<Data, Scope, Args>>,
    ...methodParams: Args
  ): Promise<ServerAnswer<Data>> =>
    Networking.get(path, undefined, sessionHeaders(), scope, method, ...methodParams);

const saveDashboardFavourite =
  <Params>(path: string, toBody: (params: Params) => object) =>
  <Scope, Args extends unknown[]>(
    scope: Scope | undefined,
    params: Params,
    method?: NoInfer<Method<unknown, Scope, Args>>,
    ...methodParams: Args
  ): Promise<ServerAnswer> =>
    Networking.post(path, toBody(params), sessionHeaders(), scope, method, ...methodParams);

export const getDepositFavorite = getDashboardFavourite<{depositNumber?: string}>('deposit/favorite');

export const saveDepositFavorite = saveDashboardFavourite<{depositNumber: string}>(
  'deposit/favorite/save',
  ({depositNumber}) => ({depositNumber}),
);

export const removeDepositFavorite = post<{depositNumber: string}>('deposit/favorite/remove', [
  'depositNumber',
]);

export const depositFavoriteList = post<{deposits: string[]}>('deposit/favorite/list', ['deposits']);

export const getLoanFavorite = getDashboardFavourite<{loanNumber?: string}>('loan/favorite');

export const saveLoanFavorite = saveDashboardFavourite<{loanNumber: string}>(
  'loan/favorite/save',
  ({loanNumber}) => ({loanNumber}),
);

/** A menu entry that the customer has put first, with a label and a colour of their own. */
export interface FavoriteLayoutItem extends MenuItem {
  /** The name of a colour of the palette. */
  color: string;
}

interface FavoriteCategory {
  category: 'favorite_menu';
}

export const getFavorite = post<FavoriteCategory, {favoriteList?: FavoriteLayoutItem[]}>(
  'favorite/list',
  request => request,
);

/** Replaces the whole list. */
export const saveAndDeleteFavorite = post<FavoriteCategory & {version: number; layout: FavoriteLayoutItem[]}>(
  'favorite/save',
  request => request,
);
