/*
 * Lets the customer enter a card number on a picture of the card, shows whose card it is, and
 * saves it. The number may come from the clipboard, the keyboard or the camera, and all three end
 * in the one pan state, from which the card front, the owner lookup and the saving read. The owner
 * is asked for once the number has a valid format, and the add button stays disabled until the
 * owner is there. Saving runs through carryOut, which reports its loading and its outcome to the
 * place made here; a refusal then stands under the card until the number changes or a new attempt
 * begins.
 */
import {useEffect, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {carryOut} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {wordsOf, type ActionPlace} from '../../core/tellOutcome';
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {ClipboardUtils} from '../../domain/accounts/ClipboardUtils';
import {i18n} from '../../i18n/i18n';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {isPanNumberFormat} from '../../util/cards';
import {useOwner} from '../accounts/useOwner';
import {bankOf, CARD_RADIUS, CardFront} from '../accounts/slider/cards/CardFront';
import {FaceBox} from '../accounts/slider/FaceBox';
import {NameText} from '../accounts/slider/NicknameLine';
import {faceHeight} from '../accounts/slider/SliderStyles';
import {ActionButtons} from '../basics/ActionButtons';
import {CustomText} from '../basics/CustomText';
import {Loader} from '../basics/Loader';
import {TryAgainButton} from '../basics/TryAgainButton';
import {CardScanner} from '../camera/CardScanner';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {LinkButton} from '../basics/LinkButton';
import {ShakingText} from '../otp/ShakingText';

interface AddCardProps {
  sheet: OpenModal;
  /**
   * Gets the saved card. Closing the sheet is left to the caller, since nothing here does it after
   * a success.
   */
  onSaveNewCard: (card: CardItem) => void;
}

const PATTERN = '____   ____   ____   ____';

/** A card of any bank joins those that the customer pays from: its number is typed onto it, or read by the camera. */
export const AddCard = ({sheet, onSaveNewCard}: AddCardProps) => {
  const [pan, setPan] = useState('');
  // Follows the showLoading and hideLoading of the place below, and is set nowhere else.
  const [isSaving, setSaving] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  // A half-typed number is passed on as undefined, so the lookup gets a number only when its
  // format is valid.
  const owner = useOwner('CARD', isPanNumberFormat(pan) ? pan : undefined);
  useEffect(() => {
    // The clipboard answers later, when the customer may already have typed. The updater therefore
    // looks at the number of that moment: a typed one stays, and the copied one fills only an
    // empty field.
    void ClipboardUtils.getCardFromClipboard().then(copied => copied && setPan(typed => typed || copied));
  }, []);

  // Shared by typing and scanning. A refusal was about the former number, so it goes when the
  // number changes. A failed scan passes an empty string, which brings back the empty card with
  // its help.
  const take = (digits: string) => {
    setRefusal(undefined);
    setPan(digits);
  };
  // Made once and kept in state, so the same object serves every render. Its functions hold the
  // sheet of the first render; the state setters never change, so they can't go stale.
  const [place] = useState<ActionPlace>(() => ({
    showLoading: () => {
      setSaving(true);
      setRefusal(undefined);
      sheet.showLoading();
    },
    hideLoading: () => {
      setSaving(false);
      sheet.hideLoading();
    },
    // Asked when the outcome arrives, not when the saving starts: a text under the card would
    // vanish with a closing sheet, so the sheet itself tells it then.
    tell: outcome => (sheet.isClosing() ? sheet.tell(outcome) : setRefusal(wordsOf(outcome).text)),
    setUnread: isUnread => sheet.setUnread(isUnread),
  }));
  const save = () =>
    carryOut(() => CardUtils.saveCard(pan, owner.data?.fullName ?? ''), {
      place,
      texts: CardUtils.whyNotSaved,
      name: i18n('paymentScreen.addCard'),
      done: onSaveNewCard,
    });

  // A refused saving goes before a failed owner lookup. The button to try again depends on the
  // lookup's error alone, so it may stand below either text.
  const failure = refusal ?? (owner.error ? ExceptionMessageResolver.getMessage(owner.error) : undefined);
  // Serves only to draw the front and to find the bank's logo; the saving takes pan itself.
  const card = {id: '', pan};
  return (
    <>
      <LinkButton
        icon={Icons.scan}
        title={i18n('paymentScreen.scanCard')}
        onPress={() => CardScanner.show({onCardScannerCompleted: take, onCardScannerFailed: () => take('')})}
      />
      <View style={styles.place}>
        <FaceBox radius={CARD_RADIUS}>
          {pan ? (
            <CardFront
              cardItem={card}
              watermark={bankOf(card).logo}
              nameLine={
                owner.loading ? (
                  <Loader loading width={50} height={20} />
                ) : (
                  <NameText>{owner.data?.fullName}</NameText>
                )
              }
            />
          ) : (
            <View style={styles.empty}>
              <CustomText maxFontSizeMultiplier={1.3} style={styles.help}>
                {i18n('accountInfoScreen.addCardHelp')}
              </CustomText>
              <CustomText resizable={false} fontWeight="bold" style={styles.pattern}>
                {PATTERN}
              </CustomText>
            </View>
          )}
          <CustomTextInput
            type="card"
            value={pan}
            isTried={failure !== undefined}
            onChangeText={(_, digits = '') => {
              // Only the second argument counts, and a missing one empties the card. The number is
              // stored before the check, so it is kept whether or not the keyboard goes.
              take(digits);
              // The keyboard hides why nothing goes on.
              if (isPanNumberFormat(digits)) Keyboard.dismiss();
            }}
            autoFocus
            caretHidden
            keyboardType="number-pad"
            customLabel={i18n('accountInfoScreen.panNumber')}
            displayLabel={false}
            inputStyles={styles.input}
            backgroundStyles={StyleSheet.absoluteFill}
          />
        </FaceBox>
      </View>
      {failure && (
        <ShakingText shakes={1} style={styles.failure}>
          {failure}
        </ShakingText>
      )}
      {owner.error !== undefined && <TryAgainButton onPress={owner.retry} />}
      <ActionButtons
        leadsOn
        title={i18n('general.add')}
        isWorking={isSaving}
        disable={owner.data === undefined}
        onPress={save}
      />
    </>
  );
};

const styles = StyleSheet.create({
  place: {alignItems: 'center'},
  empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.cards, padding: Spacing.edge},
  help: {...Typography.row, textAlign: 'center', color: Colors.textDark2},
  pattern: {fontSize: Typography.addCardPan},
  /** Lies over all of the card, which shows what is typed. Of the field itself only the border is seen. */
  input: {
    height: faceHeight,
    borderRadius: CARD_RADIUS,
    backgroundColor: 'transparent',
    color: 'transparent',
  },
  failure: {
    ...Typography.row,
    marginVertical: Spacing.cards,
    textAlign: 'center',
    color: Colors.failedTextColor,
  },
});
