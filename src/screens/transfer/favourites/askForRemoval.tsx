/*
 * Opens a modal that asks whether the saved transfer with the given title is to be removed. "Yes"
 * runs the removal through carryOut, and "no" just closes the modal. Nothing is returned to the
 * caller, who learns of the removal through onRemoved, if that was passed.
 */
import {Image, StyleSheet} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {carryOut} from '../../../core/carryOut';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {Images} from '../../../theme/Images';
import {Typography} from '../../../theme/Typography';
import {replaceNamedPlaceholders} from '../../../util/placeholders';

/** Asks before a saved transfer is removed, and removes it. */
export const askForRemoval = (title: string, remove: () => Promise<void>, onRemoved?: () => void): void =>
  showModal({
    innerView: () => (
      <>
        <Image source={Images.modalImages.transferRemoveFromFavourites} style={styles.picture} />
        <CustomText fontWeight="bold" style={styles.line}>
          {i18n('transfer.removeFavouriteTransfer')}
        </CustomText>
        <CustomText style={styles.line}>
          {replaceNamedPlaceholders(i18n('transfer.removeFavouriteTransferConfirm'), {
            TRANSFER_NAME: `"${title}"`,
          })}
        </CustomText>
      </>
    ),
    // The buttons are built from the open sheet because both need it: "no" to close it, "yes" also
    // to tell carryOut which sheet is asking.
    buttons: sheet => (
      <ActionButtons
        title={i18n('general.yes')}
        onPress={() =>
          carryOut(remove, {
            asking: sheet,
            // The question closes before onRemoved runs, so the caller can close a sheet of its
            // own there or show something new.
            done: () => {
              sheet.close();
              onRemoved?.();
            },
          })
        }
        other={{title: i18n('general.no'), onPress: () => sheet.close()}}
      />
    ),
  });

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 100, height: 100, resizeMode: 'contain'},
  line: {...Typography.text, textAlign: 'center'},
});
