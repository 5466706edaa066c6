import {Permissions} from '../../core/permissions/Permissions';
import {PermissionUtils} from '../../core/PermissionUtils';
import {Navigation} from '../../platform/navigation';
import type {MenuItem} from '../../server/services/configuration';
import type {Widget} from '../../server/services/widgets';

export const mayUseWidgets = (): boolean =>
  PermissionUtils.userHasPermissions([Permissions.GET_USER_WIDGET_LIST, Permissions.GENERATE_SSO_TOKEN]) &&
  Navigation.isRegistered('kolva-mobileApp.WidgetWebViewScreen');

/** The page of a widget as an entry of the home menu. */
export const toMenuItem = ({title, startUrl, icon, clientId}: Widget): MenuItem => ({
  name: title,
  title,
  icon,
  flowId: '',
  urlId: startUrl,
  clientId,
});
