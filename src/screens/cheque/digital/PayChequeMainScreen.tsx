import {ScrollView} from 'react-native';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {DigitalChequeEntries} from './DigitalChequeEntries';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeMainScreen': undefined;
  }
}

/** The ways to digital cheques. */
export class PayChequeMainScreen extends BaseScreen {
  override render() {
    return (
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <ScrollView>
          <DigitalChequeEntries screen={this} />
        </ScrollView>
      </ScreenView>
    );
  }
}
