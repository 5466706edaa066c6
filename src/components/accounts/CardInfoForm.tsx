import type {ReactNode} from 'react';
import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {findProofFault, knownProof, toSentProof} from '../../domain/accounts/cardProof';
import type {TypedCardInfo} from '../../domain/accounts/blockCard';
import type {CardItem} from '../../domain/accounts/CardItem';
import {i18n} from '../../i18n/i18n';
import {FormSheet} from '../forms/FormScreen';
import {CardInfo} from '../inputs/CardInfo';

interface CardInfoFormProps {
  card: CardItem;
  /** Above the fields: what the details are asked for. */
  children?: ReactNode;
  sheet: OpenModal;
  /** If it returns a promise, further presses do nothing until that has ended. */
  onConfirm: (info: TypedCardInfo) => unknown;
}

/** Asks for the card details that only its owner knows. Closing the sheet discards the input. */
export const CardInfoForm = ({card, children, sheet, onConfirm}: CardInfoFormProps) => {
  const form = useForm({
    first: knownProof(card),
    check: findProofFault,
    done: proof => onConfirm({pan: card.pan, ...toSentProof(proof)}),
    sheet,
  });
  return (
    <FormSheet form={form} other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}>
      {children}
      <CardInfo form={form} pan={card.pan} />
    </FormSheet>
  );
};
