import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {Form} from '../../core/Form';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {ActionButtons, type ActionButtonsProps} from '../basics/ActionButtons';
import {CustomText} from '../basics/CustomText';
import {ScreenView} from '../frame/screenView/ScreenView';

interface FormProps<Values extends object, Result> {
  form: Form<Values, Result>;
  /** One line that says what this is for. */
  help?: string;
  /** Beside the help, such as a button that explains more. */
  helpAction?: ReactNode;
  /** The fields. */
  children: ReactNode;
  /** Of the main button. */
  button?: string;
  other?: ActionButtonsProps['other'];
}

const FormBody = ({
  help,
  helpAction,
  children,
}: Pick<FormProps<object, unknown>, 'help' | 'helpAction' | 'children'>) => (
  <>
    {help !== undefined && (
      <View style={styles.help}>
        <CustomText style={styles.helpText}>{help}</CustomText>
        {helpAction}
      </View>
    )}
    {children}
  </>
);

const FormButtons = <Values extends object, Result>({
  form,
  button,
  other,
}: Omit<FormProps<Values, Result>, 'children'>) => {
  const {isSending} = useObservable(form);
  return (
    <ActionButtons
      title={button}
      accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
      isWorking={isSending}
      onPress={form.send}
      other={other}
    />
  );
};

/** A form that fills a screen: its fields scroll, its button stands at the foot. */
export const FormScreen = <Values extends object, Result>({
  accessibilityLabel,
  ...props
}: FormProps<Values, Result> & {accessibilityLabel?: string}) => (
  <ScreenView accessibilityLabel={accessibilityLabel} paddingHorizontal={0}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <FormBody {...props} />
    </ScrollView>
    <View style={styles.foot}>
      <FormButtons {...props} />
    </View>
  </ScreenView>
);

/** The same as the content of a sheet, which is as high as it needs. */
export const FormSheet = <Values extends object, Result>(props: FormProps<Values, Result>) => (
  <>
    <FormBody {...props} />
    <FormButtons {...props} />
  </>
);

const styles = StyleSheet.create({
  content: {alignSelf: 'center', width: '100%', maxWidth: 460, padding: Spacing.edge},
  help: {flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.tight},
  helpText: {...Typography.text, flex: 1, color: Colors.textDark2},
  foot: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 460,
    paddingHorizontal: Spacing.edge,
    paddingBottom: Spacing.edge,
  },
});
