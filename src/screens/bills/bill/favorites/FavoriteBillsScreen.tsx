/*
 * Puts the list of named bills on a screen of its own and passes the chosen bill id to the
 * callback of whoever opened it.
 */
import {BaseScreen} from '../../../../core/BaseScreen';
import {FavoriteBills} from './FavoriteBills';

interface FavoriteBillsProps {
  getBillIdFromModal: (billId: string) => void;
}

declare module '../../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FavoriteBillsScreen': FavoriteBillsProps;
  }
}

/** Hands back the bill id of the bill that the customer chooses. */
export class FavoriteBillsScreen extends BaseScreen<FavoriteBillsProps> {
  override render() {
    return <FavoriteBills onChoose={this.choose} />;
  }

  /**
   * An arrow function, so that `this` is still the screen when `FavoriteBills` calls it.
   */
  private readonly choose = (billId: string) => {
    this.props.getBillIdFromModal(billId);
    this.navigationPop();
  };
}
