import {useEffect, useState, type ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {Spacing} from '../../theme/Spacing';
import type {ScreenViewProps} from '../frame/screenView/props';
import {ScreenView} from '../frame/screenView/ScreenView';

/** In milliseconds. */
const FIRST_LOOK = 1000;

/**
 * "Close" stands where "pay" has stood: whoever was still tapping there, or pressing the back button, would never see
 * what has become of it.
 */
const useFirstLook = (): boolean => {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const backButton = addBackHandler(() => true);
    const timer = setTimeout(() => {
      backButton.remove();
      setOver(true);
    }, FIRST_LOOK);
    return () => {
      backButton.remove();
      clearTimeout(timer);
    };
  }, []);
  return isOver;
};

interface ReceiptFrameProps extends Pick<ScreenViewProps, 'topBarActionButtons'> {
  children: ReactNode;
  /** Leads back to where the customer began. */
  onClose: () => void;
}

/** The page on which a customer reads what has become of a payment. */
export const ReceiptFrame = ({children, onClose, topBarActionButtons}: ReceiptFrameProps) => {
  const mayClose = useFirstLook();
  return (
    <ScreenView
      hasMargin={false}
      hasRadius={false}
      paddingHorizontal={0}
      topBarActionButtons={topBarActionButtons}
      footerButtonsStyle="flat"
      footerButtons={[{text: i18n('general.close'), style: 'primary', disable: !mayClose, onPress: onClose}]}
    >
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </ScreenView>
  );
};

const styles = StyleSheet.create({content: {paddingVertical: Spacing.groups}});
