import {useEffect, useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {Spacing} from '../../theme/Spacing';
import type {FooterButton} from '../frame/screenView/FooterView';
import type {ScreenViewProps} from '../frame/screenView/props';
import {ScreenView} from '../frame/screenView/ScreenView';

/** In milliseconds. */
const PAUSE = 1000;

/**
 * "Close" stands where "pay" has stood: whoever is still tapping there, or pressing the back button, would never see
 * what has become of it. The receipt can be closed once they have paused.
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
  /** Always in sight, above the buttons. */
  foot?: ReactNode;
  /** What the customer came for beside the proof. */
  mainButton?: Pick<FooterButton, 'text' | 'onPress'>;
  /** Leads back to where the customer began. */
  onClose: () => void;
}

/** The page on which a customer reads what has become of a payment. */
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
