import {Component} from 'react';
import type {ImageSourcePropType} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {ActionButtons} from '../basics/ActionButtons';
import {Question} from './askBefore';

/** The question in bold, and what else there is to say. */
type Description = readonly [question?: string, explanation?: string];

interface CustomConfirmProps {
  confirmIcon?: ImageSourcePropType;
  confirmTitle?: string;
  /** Takes precedence over `setConfirmDescription`. */
  confirmDescription?: Description;
  /** The caller has to close the sheet. */
  onConfirm?: () => unknown;
  /** If given, the caller has to close the sheet here. */
  onCancel?: () => unknown;
}

/** The bare question as a component, which draws nothing until `show` is called. `askBefore` also does what was asked. */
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

  /** Call before `show`. */
  setConfirmDescription = (description: Description) => {
    this.description = description;
  };

  override render() {
    return null;
  }

  private renderQuestion() {
    const {confirmIcon: picture, confirmDescription: [question, explanation] = this.description} = this.props;
    return <Question {...{picture, question, explanation}} />;
  }

  private readonly renderAnswers = () => (
    <ActionButtons
      title={i18n('general.yes')}
      onPress={this.props.onConfirm}
      other={{title: i18n('general.no'), onPress: this.props.onCancel ?? this.hide}}
    />
  );
}
