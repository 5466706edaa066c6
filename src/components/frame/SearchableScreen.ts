import {createRef} from 'react';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import type {ScreenView} from './screenView/ScreenView';
import type {TopBarAction} from './screenView/TopBar';

/** The base of every screen whose frame has a search: the way back closes that first. */
export abstract class SearchableScreen<
  Props = object,
  State = object,
  Row extends object = object,
> extends BaseScreen<Props, State> {
  protected readonly frame = createRef<ScreenView<Row>>();

  constructor(props: Props & ScreenProps) {
    super(props);
    const leave = this.onBackPress;
    this.onBackPress = () => {
      if (this.frame.current?.isSearchViewOpen()) this.frame.current.hideSearchView();
      else leave();
    };
  }

  /** The button in the top bar. */
  protected get searchAction(): TopBarAction {
    return {
      icon: Icons.generalMedium.search,
      tooltip: i18n('general.search'),
      onPress: () => this.frame.current?.showSearchView(),
    };
  }
}
