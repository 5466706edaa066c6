import {i18n} from '../i18n/i18n';
import {exitApp as endProcess} from '../platform/appExit';
import {clearUserDataFromGlobalStore} from '../store/customerData';
import {showAlert} from './overlays/show';

export const exitApp = (): void => {
  clearUserDataFromGlobalStore();
  endProcess();
};

export const confirmAppExit = (): void =>
  showAlert({
    title: i18n('login.exitAppAlertTitle'),
    message: i18n('login.areYouSure'),
    cancelable: true,
    buttons: [{text: i18n('general.yes'), style: 'danger', onPress: exitApp}, {text: i18n('general.no')}],
  });
