/*
 * Lists the bank's branches page by page, with a search and a filter over them. Both hand their
 * own part of the query to `pages`, which loads rows through the service, and PageList draws what
 * `pages` holds. The screen therefore keeps no rows or query itself.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../src/components/basics/CustomText';
import {ScreenView} from '../../src/components/frame/screenView/ScreenView';
import {ListSearch} from '../../src/components/lists/ListSearch';
import {PageList} from '../../src/components/lists/PageList';
import {BaseScreen} from '../../src/core/BaseScreen';
import {Pages} from '../../src/core/Pages';
import {readBranches} from '../../src/domain/branches/readBranches';
import {number} from '../../src/util/readers';
import {i18n} from '../../src/i18n/i18n';
import {Services} from '../../src/server/Services';
import type {BranchItem} from '../../src/server/services/branches';
import {Icons} from '../../src/theme/Icons';
import {Spacing} from '../../src/theme/Spacing';
import {Typography} from '../../src/theme/Typography';

/**
 * Goes along with a search text only, which changes at each key; the filter asks without it.
 */
const PAUSE = 300;

/**
 * Uses `styles` from further down, which works because it is only called once the whole module has
 * loaded.
 */
const renderBranch = ({name, code, cityName}: BranchItem) => (
  <View style={styles.row}>
    <CustomText fontWeight="bold" style={Typography.row}>{`${name} ${code}`}</CustomText>
    <CustomText style={Typography.caption}>{cityName}</CustomText>
  </View>
);

/** A list with a search, a filter, and what it says while it waits, has nothing or has failed. */
export class BranchesScreen extends BaseScreen {
  private readonly pages = new Pages<BranchItem, {searchText?: string; showVisitableBranches?: boolean}>({
    query: {},
    load: async query => {
      // An answer in which readBranches finds no list counts as an empty page. The total is read
      // apart from the rows.
      const {data} = await Services.branchList(query);
      return {rows: readBranches(data.branches) ?? [], total: number(data.totalRecordCount)};
    },
    // Rows are told apart by their code, so two branches with the same code would count as one.
    keyOf: ({code}) => code,
  });

  override render() {
    return (
      <ScreenView
        title={i18n('bpms.branch')}
        paddingHorizontal={0}
        topBarActionButtons={[
          {icon: Icons.filter, tooltip: i18n('accountInfoScreen.listFilter'), onPress: this.filter},
        ]}
      >
        <ListSearch onSearch={searchText => this.pages.ask({searchText}, PAUSE)} />
        <PageList pages={this.pages} renderRow={renderBranch} emptyText={i18n('messages.noItemToShow')} />
      </ScreenView>
    );
  }

  /**
   * An arrow function, so that `this` is still the screen when the top bar calls it.
   */
  private readonly filter = () => {
    const {showVisitableBranches} = this.pages.state.query;
    // Switches between true and undefined, not false: the first press asks for true, the second
    // takes the wish out of the query again.
    this.pages.ask({showVisitableBranches: showVisitableBranches ? undefined : true});
  };
}

const styles = StyleSheet.create({row: {minHeight: 68, padding: Spacing.edge}});
