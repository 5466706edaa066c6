import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {UnreadContext} from '../../components/basics/ReadFirst';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import type {AnyForm} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {wizardTitle} from './wizard';

interface WizardFrameProps {
  screen: CurrentScreen;
  /** A loader covers the screen while the form is sent and until the next step shows. */
  form: AnyForm;
  button?: string;
  leadsOn?: boolean;
  contentBackgroundColor?: string;
  children: ReactNode;
}

/** The frame of every step of the wizard, with its buttons. */
export const WizardFrame = ({
  screen,
  form,
  button = i18n('general.continue'),
  leadsOn,
  contentBackgroundColor = Colors.grayBackGround,
  children,
}: WizardFrameProps) => {
  const {isSending, isUnread} = useObservable(form);
  return (
    <UnreadContext value={isUnread}>
      <ScreenView
        title={wizardTitle()}
        hasMargin={false}
        hasRadius={false}
        paddingHorizontal={0}
        contentBackgroundColor={contentBackgroundColor}
        footerButtonsStyle="flat"
        footerButtons={[
          {text: button, style: 'primary', leadsOn, onPress: form.send},
          {text: i18n('general.cancel'), style: 'secondary', onPress: () => screen.navigationPop(true)},
        ]}
      >
        {children}
      </ScreenView>
      <ScreenLoader loading={isSending} />
    </UnreadContext>
  );
};

interface WizardFormProps extends WizardFrameProps {
  picture: ImageSourcePropType;
  text: string;
  /** Beside the text, such as a button that explains more. */
  textAction?: ReactNode;
}

/** A step in which the customer types something. */
export const WizardForm = ({picture, text, textAction, children, ...frame}: WizardFormProps) => (
  <WizardFrame {...frame}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.help}>
        <CustomText style={styles.text}>{text}</CustomText>
        {textAction}
      </View>
      <View style={styles.fields}>{children}</View>
    </ScrollView>
  </WizardFrame>
);

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingVertical: Spacing.groups,
    paddingHorizontal: Spacing.edge,
  },
  picture: {width: 160, height: 130},
  help: {flexDirection: 'row', alignItems: 'center', maxWidth: 420, marginVertical: Spacing.cards},
  text: {...Typography.text, flexShrink: 1, textAlign: 'center', color: Colors.textDark2},
  fields: {width: '100%', maxWidth: 420},
});
