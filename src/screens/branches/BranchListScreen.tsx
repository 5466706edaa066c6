/*
 * Lists branches and opens the details of the one that is pressed. `pages` holds the query and
 * loads the rows, `PageList` draws them through `renderBranch`, and typing in the search view
 * gives `pages` a new query. The search text goes along with the request; nothing is filtered
 * here.
 */
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {SearchableScreen} from '../../components/frame/SearchableScreen';
import {PageList} from '../../components/lists/PageList';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {BranchItem} from '../../server/services/branches';
import {number} from '../../util/readers';
import {BranchRow} from './BranchRow';
import {requireAnswer} from '../../server/errors';
import {readBranches} from '../../domain/branches/readBranches';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BranchListScreen': undefined;
  }
}

/** How long a search waits after the last key, in milliseconds. */
const SEARCH_PAUSE = 1000;

/** The bank's branches, searched by the bank. */
export class BranchListScreen extends SearchableScreen {
  private readonly pages = new Pages<BranchItem, {searchText?: string}>({
    query: {},
    load: async request => {
      const {data} = await Services.branchList(request);
      return {rows: requireAnswer(readBranches(data.branches)), total: number(data.totalRecordCount)};
    },
    length: 1000,
  });

  /**
   * The typed text is trimmed, and an empty rest becomes undefined: ' north ' asks for 'north',
   * while '  ' asks for the list without a search text.
   */
  override render() {
    return (
      <ScreenView
        ref={this.frame}
        paddingHorizontal={0}
        topBarActionButtons={[this.searchAction]}
        hasSearchView
        onSearch={typed => this.pages.ask({searchText: typed.trim() || undefined}, SEARCH_PAUSE)}
      >
        <PageList
          pages={this.pages}
          renderRow={this.renderBranch}
          emptyText={i18n('branch.emptyBranchList')}
        />
      </ScreenView>
    );
  }

  /**
   * As a field it stays the same function over all renders, so `PageList` doesn't get a new
   * `renderRow` each time. A branch with the code '' passes '' as its facts, which leaves out the
   * second line.
   */
  private readonly renderBranch = (branch: BranchItem) => (
    <BranchRow
      name={branch.name}
      facts={branch.code && `${i18n('branch.code')}: ${branch.code}`}
      onPress={() => this.openBranch(branch)}
    />
  );

  /**
   * The details screen shows `title` only if the branch has no name.
   */
  private readonly openBranch = (branchItem: BranchItem) =>
    this.navigateTo('kolva-mobileApp.BranchDetailsScreen', {
      title: i18n('branch.branches'),
      isModal: true,
      passProps: {branchItem},
    });
}
