import {change, safeToRepeat, readByGet, readByPost} from '../operation';
import type {MenuItem} from './configuration';

/**
 * The dashboard shows one favourite deposit and one favourite loan. Nothing else depends on them, so saving one is no
 * `change`, after which loans and lists would be loaded anew.
 */
export const getDepositFavorite = readByGet<void, {depositNumber?: string}>('deposit/favorite', undefined, {
  ifEmpty: {},
});

export const saveDepositFavorite = safeToRepeat<{depositNumber: string}>('deposit/favorite/save', [
  'depositNumber',
]);

export const removeDepositFavorite = change<{depositNumber: string}>('deposit/favorite/remove', [
  'depositNumber',
]);

export const depositFavoriteList = readByPost<{deposits: string[]}>('deposit/favorite/list', ['deposits']);

export const getLoanFavorite = readByGet<void, {loanNumber?: string}>('loan/favorite', undefined, {
  ifEmpty: {},
});

export const saveLoanFavorite = safeToRepeat<{loanNumber: string}>('loan/favorite/save', ['loanNumber']);

/** A menu entry that the customer has put first, with a label and a colour of their own. */
export interface FavoriteLayoutItem extends MenuItem {
  /** The name of a colour of the palette. */
  color: string;
}

interface FavoriteCategory {
  category: 'favorite_menu';
}

export const getFavorite = readByPost<FavoriteCategory, {favoriteList?: FavoriteLayoutItem[]}>(
  'favorite/list',
  request => request,
  {ifEmpty: {}},
);

/** Replaces the whole list. */
export const saveAndDeleteFavorite = change<
  FavoriteCategory & {version: number; layout: FavoriteLayoutItem[]}
>('favorite/save', request => request);
