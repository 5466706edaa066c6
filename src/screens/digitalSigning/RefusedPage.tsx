import {Icon} from '../../components/basics/Icon';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {MessagePage} from './MessagePage';

/** Says that the bank no longer accepts the certificate on this phone, and what a new one means. */
export const RefusedPage = () => (
  <MessagePage
    picture={<Icon icon={Icons.warning} size={60} color={Colors.notificationAndDialog.warning} />}
    title={i18n('digitalSigning.refusedTitle')}
    message={i18n('digitalSigning.refusedMessage')}
  />
);
