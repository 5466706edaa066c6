import {ScrollView} from 'react-native';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {ChequeEntry} from './ChequeEntry';
import {DigitalChequeEntries} from './digital/DigitalChequeEntries';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChequeManagementMenu': undefined;
  }
}

/** The ways to the customer's cheques, on paper and digital. */
export class ChequeManagementMenu extends BaseScreen {
  override render() {
    const [ownTitle, transferredTitle] = [i18n('cheque.chequeAndSheets'), i18n('cheque.transferredCheques')];
    return (
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <ScrollView>
          <ChequeEntry
            icon={Icons.cheque.chequeBook}
            title={ownTitle}
            description={i18n('cheque.descriptionInfo')}
            onPress={() => this.navigateTo('kolva-mobileApp.ChequeManagementScreen', {title: ownTitle})}
          />
          <ChequeEntry
            icon={Icons.cheque.chequeSheet}
            title={transferredTitle}
            description={i18n('cheque.receivedChequeInfo')}
            onPress={() =>
              this.navigateTo('kolva-mobileApp.ChequeManagementScreen', {
                title: transferredTitle,
                passProps: {forTransferred: true},
              })
            }
          />
          <DigitalChequeEntries screen={this} />
        </ScrollView>
      </ScreenView>
    );
  }
}
