import {BaseScreen} from '../../core/BaseScreen';
import {Pages} from '../../core/Pages';
import {Services} from '../../server/Services';
import type {DepositRate as Rate} from '../../server/services/deposits';
import {currency, listOf, number, record, text, withDefault} from '../../util/readers';
import {RateList} from './RateList';
import {requireAnswer} from '../../server/errors';

/** Rows without a rate are left out. */
const readRates = listOf(
  record<Rate>(
    {
      depositTypeName: text,
      rate: number,
      currency,
      depositType: withDefault(text, '-'),
    },
    {},
  ),
);

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.DepositRate': undefined;
  }
}

/** Lists the interest rate of each kind of deposit. */
export class DepositRate extends BaseScreen {
  private readonly pages = new Pages<Rate>({
    query: {},
    load: async ({offset}) => {
      const {data} = await Services.depositRates({offset});
      return {rows: requireAnswer(readRates(data.depositRates)), total: number(data.totalRecords)};
    },
    length: 30,
  });

  override render() {
    return <RateList pages={this.pages} />;
  }
}
