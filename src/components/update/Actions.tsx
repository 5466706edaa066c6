import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {device} from '../../platform/device';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {CustomButton} from '../basics/CustomButton';
import {CustomButtonStyles as looks} from '../basics/CustomButtonStyles';
import {ReadFirst} from '../basics/ReadFirst';

interface ActionsProps {
  update: UpdateInfo;
  isUpdating: boolean;
  isModal: boolean;
  onIgnore: () => void;
  onCancel: () => void;
  /** Starts the update. */
  onSuccess: () => Promise<void>;
}

interface Action {
  title: TextKey;
  onPress: () => unknown;
}

const MainButton = ({title, onPress}: Action) => (
  <CustomButton title={i18n(title)} onPress={onPress} backgroundStyles={[looks.round, looks.primary]} />
);

const OtherButton = ({title, onPress}: Action) => (
  <CustomButton
    title={i18n(title)}
    onPress={onPress}
    backgroundStyles={looks.flat}
    textStyles={looks.textBase}
  />
);

const Choice = ({update, isUpdating, isModal, onIgnore, onCancel, onSuccess}: ActionsProps) => {
  if (isUpdating) return <OtherButton title="general.cancel" onPress={onCancel} />;
  if (!update.link && !update.forceUpdate)
    return isModal && <MainButton title="update.ok" onPress={onIgnore} />;
  const later = isModal ? 'update.notNow' : 'general.back';
  // Only Android lets an app close itself.
  const canIgnore = !update.forceUpdate || device.platformName === 'android';
  return (
    <>
      {update.link && <MainButton title="update.update" onPress={onSuccess} />}
      {canIgnore && (
        <OtherButton title={update.forceUpdate ? 'general.closeApplication' : later} onPress={onIgnore} />
      )}
    </>
  );
};

/** The buttons of the prompt. "Cancel" comes where "Update" was. */
export const Actions = (props: ActionsProps) => (
  <ReadFirst leadsOn step={String(props.isUpdating)}>
    <Choice {...props} />
  </ReadFirst>
);
