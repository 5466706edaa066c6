/*
 * Shows the branches it is given as a searchable list and passes the pressed one to a callback.
 * The full list stays in the props, while the state holds the rows that match the search, and the
 * list draws from the state. Typing replaces those rows; a press calls the callback and then
 * closes the screen.
 */
import {FlatList} from 'react-native';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {SearchableScreen} from '../../components/frame/SearchableScreen';
import {findRows} from '../../components/pickers/findRows';
import {i18n} from '../../i18n/i18n';
import {BranchRow} from './BranchRow';
import {nameOf, titleOf} from './map/branchTexts';
import type {MapMarker} from './map/markers';

interface FilterBranchProps {
  branchList: readonly MapMarker[];
  onBranchItemPress: (branch: MapMarker) => void;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterBranchScreen': FilterBranchProps;
  }
}

/** Searches the map's branches and hands the chosen one back to the map. */
export class FilterBranchScreen extends SearchableScreen<
  FilterBranchProps,
  {branchList: readonly MapMarker[]}
> {
  /**
   * Starts as the full list, so all branches are shown before the first search.
   */
  override state = {branchList: this.props.branchList};

  override render() {
    return (
      <ScreenView
        ref={this.frame}
        paddingHorizontal={0}
        topBarActionButtons={[this.searchAction]}
        hasSearchView
        onSearch={this.search}
      >
        <FlatList
          data={this.state.branchList}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={<ErrorMessage message={i18n('branch.emptyBranchList')} />}
          contentContainerStyle={this.state.branchList.length === 0 && {flex: 1, justifyContent: 'center'}}
          renderItem={({item}) => (
            <BranchRow name={titleOf(item)} facts={item.address ?? ''} onPress={() => this.choose(item)} />
          )}
        />
      </ScreenView>
    );
  }

  /**
   * Searches the full list in the props, not the rows left by the last search: otherwise a
   * shortened text couldn't bring rows back.
   */
  private readonly search = (text: string) =>
    this.setState({
      branchList: findRows(this.props.branchList, text, branch => [nameOf(branch), branch.code]),
    });

  /**
   * The callback comes first, so the map knows the branch before this screen starts to close.
   */
  private readonly choose = (branch: MapMarker) => {
    this.props.onBranchItemPress(branch);
    this.navigationPop();
  };
}
