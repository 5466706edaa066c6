import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {Navigation} from '../../platform/navigation';
import type {MenuItem} from '../../server/services/configuration';
import type {Widget} from '../../server/services/widgets';
import {listOf, record, text, withDefault} from '../../util/readers';

/** Whether the bank has widgets for the customer. */
export const hasWidgets = (): boolean =>
  PermissionUtils.userHasPermissions([Permissions.GET_USER_WIDGET_LIST, Permissions.GENERATE_SSO_TOKEN]);

export const canOpenWidgets = (): boolean => Navigation.isRegistered('kolva-mobileApp.WidgetWebViewScreen');

export const readWidgets = listOf(
  record<Widget>({title: text, startUrl: text, icon: withDefault(text, ''), clientId: text}, {}),
);

/** The page of a widget as an entry of the home menu. */
export const toMenuItem = ({title, startUrl, icon, clientId}: Widget): MenuItem => ({
  name: title,
  title,
  icon,
  flowId: '',
  urlId: startUrl,
  clientId,
});
