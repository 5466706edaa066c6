import {filterOf} from '../../components/lists/listFilter';
import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {KartablItem} from '../../server/services/kartabl';
import {CustomerColors} from '../../theme/CustomerColors';
import {readItems} from './readKartables';
import {toRequest, type KartablQuery} from './filters';
import {KartablList} from './KartablList';
import {number} from '../../util/readers';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.KartablListScreen': undefined;
  }
}

/** Operations that need the consent of several people: what waits for the customer comes first. */
export class KartablListScreen extends BaseScreen<object, {actionables?: number}> {
  override state: {actionables?: number} = {};
  private readonly pages = new Pages<KartablItem, KartablQuery>({
    query: {quick: 'ACTIONABLES'},
    load: async ({offset, length, ...query}) => {
      const asked = this.pages.state.query;
      const {data} = await Services.getKartabls({length, offset, ...toRequest(query)});
      const total = number(data.totalRecords);
      const rows = requireAnswer(readItems(data.kartablList));
      // The filter may have changed since the request: ignore the total then.
      if (query.quick === 'ACTIONABLES' && this.pages.state.query === asked)
        this.setState({actionables: total});
      return {rows, total};
    },
    keyOf: ({kartablId}) => kartablId,
  });

  /** Something may have been decided meanwhile, here or by others. */
  override onShow() {
    this.pages.refresh();
  }

  override render() {
    return (
      <KartablList
        pages={this.pages}
        actionables={this.state.actionables}
        onOpen={this.open}
        onSearch={this.search}
      />
    );
  }

  private readonly open = (item: KartablItem) => {
    if (!item.userViewed)
      Services.markItemAsRead(item)
        .then(() => this.markAsViewed(item))
        // If this fails, the next press reports it again.
        .catch(() => undefined);
    this.navigateTo('kolva-mobileApp.KartablDetailScreen', {
      title: `${i18n('kartabl.kartablDetail')} ${item.kartablId}`,
      isModal: true,
      statusBar: {style: 'light', backgroundColor: CustomerColors.primary},
      passProps: {kartablItem: item, list: this.pages, onActed: this.reload},
    });
  };

  /** `search` covers the list until the new one is loaded, so that the customer can't act on a request twice. */
  private readonly reload = () => {
    this.setState({actionables: undefined});
    this.pages.search();
  };

  /** Looks the row up again: the list may have been loaded anew since the press. */
  private markAsViewed({kartablId}: KartablItem): void {
    const row = this.pages.state.rows.find(other => other.kartablId === kartablId);
    if (row) this.pages.put({...row, userViewed: true});
  }

  private readonly search = () => {
    this.navigateTo('kolva-mobileApp.KartablListFilterScreen', {
      ...filterOf(this.pages),
      title: i18n('kartabl.kartablListFilterScreen'),
    });
  };
}
