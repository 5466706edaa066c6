import {useEffect} from 'react';
import {Image, StyleSheet, type ImageSourcePropType} from 'react-native';
import {carryOut} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import type {FailureTexts} from '../../core/tellOutcome';
import {i18n} from '../../i18n/i18n';
import {isInSight} from '../../platform/presence';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {ActionButtons} from '../basics/ActionButtons';
import {CustomText} from '../basics/CustomText';

interface QuestionProps {
  picture?: ImageSourcePropType;
  question?: string;
  /** What else there is to say. */
  explanation?: string;
}

export const Question = ({picture, question, explanation}: QuestionProps) => (
  <>
    {picture !== undefined && <Image source={picture} resizeMode="contain" style={styles.picture} />}
    <CustomText fontWeight="bold" style={styles.line}>
      {question}
    </CustomText>
    {explanation !== undefined && <CustomText style={styles.line}>{explanation}</CustomText>}
  </>
);

/** Starts to watch for something, and returns a function that ends this. */
type Watch = (onHappened: () => void) => () => void;

const CloseWhen = ({happens, sheet}: {happens: Watch; sheet: OpenModal}) => {
  useEffect(() => happens(() => sheet.close()), [happens, sheet]);
  return null;
};

export interface AskedBefore<Result> extends QuestionProps {
  title?: string;
  yes?: string;
  no?: string;
  /** What the customer reads if the end of the session has prevented it. Default: the question. */
  name?: string;
  /** Identifies the action if it can also be started elsewhere, see `carryOut`. Default: the question. */
  about?: unknown;
  /** When the question may no longer be true: it closes unanswered. */
  until?: Watch;
  act: () => Promise<Result>;
  texts?: FailureTexts;
  /** Loads again what the action changes. Also runs after an unknown outcome. */
  reload?: () => unknown;
  done?: (result: Result) => unknown;
  /**
   * What follows an unknown outcome. 'asksAgain' stays at the question, where answering it once more does no harm;
   * otherwise the question closes, and this leads the customer on.
   */
  unanswered: 'asksAgain' | (() => unknown);
}

/** Asks before something is done that can't be undone, and does it. What goes wrong is said in the same sheet. */
export const askBefore = <Result,>({
  title,
  yes = i18n('general.yes'),
  no = i18n('general.no'),
  name,
  about,
  until,
  act,
  texts,
  reload,
  done,
  unanswered,
  ...question
}: AskedBefore<Result>): void => {
  const words = [question.question, question.explanation].filter(Boolean).join('\n');
  showModal({
    title,
    innerView: sheet => (
      <>
        <Question {...question} />
        {until && <CloseWhen happens={until} sheet={sheet} />}
      </>
    ),
    buttons: sheet => (
      <ActionButtons
        title={yes}
        onPress={() =>
          carryOut(act, {
            place: sheet,
            name: name ?? words,
            // The question identifies the action, because asking again opens another sheet.
            about: about ?? words,
            texts,
            reload,
            done: result => {
              sheet.close();
              done?.(result);
            },
            // On return the question closes: a notice tells the refusal instead.
            failed: () => {
              if (until && !isInSight()) sheet.close();
            },
            unanswered: () => {
              if (unanswered === 'asksAgain') return;
              sheet.close();
              unanswered();
            },
          })
        }
        other={{title: no, onPress: () => sheet.close()}}
      />
    ),
  });
};

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 100, height: 100, marginBottom: Spacing.edge},
  line: {...Typography.text, marginBottom: Spacing.tight, textAlign: 'center'},
});
