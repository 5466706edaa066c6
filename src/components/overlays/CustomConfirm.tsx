import {Component} from 'react';
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {carryOut} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Typography} from '../../theme/Typography';
import {CustomButton} from '../basics/CustomButton';
import {CustomButtonStyles as looks} from '../basics/CustomButtonStyles';
import {CustomText} from '../basics/CustomText';

/** The question in bold, and what else there is to say. */
type Description = readonly [question?: string, explanation?: string];

interface CustomConfirmProps {
  confirmIcon?: ImageSourcePropType;
  confirmTitle?: string;
  /** Wins over `setConfirmDescription`. */
  confirmDescription?: Description;
  /**
   * Does it. The sheet waits for the promise that it returns, and then closes, or says what went wrong. An owner that
   * returns none closes the sheet itself.
   */
  onConfirm?: () => unknown;
  /** Closes the sheet in place of the sheet itself. */
  onCancel?: () => unknown;
}

/** Asks before something is done that can't be undone. It draws nothing until `show` is called. */
export class CustomConfirm extends Component<CustomConfirmProps> {
  private description: Description = [];
  private sheet?: OpenModal;

  show = () =>
    showModal({
      title: this.props.confirmTitle,
      innerView: sheet => {
        this.sheet = sheet;
        return this.renderQuestion();
      },
      buttons: this.renderAnswers,
    });

  hide = () => this.sheet?.close();
  /** Covers the sheet while the answer is carried out. */
  showLoading = () => this.sheet?.showLoading();
  hideLoading = () => this.sheet?.hideLoading();

  /** To be called before `show`. */
  setConfirmDescription = (description: Description) => {
    this.description = description;
  };

  override render() {
    return null;
  }

  private renderQuestion() {
    const {confirmIcon, confirmDescription: [question, explanation] = this.description} = this.props;
    return (
      <>
        {confirmIcon !== undefined && (
          <Image source={confirmIcon} resizeMode="contain" style={styles.picture} />
        )}
        <CustomText fontWeight="bold" style={[styles.line, styles.question]}>
          {question}
        </CustomText>
        <CustomText style={styles.line}>{explanation}</CustomText>
      </>
    );
  }

  private readonly confirm = () => {
    const work = this.props.onConfirm?.();
    return work instanceof Promise ? carryOut(() => work, {asking: this.sheet, done: this.hide}) : undefined;
  };

  private readonly renderAnswers = () => (
    <View style={styles.answers}>
      <View style={styles.answer}>
        <CustomButton title={i18n('general.yes')} onPress={this.confirm} />
      </View>
      <View style={styles.answer}>
        <CustomButton
          title={i18n('general.no')}
          backgroundStyles={looks.secondary}
          textStyles={looks.textSecondary}
          onPress={this.props.onCancel ?? this.hide}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 100, height: 100, marginBottom: 20},
  line: {...Typography.choice, textAlign: 'center'},
  question: {marginBottom: 15},
  answers: {flexDirection: 'row', justifyContent: 'center'},
  answer: {flex: 1, maxWidth: 125, marginHorizontal: 5},
});
