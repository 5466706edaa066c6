import {Component, createRef, type ReactNode} from 'react';
import type {View} from 'react-native';
import {showError, showModal} from '../../core/overlays/show';
import {pressOnce} from '../../core/pressOnce';
import {nextSharedPicture} from '../../core/sharedFiles';
import {i18n} from '../../i18n/i18n';
import {sharing} from '../../platform/share';
import {captureView} from '../../platform/viewCapture';
import {closeModal} from '../../store/eventEmitter';
import {CaptureView} from './CaptureView';
import {ChooserBody, ChooserButtons} from './ShareChooser';

interface CustomShareProps {
  /** The receipt as drawn for the picture. */
  imageContent?: () => ReactNode;
  /** The receipt as a text. */
  textContent?: () => string;
  /** A text that is sent together with the picture. */
  imageTextContent?: () => string;
  shareByImage?: boolean;
  shareByText?: boolean;
}

/**
 * Time in ms that the logos need to load before the picture is captured. Only needed without the chooser, which draws
 * the picture earlier.
 */
const LOGOS_ARRIVE = 250;

/** Shares a receipt with another app, as a picture or a text. Draws nothing until `show` is called. */
export class CustomShare extends Component<CustomShareProps, {isDrawingPicture: boolean}> {
  override state = {isDrawingPicture: false};
  private readonly picture = createRef<View>();

  /** Further calls are ignored until the receipt is shared or the sheet is closed. */
  show = pressOnce(async () => {
    const {imageContent, textContent} = this.props;
    if (imageContent && textContent) await this.openChooser();
    else if (imageContent) await this.shareNewPicture();
    else if (textContent) await this.shareByText(textContent());
  });

  hide = () => closeModal();

  shareByText = (text: string): Promise<void> =>
    this.tellFailure(() => sharing.shareText(text, i18n('share.shareWith')));

  shareByImage = (): Promise<void> =>
    this.tellFailure(async () => {
      if (!this.picture.current) return;
      const path = await nextSharedPicture();
      await captureView(this.picture.current, path);
      const message = this.props.imageTextContent?.();
      await sharing.sharePicture({path, message}, i18n('share.shareWith'));
    });

  override render() {
    return this.state.isDrawingPicture && this.renderPicture();
  }

  private async shareNewPicture(): Promise<void> {
    await new Promise<void>(resolve => this.setState({isDrawingPicture: true}, resolve));
    await new Promise(resolve => setTimeout(resolve, LOGOS_ARRIVE));
    await this.shareByImage();
    this.setState({isDrawingPicture: false});
  }

  private openChooser(): Promise<void> {
    const {shareByImage = true, shareByText = true} = this.props;
    const shareText = () => this.shareByText(this.props.textContent?.() ?? '');
    return new Promise(resolve =>
      showModal({
        onClose: resolve,
        title: i18n('share.shareTitle'),
        innerView: () => <ChooserBody>{shareByImage && this.renderPicture()}</ChooserBody>,
        buttons: () => (
          <ChooserButtons
            onTextPress={shareByText ? shareText : undefined}
            onImagePress={shareByImage ? this.shareByImage : undefined}
          />
        ),
      }),
    );
  }

  private renderPicture() {
    return <CaptureView ref={this.picture}>{this.props.imageContent?.()}</CaptureView>;
  }

  private async tellFailure(share: () => Promise<void>): Promise<void> {
    try {
      await share();
    } catch {
      showError('', i18n('exceptions.general_error'));
    }
  }
}
