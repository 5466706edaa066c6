/*
 * Lists the reports that the customer may see and opens the chosen one by one of three ways: a
 * screen of its own, a filter screen, or the list at once. The first two pass just a title, while
 * the list needs the report itself.
 */
import {ScrollView} from 'react-native';
import {MenuEntry} from '../../components/basics/MenuEntry';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {reports} from './reports';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferReports': undefined;
  }
}

/** The menu of all reports. */
export class TransferReports extends BaseScreen {
  /**
   * Worked out once for each instance of the screen, so a later change of permissions doesn't
   * alter a menu that is already open.
   */
  private readonly offered = reports.filter(({component}) =>
    PermissionUtils.componentCanBeDisplayed(component),
  );

  override render() {
    return (
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <ScrollView>
          {this.offered.map(entry => (
            <MenuEntry
              key={entry.title}
              icon={entry.icon}
              title={i18n(entry.title)}
              onPress={() => this.open(entry)}
            />
          ))}
        </ScrollView>
      </ScreenView>
    );
  }

  /**
   * The order decides: a screen of its own goes before a filter screen. The card transactions have
   * a filterScreen, so their form opens first and leads to the list after a search.
   */
  private open(entry: (typeof reports)[number]): void {
    const title = i18n(entry.title);
    if ('ownScreen' in entry) this.navigateTo(entry.ownScreen, {title});
    else if (entry.filterScreen) this.navigateTo(entry.filterScreen, {title: i18n('general.advanceSearch')});
    else this.navigateTo('kolva-mobileApp.ReportDetails', {title, passProps: {selectedReport: entry}});
  }
}
