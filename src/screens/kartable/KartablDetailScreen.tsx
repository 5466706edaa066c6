import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {KartablDetail, KartablItem} from '../../server/services/kartabl';
import {replacePlaceholders} from '../../util/placeholders';
import type {KartablAction} from './ActionSheet';
import type {KartablQuery} from './filters';
import {readDetail} from './readKartables';
import {KartablView} from './KartablView';

interface Props {
  kartablItem: KartablItem;
  /** The list that it was opened from. */
  list: Pages<KartablItem, KartablQuery>;
  /** Called when the customer has acted on the request, or may have: load the list again. */
  onActed: () => void;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.KartablDetailScreen': Props;
  }
}

/** Of a request that its list leaves out since, nobody here knows how far it has come. */
const LEFT_OUT = {
  status: undefined,
  lastStatusChangeDate: undefined,
  approvable: false,
  executable: false,
  cancellable: false,
};

/** One operation that waits for people's consent, and what the customer can do about it. */
export class KartablDetailScreen extends BaseScreen<Props, {item: KartablItem}> {
  override state = {item: this.props.kartablItem};
  private stopFollowing?: () => void;
  private readonly details = new Loadable<KartablDetail>();

  override componentDidMount() {
    this.stopFollowing = this.props.list.follow(this.props.kartablItem, this.take);
  }

  override componentWillUnmount() {
    this.stopFollowing?.();
  }

  override onShow() {
    this.load();
  }

  override onBack() {
    this.details.forget();
  }

  override render() {
    return (
      <KartablView
        item={this.state.item}
        title={this.props.title}
        details={this.details}
        onRetry={this.load}
        onDone={this.leave}
        // Go back to the list, which shows what has become of it: here the customer could act a second time.
        onOutdated={() => {
          this.reloadList();
          this.navigationPop();
        }}
      />
    );
  }

  /** Others may have decided meanwhile. */
  private readonly take = (item: KartablItem = {...this.props.kartablItem, ...LEFT_OUT}) =>
    this.setState({item});

  /** While the screen slides away, nothing on it jumps. */
  private readonly reloadList = () => {
    this.stopFollowing?.();
    this.props.onActed();
  };

  private readonly load = () => {
    const {kartablId, serviceName} = this.props.kartablItem;
    void this.details.load(async () => {
      const {data} = await Services.getKartablDetail({kartablId});
      return {serviceName, ...requireAnswer(readDetail(data.kartablDetail))};
    });
  };

  private readonly leave = (action: KartablAction) => {
    const {kartablId} = this.props.kartablItem;
    const message = replacePlaceholders(i18n(`kartabl.actionSuccessMessages.${action}`), kartablId);
    this.reloadList();
    this.navigationPop(false, false, () => this.showSuccess('', message));
  };
}
