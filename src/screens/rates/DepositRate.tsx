import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {Services} from '../../server/Services';
import type {DepositRate as Rate} from '../../server/services/deposits';
import {RateList} from './RateList';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DepositRate': undefined;
  }
}

/** What the bank pays for each kind of deposit. */
export class DepositRate extends BaseScreen {
  private readonly pages = new Pages<Rate>({
    query: {},
    load: async ({offset}) => {
      const {data} = await Services.depositRates({offset});
      return {rows: data.depositRates ?? [], total: data.totalRecords ?? 0};
    },
    keyOf: ({depositType, depositTypeName, currency}) => `${depositType} ${depositTypeName} ${currency}`,
    length: 30,
  });

  override onShow() {
    this.pages.resume();
  }

  override render() {
    return <RateList pages={this.pages} />;
  }
}
