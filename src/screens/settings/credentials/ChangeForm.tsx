/*
 * Runs the change of a credential around fields that the caller supplies. A press on the button
 * first asks findFault, then has change do the work, and ends with a success message or an error.
 * The caller owns the checks, the request and the wording of special refusals, while the form owns
 * the order of the steps, the busy button and the emptying of the fields.
 */
import {Fragment, type ReactNode} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomButton} from '../../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../../components/basics/CustomButtonStyles';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {Touchable} from '../../../components/basics/Touchable';
import {BaseComponent} from '../../../core/BaseComponent';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../../server/ServiceError';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';

interface ChangeFormProps {
  accessibilityLabel: string;
  help: string;
  /** What the new one must be like. */
  rules?: readonly string[];
  buttonTitle: string;
  /** Why the entry can't be sent, as the key of a text. */
  findFault: () => TextKey | undefined;
  /** Has the bank make the change, and gives what the customer reads then. */
  change: () => Promise<string>;
  /** The keys of the texts for refusals that mean something of their own here. */
  refusals: Readonly<Record<string, TextKey>>;
  /** The fields. After a change they are empty. */
  children: ReactNode;
}

interface State {
  /**
   * True from just before the request until it has ended either way.
   */
  isSending: boolean;
  /**
   * Counts the changes that succeeded. It is not shown, but serves as the key of the fields.
   */
  changes: number;
}

/** Replaces something that the customer logs in or pays with by something new. */
export class ChangeForm extends BaseComponent<ChangeFormProps, State> {
  override state: State = {isSending: false, changes: 0};

  override render() {
    // The rules are optional: with none given, the empty list hides the button that explains them.
    const {accessibilityLabel, help, rules = [], buttonTitle, children} = this.props;
    const {isSending, changes} = this.state;
    // When changes goes from 0 to 1, the Fragment gets a new key, so React discards the old fields
    // and mounts fresh ones. This clears what the fields hold themselves, not values that the
    // caller keeps elsewhere. With "handled", a tap on the info button counts even while the
    // keyboard is open, where the default would just close the keyboard.
    return (
      <ScreenView accessibilityLabel={accessibilityLabel} paddingHorizontal={0}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <View style={styles.help}>
            <CustomText style={styles.helpText}>{help}</CustomText>
            {rules.length > 0 && (
              <Touchable
                accessibilityLabel={i18n('validation.passwordStrengthLevelInfo')}
                style={styles.info}
                onPress={this.showRules}
              >
                <Icon icon={Icons.infoBorder} size={22} color={CustomerColors.primary} />
              </Touchable>
            )}
          </View>
          <Fragment key={changes}>{children}</Fragment>
        </ScrollView>
        <View style={styles.strip}>
          <ActionButtons
            title={buttonTitle}
            accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
            isWorking={isSending}
            onPress={this.submit}
          />
        </View>
      </ScreenView>
    );
  }

  private readonly submit = async (): Promise<void> => {
    // A fault ends the attempt before anything is sent, and the entry stays as typed.
    const fault = this.props.findFault();
    if (fault) return this.showError(i18n('general.error'), i18n(fault));
    Keyboard.dismiss();
    this.setState({isSending: true});
    try {
      const message = await this.props.change();
      // Reached only if the bank made the change, so after a refusal the fields keep their entry
      // and can be corrected.
      this.setState(({changes}) => ({changes: changes + 1}));
      this.showSuccess(i18n('general.confirm'), message);
    } catch (error) {
      // The caller's texts come first. With refusals of {a: K}, an error with the key "a" shows
      // the text of K, and one with the key "b" the message from the resolver.
      const text = this.props.refusals[errorRecordOf(error).key];
      this.showError(i18n('general.error'), text ? i18n(text) : ExceptionMessageResolver.getMessage(error));
    } finally {
      // Runs after success and failure alike; otherwise a refusal would leave the button busy.
      this.setState({isSending: false});
    }
  };

  private readonly showRules = () => {
    Keyboard.dismiss();
    // A press beside the sheet doesn't close it, so it brings a close button of its own. The
    // height is limited to 40% of the screen.
    this.showModal({
      title: i18n('validation.passwordStrengthLevelInfo'),
      closeOnBackdropClick: false,
      maxHeight: Constants.screenHeight * 0.4,
      // Each rule is also its own key, so the same rule must not be given twice.
      innerView: () =>
        this.props.rules?.map(rule => (
          <CustomText key={rule} style={styles.rule}>
            {`- ${rule}`}
          </CustomText>
        )),
      buttons: sheet => (
        <CustomButton
          title={i18n('general.close')}
          backgroundStyles={[looks.primary, looks.fullWidth]}
          onPress={() => sheet.close()}
        />
      ),
    });
  };
}

/**
 * The content and the strip share the width limit of 460 and the centring, which keeps the button
 * in line with the fields on a wide screen. The info button is 44 wide around an icon of 22,
 * leaving 11 on either side; the end margin of -10 takes up nearly all of that, so the icon ends
 * close to the edge of the text.
 */
const styles = StyleSheet.create({
  content: {alignSelf: 'center', width: '100%', maxWidth: 460, padding: Spacing.edge},
  help: {flexDirection: 'row', alignItems: 'center', minHeight: 44, marginBottom: 5},
  helpText: {...Typography.text, flex: 1, color: Colors.textDark2},
  info: {width: 44, height: 44, marginEnd: -10, alignItems: 'center', justifyContent: 'center'},
  rule: {...Typography.text, marginVertical: 5, color: Colors.textDark},
  strip: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 460,
    paddingHorizontal: Spacing.edge,
    paddingBottom: Spacing.edge,
  },
});
