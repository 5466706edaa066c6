import {MenuEntry} from '../../../components/basics/MenuEntry';
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n} from '../../../i18n/i18n';
import type {CurrentScreen} from '../../../store/CurrentScreen';
import {Icons} from '../../../theme/Icons';

const ENTRIES = [
  {name: 'register', permission: ComponentNames.issueCheque, inquiry: 'inquiryChequeByIssuer'},
  {name: 'approveOrDeny', permission: ComponentNames.acceptOrRejectCheque, inquiry: 'inquiryChequeByHolder'},
  {name: 'transfer', permission: ComponentNames.transferCheque, inquiry: 'inquiryChequeTransfer'},
] as const;

/** What the customer may do with digital cheques. */
export const DigitalChequeEntries = ({screen}: {screen: Pick<CurrentScreen, 'navigateTo'>}) =>
  ENTRIES.filter(({permission}) => PermissionUtils.componentCanBeDisplayed(permission)).map(
    ({name, inquiry}) => (
      <MenuEntry
        key={name}
        icon={Icons.payCheque[name]}
        title={i18n(`payCheque.mainMenuItems.${name}.title`)}
        description={i18n(`payCheque.mainMenuItems.${name}.description`)}
        onPress={() =>
          screen.navigateTo('kolva-mobileApp.PayChequeSayadIdCheckScreen', {
            title: i18n(`payCheque.screens.${name}.title`),
            passProps: {inquiry},
          })
        }
      />
    ),
  );
