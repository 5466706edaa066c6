import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {findProofFault, NO_PROOF, toSentProof} from '../../domain/accounts/cardProof';
import type {TypedCardInfo} from '../../domain/accounts/blockCard';
import {i18n} from '../../i18n/i18n';
import {FormSheet} from '../forms/FormScreen';
import {CardInfo} from '../inputs/CardInfo';

interface CardInfoFormProps {
  pan: string;
  sheet: OpenModal;
  /** If it returns a promise, further presses do nothing until that has ended. */
  onConfirm: (card: TypedCardInfo) => unknown;
}

/** Asks for the card details that only its owner knows. Closing the sheet discards the input. */
export const CardInfoForm = ({pan, sheet, onConfirm}: CardInfoFormProps) => {
  const form = useForm({
    first: NO_PROOF,
    check: findProofFault,
    done: proof => onConfirm({pan, ...toSentProof(proof)}),
    sheet,
  });
  return (
    <FormSheet form={form} other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}>
      <CardInfo form={form} pan={pan} />
    </FormSheet>
  );
};
