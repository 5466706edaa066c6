import {useEffect, useRef, useState} from 'react';
import {StyleSheet, TextInput, View} from 'react-native';
import {carryOut} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showError} from '../../core/overlays/show';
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
import {replaceNamedPlaceholders} from '../../util/placeholders';
import {useOwner} from '../accounts/useOwner';
import {bankOf, CARD_RADIUS, CardFront} from '../accounts/slider/cards/CardFront';
import {FaceBox} from '../accounts/slider/FaceBox';
import {NameText} from '../accounts/slider/NicknameLine';
import {ActionButtons} from '../basics/ActionButtons';
import {CustomText} from '../basics/CustomText';
import {Loader} from '../basics/Loader';
import {TryAgainButton} from '../basics/TryAgainButton';
import {CardScanner} from '../camera/CardScanner';
import {isFull, takeEntry} from '../inputs/textInput/entry';
import {FOCUS_COLOR} from '../inputs/textInput/FieldBox';
import {OldText} from '../inputs/textInput/OldText';
import {LinkButton} from '../basics/LinkButton';
import {ShakingText} from '../otp/ShakingText';

interface AddCardProps {
  sheet: OpenModal;
  onSaveNewCard: (card: CardItem) => void;
}

const CARD = {type: 'card'} as const;
const PATTERN = '____   ____   ____   ____';

/** A card of any bank joins those that the customer pays from: its number is typed onto it, or read by the camera. */
export const AddCard = ({sheet, onSaveNewCard}: AddCardProps) => {
  const [pan, setPan] = useState('');
  const [old] = useState(() => new OldText());
  const isTouched = useRef(false);
  const [selection, setSelection] = useState<{start: number; end: number}>();
  const [isSaving, setSaving] = useState(false);
  const [refusal, setRefusal] = useState<string>();
  const [isTyping, setTyping] = useState(false);
  const owner = useOwner('CARD', isPanNumberFormat(pan) ? pan : undefined);
  useEffect(() => {
    void ClipboardUtils.getCardFromClipboard().then(copied => copied && setPan(typed => typed || copied));
  }, []);

  const take = (typed: string, before = ''): string | undefined => {
    const entry = takeEntry(typed, {...CARD, before});
    if ('refused' in entry) {
      showError(i18n('general.error'), replaceNamedPlaceholders(i18n(entry.refused), entry));
      return undefined;
    }
    const {digits = ''} = entry;
    setRefusal(undefined);
    setPan(digits);
    return digits;
  };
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

  const failure = refusal ?? (owner.error ? ExceptionMessageResolver.getMessage(owner.error) : undefined);
  const type = (typed: string) => {
    const isTried = failure !== undefined;
    isTouched.current = false;
    const {typed: text, before} = old.leaveOut(
      {before: pan, caret: pan.length, typed},
      {isTried, givesWay: isFull(pan, CARD)},
    );
    const accepted = take(text, before);
    if (accepted !== undefined) old.keep(accepted, before);
  };
  const card = {id: '', pan};
  return (
    <>
      <LinkButton
        icon={Icons.scan}
        title={i18n('paymentScreen.scanCard')}
        onPress={() => CardScanner.show({onCardScannerCompleted: take, onCardScannerFailed: () => take('')})}
      />
      <View
        style={styles.place}
        onStartShouldSetResponderCapture={() => {
          isTouched.current = true;
          old.begin();
          return false;
        }}
      >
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
          <TextInput
            value={pan}
            onChangeText={type}
            selection={selection}
            onSelectionChange={({
              nativeEvent: {
                selection: {start, end},
              },
            }) => {
              // Nobody sees the caret: a touch leaves it at the end.
              const isMoved = isTouched.current && start === end && end < pan.length;
              setSelection(isMoved ? {start: pan.length, end: pan.length} : undefined);
            }}
            autoFocus
            autoComplete="off"
            caretHidden
            keyboardType="number-pad"
            inputAccessoryViewButtonLabel={i18n('general.close')}
            accessibilityLabel={i18n('accountInfoScreen.panNumber')}
            onFocus={() => setTyping(true)}
            onBlur={() => setTyping(false)}
            style={styles.input}
          />
          {isTyping && <View style={styles.focus} />}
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
  /** Lies over all of the card: what it holds is drawn there. */
  input: {...StyleSheet.absoluteFill, opacity: 0},
  focus: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: FOCUS_COLOR,
    borderRadius: CARD_RADIUS,
    pointerEvents: 'none',
  },
  failure: {
    ...Typography.row,
    marginVertical: Spacing.cards,
    textAlign: 'center',
    color: Colors.failedTextColor,
  },
});
