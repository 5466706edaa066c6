/*
 * Keeps one scanned code as the answer to a parameter, or shows a fixed value if the field is
 * read-only. Opening the field starts the camera in a full-screen modal; the first code read goes
 * into the state, and the modal closes after that. The form reads the code from the state through
 * `getValue`, with '' for no code.
 */
import {CustomCameraModalComponent} from '../../../components/camera/CustomCameraModalComponent';
import type {BpmsInputProps, BpmsInputValue} from '../../../components/inputs/formField/contract';
import {ChoiceField} from '../../../components/inputs/formField/ChoiceField';
import {FormField} from '../../../components/inputs/formField/FormField';
import {ReadOnlyField} from '../../../components/inputs/formField/ReadOnlyField';
import {showModal} from '../../../core/overlays/show';
import {BPMS} from '../../../store/constants/bpms';
import {Icons} from '../../../theme/Icons';

interface CustomBarcodeScannerComponentProps extends BpmsInputProps {
  defaultValue?: {values?: string | readonly string[] | null};
  /** What the field begins with: its own answer from before. */
  answered?: BpmsInputValue;
}

/** Asks for a code that the camera reads. */
export class CustomBarcodeScannerComponent extends FormField<
  BpmsInputValue,
  CustomBarcodeScannerComponentProps,
  {code: string}
> {
  /**
   * An earlier answer wins over nothing: `defaultValue` isn't used here, as it serves the
   * read-only field alone.
   */
  override state = {code: this.props.answered?.value ?? ''};

  getValue = (): BpmsInputValue => {
    const {id, required} = this.props;
    return {id, value: this.state.code, required};
  };

  override render() {
    const {type, title, required, defaultValue} = this.props;
    // The bank's value may be a list, which `String` joins with commas: ['12', '34'] is shown as
    // "12,34". Null becomes an empty text.
    if (type === BPMS.CONSTANT)
      return <ReadOnlyField label={title} value={String(defaultValue?.values ?? '')} />;
    return (
      <ChoiceField
        title={title}
        value={this.state.code}
        required={required}
        icon={Icons.bpms.barcode}
        onOpen={this.scan}
        onClear={required ? undefined : () => this.setState({code: ''})}
        {...this.inputProps}
      />
    );
  }

  /**
   * The promise is resolved by the modal's `onClose`, whether a code was read or not, so a caller
   * can wait for the end of the scan.
   */
  private readonly scan = () =>
    new Promise<void>(onClose =>
      showModal({
        title: this.props.title,
        headerVisible: false,
        fullScreen: true,
        roundBorders: false,
        closeOnBackdropClick: false,
        draggable: false,
        useScrollView: false,
        innerViewPadding: 0,
        backgroundColor: '#000000',
        innerView: sheet => (
          <CustomCameraModalComponent
            modalRef={sheet}
            onBarCodeRead={({data}) => {
              // The camera can report codes again while the modal is closing. Without this check a
              // late one would replace the code already taken.
              if (sheet.isClosing()) return;
              this.setError(false);
              // Closing waits for the state, so the field already has its code when the modal goes
              // away.
              this.setState({code: data}, () => sheet.close());
            }}
          />
        ),
        onClose,
      }),
    );
}
