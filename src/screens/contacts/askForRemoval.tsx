/*
 * Opens a modal with a picture, the question and two buttons. Removal starts only from the first
 * button and runs through carryOut; cancelling closes the sheet without calling `remove`. The
 * function returns at once, so the caller learns of a success only through `onRemoved`.
 */
import {Image, StyleSheet} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CustomText} from '../../components/basics/CustomText';
import {carryOut} from '../../core/carryOut';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Images} from '../../theme/Images';
import {Typography} from '../../theme/Typography';

/** Asks before something is taken out of the contact book, and does it. */
export const askForRemoval = (
  question: string,
  remove: () => Promise<string>,
  onRemoved: (contactId: string) => unknown,
): void =>
  showModal({
    title: i18n('general.remove'),
    innerView: () => (
      <>
        <Image source={Images.modalImages.recycleBin} style={styles.picture} />
        <CustomText style={styles.question}>{question}</CustomText>
      </>
    ),
    // The buttons are built from the sheet they stand on, which both of them need in order to
    // close it.
    buttons: sheet => (
      <ActionButtons
        title={i18n('general.remove')}
        onPress={() =>
          carryOut(remove, {
            asking: sheet,
            // The sheet is closed first, so that `onRemoved` may leave the screen beneath it.
            done: contactId => {
              sheet.close();
              onRemoved(contactId);
            },
          })
        }
        other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
      />
    ),
  });

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 100, height: 100, resizeMode: 'contain'},
  question: {...Typography.text, textAlign: 'center'},
});
