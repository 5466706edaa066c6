/*
 * Opens a bottom sheet with a form of one field and saves the transfer under the title typed
 * there. The title goes out together with the accounts and the amount from the receipt. On success
 * the sheet closes and the caller gets the saved favourite; cancelling closes the sheet and
 * reports nothing.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {FormSheet} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm, type Draft} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {saveFavouriteTransfer, type FavouriteTransferItem} from '../../../domain/transfers/favourites';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {TRANSFERS} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Images} from '../../../theme/Images';
import {Typography} from '../../../theme/Typography';
import {convertNumbersToEnglish} from '../../../util/digits';

type Saved = Pick<FavouriteTransferItem, 'id' | 'title'>;

interface TitleFormProps {
  info: TransferReceiptInfo;
  /**
   * The sheet around the form, which the form closes itself, after saving or on cancel.
   */
  sheet: OpenModal;
  draft: Draft<{title: string}>;
  /** Checks again whether the transfer is saved. */
  reload: () => unknown;
  onSaved: (favourite: Saved) => void;
}

const TitleForm = ({info, sheet, draft, reload, onSaved}: TitleFormProps) => {
  const {amount, currency, source, destination, destinationOwnerFullName, transferType} = info;
  const form = useForm({
    first: {title: ''},
    // Digits in the title are converted to English ones first. The type is sent as the serverType
    // from the table, not under the name used in the app.
    submit: ({title}) =>
      saveFavouriteTransfer({
        title: convertNumbersToEnglish(title),
        type: TRANSFERS[transferType].serverType,
        amount,
        currency,
        source,
        destination,
        destinationName: destinationOwnerFullName,
      }),
    texts: 'exceptions.doneOnce',
    reload,
    // Runs only after a successful save. The caller needs the id to be able to remove the
    // favourite later.
    done: favourite => {
      sheet.close();
      onSaved(favourite);
    },
    sheet,
    draft,
  });
  return (
    <FormSheet
      leadsOn
      form={form}
      picture={Images.modalImages.transferAddToFavourites}
      button={i18n('general.save')}
      disable={form.state.values.title === ''}
      other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
    >
      <CustomText style={styles.help}>{i18n('transfer.favouriteTransferDescription').trim()}</CustomText>
      <CustomTextInput
        {...form.field('title')}
        placeholder={i18n('transfer.enterFavouriteTransferName')}
        maxLength={20}
      />
    </FormSheet>
  );
};

/** Asks for a title and saves the transfer under it. */
export const askForTitle = (props: Omit<TitleFormProps, 'sheet' | 'draft'>): void => {
  // Made once for each call and outside innerView, so that a form that is drawn or mounted anew
  // gets the same object. One made inside would lose what the form keeps in it.
  const draft = {};
  showModal({
    title: i18n('transfer.favouriteTransfer'),
    bottomSheet: true,
    comesBack: true,
    innerView: sheet => <TitleForm {...props} sheet={sheet} draft={draft} />,
  });
};

const styles = StyleSheet.create({
  help: {...Typography.text, textAlign: 'center'},
});
