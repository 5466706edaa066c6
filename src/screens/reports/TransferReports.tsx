import {ScrollView} from 'react-native';
import {MenuEntry} from '../../components/basics/MenuEntry';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import type {Report} from './Report';
import {reports} from './reports';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferReports': undefined;
  }
}

/** The ways to all reports. */
export class TransferReports extends BaseScreen {
  private readonly offered = reports.filter(({component}) =>
    PermissionUtils.componentCanBeDisplayed(component),
  );

  override render() {
    return (
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <ScrollView>
          {this.offered.map(selectedReport => (
            <MenuEntry
              key={selectedReport.url}
              icon={selectedReport.icon}
              title={i18n(selectedReport.title)}
              onPress={() => this.open(selectedReport)}
            />
          ))}
        </ScrollView>
      </ScreenView>
    );
  }

  private open(selectedReport: Report): void {
    const {title, filterScreen} = selectedReport;
    if (filterScreen) this.navigateTo(filterScreen, {title: i18n('general.advanceSearch')});
    else this.navigateTo('kolva-mobileApp.ReportDetails', {title: i18n(title), passProps: {selectedReport}});
  }
}
