import {i18n} from '../../i18n/i18n';
import {AccountRow} from './AccountRow';
import type {Account, SearchPlaces, SearchUtils} from './SearchUtils';

/** For a frame or a sheet whose search finds the accounts in its sliders. */
export const accountSearch = (search: SearchUtils, places: SearchPlaces) => ({
  hasSearchView: true,
  searchViewPlaceholder: i18n('accountInfoScreen.enterNumberOrName'),
  // `search` fills these two lists when the accounts are loaded.
  searchHints: [],
  searchList: [],
  searchListSearchableKeys: ['pan', 'depositNumber', 'ownerName', 'nickname', 'title'],
  searchListRenderItem: (account: object) => <AccountRow account={account as Account} places={places} />,
  onHintPress: search.onHintPress,
});
