import {Component, createRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {showError} from '../../core/overlays/show';
import {getContainerHeight} from '../../core/safeArea';
import {downloadPackage, installPackage, isInstallable, isSafeSource} from '../../core/update/appPackage';
import {getPromptedUpdate} from '../../core/update/prompt';
import {i18n} from '../../i18n/i18n';
import {openLink} from '../../platform/links';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Actions} from './Actions';
import {Header} from './Header';
import {ListItems} from './ListItems';
import {ProgressBar} from './ProgressBar';

interface UpdateContainerProps {
  /** True in the sheet, false on a screen of its own. */
  isModal: boolean;
  /** Called when the customer doesn't want to update now. */
  onIgnore: () => void;
}

interface State {
  isUpdating: boolean;
  updatePercent: number;
}

/** Time in ms for which the success of the download is shown. */
const SUCCESS = 2000;

const IDLE: State = {isUpdating: false, updatePercent: 0};

/** Shows what is new, and downloads the new version. */
export class UpdateContainer extends Component<UpdateContainerProps, State> {
  override state = IDLE;
  private readonly update = getPromptedUpdate();
  private readonly header = createRef<Header>();
  private readonly list = createRef<ListItems>();
  private download?: AbortController;

  override componentWillUnmount() {
    this.cancel();
  }

  override render() {
    const {isModal, onIgnore} = this.props;
    const {isUpdating, updatePercent} = this.state;
    const fillsSheet = isModal && this.update.forceUpdate;
    return (
      <View
        style={[
          styles.container,
          !isModal && styles.screen,
          fillsSheet && [styles.centred, {height: getContainerHeight()}],
        ]}
      >
        <Header ref={this.header} update={this.update} />
        <ListItems ref={this.list} update={this.update} />
        <View style={[styles.foot, isModal ? styles.centred : styles.atBottom]}>
          <ProgressBar isUpdating={isUpdating} updatePercent={updatePercent} />
          <Actions
            update={this.update}
            isUpdating={isUpdating}
            isModal={isModal}
            onIgnore={onIgnore}
            onCancel={this.cancel}
            onSuccess={this.performUpdate}
          />
        </View>
      </View>
    );
  }

  private readonly performUpdate = async () => {
    const {link} = this.update;
    if (!link) return;
    try {
      if (!isSafeSource(link)) throw new Error('The link is not safe.');
      if (isInstallable(link)) await this.installFrom(link);
      else await openLink(link);
    } catch {
      showError(i18n('general.error'), i18n('update.failed'));
    }
  };

  private async installFrom(link: string): Promise<void> {
    const download = new AbortController();
    this.download = download;
    this.setState({isUpdating: true, updatePercent: 0});
    if (this.props.isModal) this.list.current?.closeListContainer();
    this.header.current?.playAnimation();
    const {signal} = download;
    try {
      const onProgress = (updatePercent: number) => this.setState({updatePercent});
      const genuine = await downloadPackage(link, {onProgress, signal});
      if (!genuine) return showError(i18n('general.error'), i18n('update.notGenuine'));
      this.setState({updatePercent: 1});
      this.header.current?.switchToSuccess();
      await new Promise(resolve => {
        setTimeout(resolve, SUCCESS);
        signal.addEventListener('abort', resolve);
      });
      this.header.current?.switchToProgress();
      if (!signal.aborted) await installPackage(genuine);
    } catch (error) {
      if (!signal.aborted) throw error;
    } finally {
      this.header.current?.stopAnimation();
      if (this.props.isModal) this.list.current?.openListContainer();
      this.setState(IDLE);
    }
  }

  private readonly cancel = () => this.download?.abort();
}

const styles = StyleSheet.create({
  container: {backgroundColor: Colors.white},
  screen: {flex: 1},
  foot: {minHeight: 120, paddingHorizontal: Spacing.edge, paddingBottom: 10},
  centred: {justifyContent: 'center'},
  atBottom: {flexGrow: 1, justifyContent: 'flex-end'},
});
