import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {findProofFault, NO_PROOF, toSentProof} from '../../domain/accounts/cardProof';
import type {TypedCardInfo} from '../../domain/accounts/revokeCard';
import {i18n} from '../../i18n/i18n';
import {FormSheet} from '../forms/FormScreen';
import {CardInfo} from '../inputs/CardInfo';

interface CardInfoFormProps {
  pan: string;
  sheet: OpenModal;
  /** Further presses do nothing until the promise that it returns has ended. */
  onConfirm: (card: TypedCardInfo) => unknown;
}

/** Asks in a sheet for what only the owner of a card knows. What is typed lives as long as the form. */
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
