import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {KartablDetail, KartablItem} from '../../server/services/kartabl';
import {resolveDate} from '../../util/dates';
import {replacePlaceholders} from '../../util/placeholders';
import type {KartablAction} from './ActionSheet';
import {readDetail, readItems} from './answers';
import {KartablView} from './KartablView';

interface Props {
  kartablItem: KartablItem;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.KartablDetailScreen': Props;
  }
}

/** One operation that waits for people's consent, and what the customer can do about it. */
export class KartablDetailScreen extends BaseScreen<Props, {item: KartablItem}> {
  override state = {item: this.props.kartablItem};
  private readonly details = new Loadable<KartablDetail>();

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
        onFailed={this.reload}
        onDone={this.leave}
      />
    );
  }

  private readonly load = () => {
    const {kartablId} = this.props.kartablItem;
    void this.details.load(async () => {
      const {data} = await Services.getKartablDetail({kartablId});
      return requireAnswer(readDetail(data.kartablDetail));
    });
  };

  /** Somebody may have been quicker, or it may have happened all the same. */
  private readonly reload = () => {
    this.load();
    // How far it has come, the list tells alone.
    const {kartablId, serviceName, creationDate} = this.state.item;
    const toCreationDate = creationDate === undefined ? undefined : resolveDate(creationDate);
    Services.getKartabls({serviceNames: [serviceName], toCreationDate})
      .then(({data}) => {
        const item = readItems(data.kartablList)?.find(other => other.kartablId === kartablId);
        if (item) this.setState({item});
      })
      .catch(() => undefined);
  };

  private readonly leave = (action: KartablAction) => {
    const {kartablId} = this.props.kartablItem;
    const message = replacePlaceholders(i18n(`kartabl.actionSuccessMessages.${action}`), kartablId);
    this.navigationPop(false, false, () => this.showSuccess('', message));
  };
}
