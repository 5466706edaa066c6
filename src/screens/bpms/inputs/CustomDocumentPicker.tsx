/*
 * Lets the customer choose a file or a picture, checks it, reads its content and keeps it as the
 * answer. A press leads from the list of sources through `attempt` to one of the pickers, and from
 * there to `take`, which checks the file before it reads it. `file` and `refusal` are never both
 * set: a file that is taken clears the refusal, and `empty` drops the file when it sets one. A
 * read-only field skips all this and offers the bank's file instead.
 */
import {Image, StyleSheet} from 'react-native';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {BpmsInputProps, BpmsInputValue} from '../../../components/inputs/formField/contract';
import {FormField} from '../../../components/inputs/formField/FormField';
import {showActions, type ActionListItem} from '../../../components/overlays/ActionListModal';
import {showAlert, showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {filePicker, type PickedFile, type Refused} from '../../../platform/filePicker';
import type {BpmsFileValue} from '../../../server/services/bpmsForms';
import {BPMS} from '../../../store/constants/bpms';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {getFileErrors, readFileRules} from './fileRules';
import {OfferedFile, type OfferedFileValue} from './OfferedFile';

export type FileAnswer = BpmsInputValue<BpmsFileValue | ''>;

interface CustomDocumentPickerProps extends BpmsInputProps {
  componentType?: 'file' | 'image';
  /** The file that a read-only field offers for download. */
  defaultValue?: OfferedFileValue;
  /** What the field begins with: its own answer from before. */
  answered?: FileAnswer;
}

interface State {
  file?: BpmsFileValue;
  /** Why the last chosen file was rejected. */
  refusal: string;
  isReading: boolean;
}

/**
 * The picker reports a missing permission as one of these strings instead of a file; each has its
 * own text for the alert.
 */
const REFUSALS: Record<Refused, TextKey> = {
  'camera refused': 'billPaymentScreen.neverAskAgain',
  'storage refused': 'bpms.allowStorage',
};

/** A file or a picture that goes to the bank with a form. */
export class CustomDocumentPicker extends FormField<FileAnswer, CustomDocumentPickerProps, State> {
  /**
   * An answer without a file has the value '', which `||` turns into undefined, so that the state
   * knows a single form of "no file".
   */
  override state: State = {file: this.props.answered?.value || undefined, refusal: '', isReading: false};

  override getType = () => 'file' as const;

  /** A refused file holds the form up: the customer would think that it was sent. */
  override getError(): boolean {
    return this.state.refusal !== '' || super.getError();
  }

  getValue = (): FileAnswer => {
    const {id, required} = this.props;
    return {id, value: this.state.file ?? '', required};
  };

  override render() {
    const {type, title, required, defaultValue} = this.props;
    if (type === BPMS.CONSTANT) return <OfferedFile label={title} file={defaultValue} />;
    const {file, refusal, isReading} = this.state;
    // The refusal is shown only if `inputProps` brings no error of its own.
    const {error = refusal, ref} = this.inputProps;
    // The part before the slash decides: "image/png" is a picture, "application/pdf" isn't.
    // Without a file this is false. With a picture, a press on the field opens the preview, and
    // the attachment button remains the way to replace it.
    const isPicture = file?.fileType.split('/')[0] === 'image';
    const attach = {icon: Icons.bpms.attachment, onPress: this.askForSource, accessibilityLabel: title};
    const preview = {
      icon: Icons.bpms.previewImage,
      onPress: this.showImagePreview,
      accessibilityLabel: file?.fileName,
    };
    return (
      <>
        <CustomTextInput
          editable={false}
          number
          value={file?.fileName ?? ''}
          placeholder={title}
          required={required}
          buttons={isPicture ? [preview, attach] : [attach]}
          onPress={isPicture ? this.showImagePreview : this.askForSource}
          clearButton={!required}
          onClearButtonPress={() => this.empty()}
          ref={ref}
          displayError={error !== ''}
          error={error}
        />
        <ScreenLoader loading={isReading} waitsForPhone />
      </>
    );
  }

  private listSources(): ActionListItem[] {
    const {componentType} = this.props;
    const source = (text: string, icon: string, choose: () => Promise<void>): ActionListItem => ({
      text,
      icon,
      // Each source runs inside `attempt`, so that a picker that fails ends as a message in the
      // field and not as an unhandled rejection.
      onPress: () => this.attempt(choose),
    });
    const pictures = [
      source(i18n('general.camera'), Icons.camera, this.takePicture),
      source(i18n('general.gallery'), Icons.picture, this.pickPicture),
    ];
    const documents = [source(i18n('general.files'), Icons.bpms.attachment, this.pickDocument)];
    // Each kind leaves out the sources of the other: 'file' has no camera or gallery, 'image' no
    // documents. Without a `componentType` all three are offered.
    return [
      ...(componentType === 'file' ? [] : pictures),
      ...(componentType === 'image' ? [] : documents),
      {text: i18n('general.cancel'), icon: Icons.close, color: Colors.textDark2},
    ];
  }

  private readonly askForSource = () => showActions(this.listSources());

  /** Choosing fails if there is no camera or the file no longer exists: the field then says so. */
  private async attempt(choose: () => Promise<void>): Promise<void> {
    try {
      await choose();
    } catch {
      // This also catches a failed read in `take`. The file chosen before is dropped too, so the
      // form can't send it in place of the one that failed.
      this.empty(i18n('exceptions.document.empty_file_error'));
    }
  }

  private readonly takePicture = async () => {
    const picture = await filePicker.takePicture(readFileRules());
    // Anything but a string is a picture or a cancelled choice, and `take` handles both. A string
    // means a missing permission: the alert leads to the settings, and the field keeps what it
    // had.
    if (typeof picture !== 'string') return this.take(picture);
    showAlert({
      message: i18n(REFUSALS[picture]),
      buttons: [
        {text: i18n('general.settings'), style: 'primary', onPress: () => filePicker.openSettings()},
        {text: i18n('general.cancel')},
      ],
    });
  };

  private readonly pickDocument = async () => {
    const document = await filePicker.pickFile(readFileRules().types);
    if (document) await this.take(document);
    else this.empty();
  };

  private readonly pickPicture = async () => this.take(await filePicker.pickPicture(readFileRules()));

  /** If the customer cancels the choice, the previous file stays, and a refused one is forgotten. */
  private async take(picked: PickedFile | undefined): Promise<void> {
    if (!picked) return this.setState({refusal: ''});
    // The check comes before the read, so the content of a refused file is never loaded. If
    // several rules are broken, the message has one line for each.
    const errors = getFileErrors(picked, readFileRules());
    if (errors.length > 0) return this.empty(errors.join('\n'));
    // The loader covers the form, so that it can't be sent before the whole file is read.
    this.setState({isReading: true});
    try {
      const content = await picked.read();
      this.setError(false);
      // The content goes into a list with one entry, the form in which the answer is sent and from
      // which the preview takes `values[0]`.
      this.setState({file: {fileName: picked.name, fileType: picked.type, values: [content]}, refusal: ''});
    } finally {
      // Runs after a failed read as well, since the loader would otherwise cover the form for
      // good. The failure itself goes on to `attempt`.
      this.setState({isReading: false});
    }
  }

  /**
   * Serves both the clear button, with no refusal, and a rejected file. Removing the field's error
   * doesn't let a rejected file pass, because `getError` also looks at the refusal.
   */
  private empty(refusal = ''): void {
    this.setError(false);
    this.setState({file: undefined, refusal});
  }

  private readonly showImagePreview = () => {
    const {fileName, fileType, values} = this.state.file ?? {};
    if (!values) return;
    // The content is Base64 text, so the picture can be shown straight from memory: for
    // "image/png" the address begins with "data:image/png;base64,".
    const source = {uri: `data:${fileType};base64,${values[0]}`};
    showModal({
      title: fileName,
      innerView: () => <Image source={source} resizeMode="contain" alt={fileName} style={styles.preview} />,
    });
  };
}

const styles = StyleSheet.create({
  preview: {alignSelf: 'center', width: 300, height: 300, maxWidth: '100%', backgroundColor: Colors.gray},
});
