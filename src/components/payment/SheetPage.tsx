import {useEffect, useRef, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useKeyboardShown} from '../../core/useKeyboardShown';
import {i18n} from '../../i18n/i18n';
import {announce} from '../../platform/announce';
import {moveFocusTo} from '../../platform/reach';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {ActionButtons, type ActionButtonsProps} from '../basics/ActionButtons';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {Warning} from '../basics/Warning';
import {backArrow} from '../frame/screenView/TopBar';
import {PaymentModalHeader, type PaymentModalHeaderProps} from './PaymentModalHeader';

interface HeaderActionProps {
  icon: string;
  /** For a screen reader. */
  label: string;
  color?: string;
  onPress: () => unknown;
}

export const HeaderAction = ({icon, label, color = Colors.textDark, onPress}: HeaderActionProps) => (
  <Touchable accessibilityLabel={label} style={styles.action} onPress={onPress}>
    <Icon icon={icon} size={Constants.topBarIconSize()} color={color} />
  </Touchable>
);

interface HeaderTitleProps {
  title: string;
  subtitle?: string;
  color?: string;
  /** The button that led here has gone: keyboard and screen reader go on at the title. */
  takesFocus: boolean;
}

const HeaderTitle = ({title, subtitle, color, takesFocus}: HeaderTitleProps) => {
  const heading = useRef<View>(null);
  useEffect(() => {
    if (takesFocus) moveFocusTo(heading.current);
  }, [takesFocus]);
  return (
    <>
      <View ref={heading} accessible role="heading" tabIndex={-1} style={styles.heading}>
        <CustomText
          fontWeight="bold"
          numberOfLines={2}
          // In larger letters, a deposit's number would break in two on a narrow phone.
          maxFontSizeMultiplier={1.15}
          style={[styles.title, {color}]}
        >
          {title}
        </CustomText>
      </View>
      {subtitle && (
        <CustomText numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.subtitle, {color}]}>
          {subtitle}
        </CustomText>
      )}
    </>
  );
};

export const Subject = ({children}: {children: string}) => (
  <CustomText number fontWeight="bold" style={styles.subject}>
    {children}
  </CustomText>
);

interface SheetPageProps extends Pick<PaymentModalHeaderProps, 'modalRef' | 'headerBackgroundColor'> {
  title?: string;
  subtitle?: string;
  /** Of what stands in the header. */
  color?: string;
  /** Absent where there is nothing to go back to. */
  onBack?: () => void;
  /** What is paid. */
  subject?: string;
  /** To be read before the button is pressed. */
  warning?: string;
  button?: ActionButtonsProps;
  children: ReactNode;
}

/** One step of a payment: what it is about, what the customer does there, and the button that ends it. */
export const SheetPage = ({
  title,
  subtitle,
  color = Colors.textDark,
  onBack,
  subject,
  warning,
  button,
  children,
  ...header
}: SheetPageProps) => {
  // Beside the keyboard, a long warning in large letters would leave the fields no room: it can be scrolled to there.
  const isTyping = useKeyboardShown();
  const shownWarning = warning && <Warning>{warning}</Warning>;
  // Not in `Warning`, which is drawn anew whenever the keyboard opens or closes.
  useEffect(() => {
    if (warning) announce(warning);
  }, [warning]);
  return (
    <View style={styles.step}>
      <PaymentModalHeader
        {...header}
        closeButtonColor={color}
        titleView={
          title && (
            <HeaderTitle title={title} subtitle={subtitle} color={color} takesFocus={onBack !== undefined} />
          )
        }
        actionView={
          onBack && (
            <HeaderAction icon={backArrow()} label={i18n('general.back')} color={color} onPress={onBack} />
          )
        }
      />
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.fields}
        contentContainerStyle={styles.content}
      >
        {children}
        {isTyping && shownWarning}
      </ScrollView>
      {button && (
        <View style={styles.foot}>
          {subject && <Subject>{subject}</Subject>}
          {!isTyping && shownWarning}
          <ActionButtons {...button} />
        </View>
      )}
      <View style={styles.below} />
    </View>
  );
};

const styles = StyleSheet.create({
  step: {flexShrink: 1, backgroundColor: Colors.white},
  action: {width: 50, alignItems: 'center', justifyContent: 'center'},
  heading: {maxWidth: '100%', outlineStyle: 'solid', outlineWidth: 0},
  // A number that finds no room in one line goes on in the next.
  title: {fontSize: 16, lineHeight: 26, textAlign: 'center'},
  subtitle: {fontSize: 12, lineHeight: 20},
  fields: {flexGrow: 0, flexShrink: 1},
  content: {padding: Spacing.edge},
  subject: {...Typography.row, paddingBottom: Spacing.tight, textAlign: 'center', color: Colors.textDark},
  foot: {paddingHorizontal: Spacing.edge, paddingBottom: Spacing.edge},
  /** The sheet is grey behind the home indicator: the first step is. */
  below: {position: 'absolute', top: '100%', width: '100%', height: 100, backgroundColor: Colors.white},
});
