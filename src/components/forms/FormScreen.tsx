import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import type {AnyForm} from '../../core/Form';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {ActionButtons, type ActionButtonsProps} from '../basics/ActionButtons';
import {CustomText} from '../basics/CustomText';
import {UnreadContext} from '../basics/ReadFirst';
import {ScreenLoader} from '../frame/ScreenLoader';
import type {ScreenViewProps} from '../frame/screenView/props';
import {ScreenView} from '../frame/screenView/ScreenView';

interface FormProps extends Pick<ActionButtonsProps, 'leadsOn' | 'other'> {
  form: AnyForm;
  /** One line that says what this is for. */
  help?: string;
  /** Beside the help, such as a button that explains more. */
  helpAction?: ReactNode;
  /** The fields. */
  children: ReactNode;
  /** The title of the main button. */
  button?: string;
  /** A glyph code of `Icons`, on the main button. */
  buttonIcon?: string;
  /** The label by which tests find the main button. Default: its title. */
  buttonLabel?: string;
  /** There is nothing to send yet. */
  disable?: boolean;
}

/** What sends the form, and what else there is to do. */
export const FormButtons = ({
  form,
  button,
  buttonIcon,
  buttonLabel,
  disable,
  leadsOn,
  other,
}: Omit<FormProps, 'children'>) => {
  const {isSending, isUnread} = useObservable(form);
  return (
    <UnreadContext value={isUnread}>
      <ActionButtons
        title={button}
        iconSource={buttonIcon}
        accessibilityLabel={buttonLabel}
        disable={disable}
        leadsOn={leadsOn}
        isWorking={isSending}
        onPress={form.send}
        other={other}
      />
    </UnreadContext>
  );
};

type FrameProps = Pick<
  ScreenViewProps,
  'accessibilityLabel' | 'subTitle' | 'subTitleIcon' | 'navigationIcon' | 'onNavigationPress'
>;

const FormLoader = ({form}: Pick<FormProps, 'form'>) => (
  <ScreenLoader loading={useObservable(form).isSending} />
);

/**
 * A form that fills a screen: its fields scroll, its button stays at the foot. While a change is being sent, the
 * customer can't leave before its outcome shows.
 */
export const FormScreen = ({
  accessibilityLabel,
  subTitle,
  subTitleIcon,
  help,
  helpAction,
  children,
  navigationIcon,
  onNavigationPress,
  ...buttons
}: FormProps & FrameProps) => (
  <ScreenView
    {...{accessibilityLabel, subTitle, subTitleIcon, navigationIcon, onNavigationPress}}
    hasMargin={false}
    paddingHorizontal={0}
  >
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {help !== undefined && (
        <View style={styles.help}>
          <CustomText style={styles.helpText}>{help}</CustomText>
          {helpAction}
        </View>
      )}
      {children}
    </ScrollView>
    <View style={styles.foot}>
      <FormButtons {...buttons} />
    </View>
    <FormLoader form={buttons.form} />
  </ScreenView>
);

interface FormSheetProps extends Omit<FormProps, 'helpAction'> {
  picture?: ImageSourcePropType;
}

/** The same form as the content of a sheet, only as high as it needs. */
export const FormSheet = ({help, picture, children, ...buttons}: FormSheetProps) => (
  <>
    {help !== undefined && <CustomText style={styles.helpInSheet}>{help}</CustomText>}
    {picture !== undefined && <Image source={picture} style={styles.picture} />}
    {children}
    <FormButtons {...buttons} />
  </>
);

const styles = StyleSheet.create({
  content: {alignSelf: 'center', width: '100%', maxWidth: 460, padding: Spacing.edge},
  help: {flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.tight},
  helpInSheet: {
    ...Typography.text,
    marginBottom: Spacing.cards,
    textAlign: 'center',
    color: Colors.textDark2,
  },
  helpText: {...Typography.text, flex: 1, color: Colors.textDark2},
  picture: {alignSelf: 'center', width: 100, height: 100, resizeMode: 'contain'},
  foot: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 460,
    paddingHorizontal: Spacing.edge,
    paddingBottom: Spacing.edge,
  },
});
