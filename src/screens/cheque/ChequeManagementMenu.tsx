/*
 * Draws the menu that leads to paper and digital cheques. Both paper entries open the same screen,
 * and a prop tells it which of its two lists to show. The digital entries are drawn by their own
 * component, which gets this screen.
 */
import {ScrollView} from 'react-native';
import {MenuEntry} from '../../components/basics/MenuEntry';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {DigitalChequeEntries} from './digital/DigitalChequeEntries';

/**
 * `undefined` means that the menu is opened without props.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChequeManagementMenu': undefined;
  }
}

/** The ways to the customer's cheques, on paper and digital. */
export class ChequeManagementMenu extends BaseScreen {
  override render() {
    // Each title is used twice, on the entry and as the title of the screen behind it. The first
    // entry passes no props, so `forTransferred` is missing there and the screen shows the
    // customer's own books.
    const [ownTitle, transferredTitle] = [i18n('cheque.chequeAndSheets'), i18n('cheque.transferredCheques')];
    return (
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <ScrollView>
          <MenuEntry
            icon={Icons.cheque.chequeBook}
            title={ownTitle}
            description={i18n('cheque.descriptionInfo')}
            onPress={() => this.navigateTo('kolva-mobileApp.ChequeManagementScreen', {title: ownTitle})}
          />
          <MenuEntry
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
