/*
 * Opens a bottom sheet in which the customer gives a bill a title, and stores both as a favourite
 * on the device. `showAddToFavoritesModal` makes the draft and the sheet, `TitleForm` checks and
 * submits the title through `useForm`, and the list that results goes back to the caller through
 * `onAdded`.
 */
import {missingFault} from '../../../../components/forms/fieldFaults';
import {FormSheet} from '../../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../../components/inputs/CustomTextInput';
import {useForm, type Draft} from '../../../../core/Form';
import type {OpenModal} from '../../../../core/overlays/modalOptions';
import {showModal} from '../../../../core/overlays/show';
import {i18n} from '../../../../i18n/i18n';
import type {BillPaymentResult} from '../../../../server/services/bills';
import {Images} from '../../../../theme/Images';
import {addFavoriteBill, type FavoriteBillItem} from './favoriteBills';

type PaidBill = Pick<BillPaymentResult, 'billId' | 'type'>;

interface TitleFormProps {
  bill: PaidBill;
  sheet: OpenModal;
  draft: Draft<{title: string}>;
  onAdded: (favorites: FavoriteBillItem[]) => void;
}

const TitleForm = ({bill: {billId, type}, sheet, draft, onAdded}: TitleFormProps) => {
  const form = useForm({
    first: {title: ''},
    check: ({title}) => ({title: missingFault(title, 'validation.titleMustBeValue')}),
    // Favourites keep the bill id as text, hence the conversion. If the id is in the list already,
    // the entry there keeps its old title.
    submit: ({title}) => addFavoriteBill({billId: String(billId), title, type}),
    done: favorites => {
      sheet.close();
      onAdded(favorites);
    },
    sheet,
    draft,
  });
  return (
    <FormSheet
      leadsOn
      form={form}
      picture={Images.modalImages.billAddToFavourites}
      help={i18n('bill.favorites.addToFavoritesDetail')}
    >
      <CustomTextInput {...form.field('title')} placeholder={i18n('bill.favorites.addTitleForBill')} />
    </FormSheet>
  );
};

/** The customer names a bill that they will pay again. */
export const showAddToFavoritesModal = (bill: PaidBill, onAdded: TitleFormProps['onAdded']): void => {
  // Made outside `innerView`, so that each render of the sheet gets the same object. One made
  // inside would be new each time and lose what it holds.
  const draft = {};
  showModal({
    title: i18n('bill.favorites.addToFavorites'),
    bottomSheet: true,
    comesBack: true,
    innerView: sheet => <TitleForm bill={bill} sheet={sheet} draft={draft} onAdded={onAdded} />,
  });
};
