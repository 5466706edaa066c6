/*
 * Fetches the notice whenever the screen is shown and draws whatever the Loadable holds: the text,
 * an error, a loader or a message that there is none. The screen has no state of its own and is
 * drawn again through the watch set up on mount. The retry button of the error starts the same
 * load as onShow.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loader} from '../../components/basics/Loader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {text} from '../../util/readers';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BankNoteScreen': undefined;
  }
}

/** Shows the bank's notice to its customers in full. */
export class BankNoteScreen extends BaseScreen {
  private readonly note = new Loadable<string>();

  override componentDidMount() {
    this.note.watch(() => this.forceUpdate());
  }

  override componentWillUnmount() {
    // Pairs with the watch begun on mount, so that a late answer doesn't redraw a screen that is
    // gone.
    this.note.forget();
  }

  override onShow() {
    // Nothing waits for the promise here, because renderNote reads the outcome from the Loadable's
    // state.
    void this.getBankNote();
  }

  override render() {
    return (
      <ScreenView
        subTitle={i18n('bankNote.screenSubtitle')}
        subTitleIcon={Icons.homeButtons.bankMessages}
        hasMargin={false}
        paddingHorizontal={Spacing.edge}
      >
        <ScrollView contentContainerStyle={[styles.content, !this.note.state.data && styles.middle]}>
          {this.renderNote()}
        </ScrollView>
      </ScreenView>
    );
  }

  private renderNote() {
    const {data, error} = this.note.state;
    // The order of the cases matters. A text comes before an error, so a failed reload doesn't
    // hide a note that is still held. After the error, undefined means that no answer has come
    // yet, and what remains is an answer without a note.
    if (data)
      return (
        <CustomText selectable style={styles.note}>
          {data}
        </CustomText>
      );
    if (error !== undefined)
      return <ErrorMessage error={error} onTrayAgainPress={() => this.getBankNote()} />;
    if (data === undefined) return <Loader loading />;
    return (
      <ErrorMessage
        image={Images.emptyLists.kartableListEmpty}
        message={i18n('exceptions.entity_not_found_error')}
      />
    );
  }

  /** If the bank has withdrawn the note meanwhile, the last text stays in view. */
  private getBankNote(): Promise<void> {
    // The last fallback must not be undefined, which renderNote would take for a load still going
    // on, and the loader would stay.
    return this.note.load(
      async () => text((await Services.getBankNote()).data.note) ?? this.note.state.data ?? '',
    );
  }
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, alignItems: 'center', paddingVertical: 25},
  middle: {justifyContent: 'center'},
  note: {...Typography.choice, width: '100%', color: Colors.textDark},
});
