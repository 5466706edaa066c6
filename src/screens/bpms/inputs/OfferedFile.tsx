/*
 * Shows a file that came with the form and hands it to `saveFile` when pressed. The content is
 * already in the value, so a press fetches nothing. When there is no content, only a read-only
 * field with the file's name is left.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {ReadOnlyField} from '../../../components/inputs/formField/ReadOnlyField';
import {showError, showSuccess} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {saveFile} from '../../../platform/saveFile';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {toFileName} from '../../../util/fileNames';

/** A file that the bank sends. */
export interface OfferedFileValue {
  fileName?: string;
  /** The extension of its name. */
  fileType?: string;
  /** The content as Base64, sometimes wrapped in a list. */
  values?: string | readonly string[] | null;
}

/**
 * The press handler doesn't look at the promise, so a failed save has to be caught here to reach
 * the customer as a message.
 */
const downloadBase64 = async (name: string, content: string): Promise<void> => {
  try {
    // A falsy result is neither success nor failure: no message appears.
    if (await saveFile({name, content}))
      showSuccess(i18n('general.success'), i18n('bpms.downloadFileSuccessfully'));
  } catch {
    showError(i18n('general.error'), i18n('bpms.downloadFileError'));
  }
};

/** A file that the bank gives with a form: a press saves it. */
export const OfferedFile = ({label, file = {}}: {label?: string; file?: OfferedFileValue}) => {
  const {fileName, fileType, values} = file;
  // Flattening makes both forms alike: 'aGk=' and ['aGk='] each give 'aGk='. Of a longer list only
  // the first entry is used; null or an empty list gives undefined.
  const [content] = [values ?? []].flat();
  // An empty text ends here too, so the press below has content to save.
  if (!content) return <ReadOnlyField label={label} value={fileName} />;
  const name = toFileName(fileName, fileType);
  return (
    <>
      <CustomText style={styles.label}>{label}</CustomText>
      <Touchable style={styles.link} onPress={() => downloadBase64(name, content)}>
        <Icon icon={Icons.bpms.downloadFile} size={20} color={CustomerColors.primary} />
        <CustomText number style={styles.name}>
          {name}
        </CustomText>
      </Touchable>
    </>
  );
};

const styles = StyleSheet.create({
  label: {...Typography.row, color: Colors.textDark2},
  link: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, minHeight: Constants.touchHeight},
  name: {...Typography.text, flexShrink: 1, color: CustomerColors.primary},
});
