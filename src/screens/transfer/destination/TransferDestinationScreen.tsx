/*
 * Frames the destination step and connects it with what surrounds it: the search view, the screen
 * for sorting and the one for the source. The search text goes from the search view into the state
 * and from there to the step. The step's callbacks open or hide the search view and lead on to the
 * other screens.
 */
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {SearchableScreen} from '../../../components/frame/SearchableScreen';
import {ACCOUNTS_STATUSBAR_CONFIGS} from '../../../core/navigation/statusBar';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import type {DestinationStepInputs, SourceStepInputs} from '../steps';
import {DestinationStep} from './DestinationStep';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferDestinationScreen': DestinationStepInputs;
  }
}

const SORT_TITLES = {
  CARD: 'accountInfoScreen.sortCards',
  DEPOSIT: 'accountInfoScreen.sortDeposits',
  IBAN: 'accountInfoScreen.sortIBans',
} as const;

/** The second step of a transfer: the destination. */
export class TransferDestinationScreen extends SearchableScreen<DestinationStepInputs, {search?: string}> {
  /**
   * Undefined means that no search is open; '' means that one is open but nothing has been typed
   * yet.
   */
  override state: {search?: string} = {};

  override render() {
    return (
      <ScreenView
        ref={this.frame}
        paddingHorizontal={0}
        hasSearchView
        searchViewPlaceholder={i18n('transfer.searchContacts')}
        onSearch={search => this.setState({search})}
        onSearchViewHide={() => {
          // The view and the state are cleared together, so that neither keeps the text of the
          // last search.
          this.frame.current?.clearSearchView();
          this.setState({search: undefined});
        }}
      >
        <DestinationStep
          {...this.props}
          search={this.state.search}
          onSearchPress={this.openSearch}
          onSortPress={this.openSort}
          onAnswer={this.hideSearch}
          onDestination={this.openSources}
        />
      </ScreenView>
    );
  }

  /**
   * This handler and those below are arrow functions in fields: they keep their "this" when passed
   * as props, and stay the same functions from one render to the next, so callbacks that depend on
   * them needn't be made anew.
   */
  private readonly openSearch = () => {
    this.frame.current?.showSearchView();
    this.setState({search: ''});
  };

  /**
   * The active tab picks the title and tells the sort screen which kind to sort; onSubmit goes
   * along unchanged.
   */
  private readonly openSort = (activeTab: DestinationKind, onSubmit: () => unknown) =>
    this.navigateTo('kolva-mobileApp.SortDepositOrCardOrIban', {
      title: i18n(SORT_TITLES[activeTab]),
      isModal: true,
      passProps: {activeTab, onSubmit},
    });

  private readonly hideSearch = () => this.frame.current?.hideSearchView();

  private readonly openSources = (inputs: SourceStepInputs) => {
    this.navigateTo('kolva-mobileApp.TransferSourceScreen', {
      title: i18n('transfer.transferSourceScreenTitle'),
      statusBar: ACCOUNTS_STATUSBAR_CONFIGS,
      passProps: inputs,
    });
  };
}
