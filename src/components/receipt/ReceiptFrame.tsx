import {useEffect, useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {Spacing} from '../../theme/Spacing';
import type {FooterButton} from '../frame/screenView/FooterView';
import type {ScreenViewProps} from '../frame/screenView/props';
import {ScreenView} from '../frame/screenView/ScreenView';

/** Time in ms without a press before the receipt can be closed. */
const PAUSE = 1000;

/**
 * "Close" appears where the button "pay" was. A customer who still taps there, or presses back, would close the receipt
 * unread: allow it only after a pause without presses.
 */
const useFirstLook = () => {
  const [mayClose, setMayClose] = useState(false);
  const [presses, setPresses] = useState(0);
  const onPress = () => setPresses(count => count + 1);
  useEffect(() => {
    if (mayClose) return undefined;
    const backButton = addBackHandler(() => {
      onPress();
      return true;
    });
    const timer = setTimeout(() => setMayClose(true), PAUSE);
    return () => {
      backButton.remove();
      clearTimeout(timer);
    };
  }, [mayClose, presses]);
  return {mayClose, onPress};
};

interface ReceiptFrameProps extends Pick<ScreenViewProps, 'topBarActionButtons'> {
  children: ReactNode;
  /** Always visible, above the buttons. */
  foot?: ReactNode;
  /** Another button beside "Close", for what the customer does next, such as sharing a gift card. */
  mainButton?: Pick<FooterButton, 'text' | 'onPress'>;
  /** Returns to the screen where the payment began. */
  onClose: () => void;
}

/** The page that shows the result of a payment. */
export const ReceiptFrame = ({
  children,
  foot,
  mainButton,
  onClose,
  topBarActionButtons,
}: ReceiptFrameProps) => {
  const {mayClose, onPress} = useFirstLook();
  return (
    <View
      style={styles.page}
      onStartShouldSetResponderCapture={() => {
        if (!mayClose) onPress();
        return false;
      }}
    >
      <ScreenView
        hasMargin={false}
        hasRadius={false}
        paddingHorizontal={0}
        topBarActionButtons={topBarActionButtons}
        footerButtonsStyle="flat"
        footerButtons={[
          ...(mainButton ? [{...mainButton, style: 'primary' as const}] : []),
          {
            text: i18n('general.close'),
            style: mainButton ? 'secondary' : 'primary',
            disable: !mayClose,
            onPress: onClose,
          },
        ]}
      >
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
        {foot}
      </ScreenView>
    </View>
  );
};

const styles = StyleSheet.create({page: {flex: 1}, content: {paddingVertical: Spacing.groups}});
