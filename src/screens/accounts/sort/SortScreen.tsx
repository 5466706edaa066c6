/*
 * Base for screens on which a list is sorted by dragging. Subclasses supply the items, their keys
 * and descriptions, and the way an order is compared and stored. A drag only records the new order
 * in a field; it is stored when the customer presses save, or answers yes to the question asked on
 * leaving with unsaved changes.
 */
import type {DescribedAccount} from '../../../components/accounts/describeAccount';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {SortableList} from '../../../components/lists/SortableList';
import {BaseScreen, type ScreenProps} from '../../../core/BaseScreen';
import {UserHelpUtils} from '../../../core/UserHelpUtils';
import {i18n} from '../../../i18n/i18n';
import {USER_HELP_KEYS} from '../../../store/constants/app';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {vibrate} from '../../../util/VibrationUtil';
import {SortRow, sortRowHeight} from './SortRow';

/** The customer puts a list into an order of their own. */
export abstract class SortScreen<Item, Props> extends BaseScreen<Props> {
  /** From the first to the last, as they are shown everywhere. */
  protected abstract readonly items: readonly Item[];
  /** Absent until something was dragged. */
  private sorted?: readonly Item[];

  /**
   * Subclass fields such as items are set only after this constructor has ended, so it must not
   * read them; the handler below runs later.
   */
  constructor(props: Props & ScreenProps) {
    super(props);
    // Taken before onBackPress is replaced: calling this.onBackPress from the new handler would
    // call itself again.
    const close = this.onBackPress;
    this.onBackPress = () => {
      if (!this.changed()) return close();
      this.showAlert({
        title: i18n('general.alert'),
        message: i18n('accountInfoScreen.sortUnsavedChangeMessage'),
        cancelable: true,
        buttons: [
          {text: i18n('general.yes'), style: 'success', onPress: this.save},
          {text: i18n('general.no'), onPress: close},
        ],
      });
    };
  }

  /**
   * Needn't be unique: the list's key adds the position, so two items with key "12" become "12 0"
   * and "12 1".
   */
  protected abstract keyOf(item: Item): string;
  protected abstract describe(item: Item): DescribedAccount;
  /** Whether this order is already saved. */
  protected abstract isKept(items: readonly Item[]): boolean;
  /**
   * Called only with an order that differs from the saved one.
   */
  protected abstract keep(items: readonly Item[]): void;

  /**
   * Asks for the help without forcing it; the button in the top bar forces it.
   */
  override onShow() {
    void this.showHelp(false);
  }

  override render() {
    const help = {icon: Icons.generalMedium.help, tooltip: i18n('general.help')};
    return (
      <ScreenView
        hasMargin={false}
        paddingHorizontal={0}
        topBarActionButtons={[{...help, onPress: () => this.showHelp(true)}]}
        footerButtonsStyle="flat"
        footerButtons={[
          {
            text: i18n('general.saveChanges'),
            icon: Icons.success,
            style: 'primary',
            leadsOn: true,
            onPress: this.save,
          },
        ]}
      >
        <SortableList
          dataSource={this.items}
          renderItem={item => <SortRow {...this.describe(item)} />}
          keyExtractor={(item, position) => `${this.keyOf(item)} ${position}`}
          rowWidth={Constants.screenWidth}
          rowHeight={sortRowHeight()}
          onDragStart={() => vibrate(5)}
          onDataChange={items => (this.sorted = items)}
        />
      </ScreenView>
    );
  }

  private showHelp(forceShow: boolean): Promise<void> {
    const message = i18n('accountInfoScreen.sortHelpText');
    const key = USER_HELP_KEYS.HELP_SORT_CARDS_AND_DEPOSITS;
    return UserHelpUtils.showHelpInAlert({message, key, forceShow});
  }

  /**
   * The order to save, or undefined if nothing was dragged or the items were dragged back to their
   * saved places.
   */
  private changed(): readonly Item[] | undefined {
    return this.sorted && !this.isKept(this.sorted) ? this.sorted : undefined;
  }

  /**
   * An arrow function, as it is handed to buttons and must keep its "this". The screen closes even
   * if there was nothing to save.
   */
  private readonly save = (): void => {
    const changed = this.changed();
    if (changed) this.keep(changed);
    this.navigationPop();
  };
}
