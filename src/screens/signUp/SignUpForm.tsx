/*
 * Base class that gives the wizard's forms their frame, loader, navigation and error handling. A
 * subclass draws itself through renderForm, or through renderFrame for other content, and runs its
 * requests inside wait. That covers the screen with the loader, and work that awaits goTo keeps it
 * covered while the next screen opens. Failures end in tell, which shows a message and, when the
 * session has expired, sends the customer back to the first form.
 */
import {createRef, type ReactNode} from 'react';
import {Image, Keyboard, ScrollView, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import type {SectionKey} from '../../i18n/keys';
import {Navigation} from '../../platform/navigation';
import {ExceptionMessageResolver} from '../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../server/ServiceError';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {FIRST_FORM, type Step} from './steps';
import {wizardTitle} from './wizard';

/** After this time the way to another screen is free again, whatever has become of it. */
const LONGEST_OPENING = 2000;

interface Form {
  picture: ImageSourcePropType;
  text: string;
  confirmText: string;
  onConfirm: () => Promise<void>;
  fields: ReactNode;
}

/** What the forms of the wizard have in common: the frame, the wait for the bank, the way on and the way out. */
export abstract class SignUpForm<Props = object, State = object> extends BaseScreen<Props, State> {
  /**
   * Null while the loader isn't mounted, hence the optional calls in wait, which may outlast the
   * screen.
   */
  private readonly loader = createRef<ScreenLoader>();

  /**
   * Taps on controls inside the scroll view work while the keyboard is open, without a first tap
   * to dismiss it.
   */
  protected renderForm({picture, text, confirmText, onConfirm, fields}: Form) {
    return this.renderFrame(
      confirmText,
      onConfirm,
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Image source={picture} style={styles.picture} />
        <CustomText style={styles.text}>{text}</CustomText>
        <View style={styles.fields}>{fields}</View>
      </ScrollView>,
    );
  }

  protected renderFrame(
    confirmText: string,
    onConfirm: () => Promise<void>,
    content: ReactNode,
    contentBackgroundColor: string = Colors.grayBackGround,
  ) {
    // The loader comes after the screen view as its sibling, so that it isn't part of the
    // scrolling content.
    return (
      <>
        <ScreenView
          title={wizardTitle()}
          hasMargin={false}
          hasRadius={false}
          paddingHorizontal={0}
          contentBackgroundColor={contentBackgroundColor}
          footerButtonsStyle="flat"
          footerButtons={[
            {text: confirmText, style: 'primary', onPress: onConfirm},
            {text: i18n('general.cancel'), style: 'secondary', onPress: this.backToLoginScreen},
          ]}
        >
          {content}
        </ScreenView>
        <ScreenLoader ref={this.loader} />
      </>
    );
  }

  /** Covers the screen until the last answer has come and what follows shows. A failure is told, in these texts. */
  protected async wait(work: () => Promise<void>, texts: SectionKey = 'exceptions'): Promise<void> {
    Keyboard.dismiss();
    this.loader.current?.setLoading(true);
    try {
      await work();
    } catch (error) {
      // The error ends here: wait resolves after a failed work too, so a caller can't tell from
      // the promise whether it succeeded. Steps that depend on success belong inside work.
      this.tell(error, texts);
    } finally {
      // Runs after success and failure alike; otherwise a failed request would leave the form
      // covered.
      this.loader.current?.setLoading(false);
    }
  }

  protected goTo({screenId, passProps}: Step, title = wizardTitle(), isLastScreen = false): Promise<void> {
    // Whichever comes first settles the promise, and the later resolve has no effect. If the
    // callback comes after 300 ms, the wait ends then; if it doesn't come, the timer ends it after
    // 2000 ms. The timer doesn't cancel the navigation.
    return new Promise(resolve => {
      this.navigateToMenuScreen(screenId, {title, passProps, isLastScreen, callback: resolve});
      setTimeout(resolve, LONGEST_OPENING);
    });
  }

  protected refuse(message: string): void {
    this.showError(i18n('general.error'), message);
  }

  /**
   * An arrow function, since it is handed to the cancel button without its object and would lose
   * this as a plain method.
   */
  protected readonly backToLoginScreen = () => this.navigationPop(true);

  /** What has been proven so far was proven to the session: without it the customer begins anew. */
  private tell(error: unknown, texts: SectionKey): void {
    // If this screen is no longer on the stack, the failure is dropped, so that its message
    // doesn't appear over a screen it has nothing to do with.
    const hasLeft = Navigation.stack().every(({id}) => id !== this.currentComponentId);
    if (hasLeft) return;
    // An expired session takes its text from the sign-up section, whichever section the caller
    // named, and is the one failure that also moves the customer.
    const isExpired = errorRecordOf(error).key === KEYS.SESSION_EXPIRE_ERROR;
    this.refuse(ExceptionMessageResolver.getMessage(error, isExpired ? 'exceptions.signup' : texts));
    if (isExpired) this.navigationPopTo(FIRST_FORM);
  }
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, alignItems: 'center', paddingVertical: 20},
  picture: {width: 160, height: 130},
  text: {
    ...Typography.text,
    width: '90%',
    maxWidth: 420,
    marginVertical: 12,
    textAlign: 'center',
    color: Colors.textDark2,
  },
  fields: {width: '90%', maxWidth: 420},
});
