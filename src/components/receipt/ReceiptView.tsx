import {useEffect, useRef, useState, type ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {addBackHandler} from '../../platform/backButton';
import {Colors} from '../../theme/Colors';
import {CustomerImages} from '../../theme/CustomerImages';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Animation} from '../basics/Animation';
import {ScreenView} from '../frame/screenView/ScreenView';
import {CustomShare} from '../share/CustomShare';
import {receiptText, type Receipt} from './receipt';
import {ReceiptFacts} from './ReceiptFacts';

const OUTCOME_COLORS: Record<Receipt['status'], string> = {
  done: Colors.succeedTextColor,
  submitted: Colors.textDark,
  repeated: Colors.failedTextColor,
  unknown: Colors.alertButtonColors.warning,
};

const Outcome = ({status, outcome}: Pick<Receipt, 'status' | 'outcome'>) => (
  <CustomText role="heading" fontWeight="bold" style={[styles.outcome, {color: OUTCOME_COLORS[status]}]}>
    {outcome}
  </CustomText>
);

/** What is shared as a picture. */
export const ReceiptPicture = ({receipt}: {receipt: Receipt}) => (
  <View>
    <View style={styles.pictureHead}>
      <CustomText fontWeight="bold" style={styles.pictureTitle}>
        {receipt.title}
      </CustomText>
      <Image source={CustomerImages.logoSmall} style={styles.pictureLogo} />
    </View>
    <Outcome {...receipt} />
    <ReceiptFacts receipt={receipt} place="picture" />
  </View>
);

const ANIMATIONS: Partial<Record<Receipt['status'], 'success' | 'warning'>> = {
  done: 'success',
  repeated: 'warning',
};

interface ReceiptViewProps {
  receipt: Receipt;
  /** Below the facts, on the screen alone. */
  children?: ReactNode;
  /** Leads back to where the customer began. */
  onClose: () => void;
}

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

/** The proof of a payment: what has become of it, its facts, and sharing them as a picture or a text. */
export const ReceiptView = ({receipt, children, onClose}: ReceiptViewProps) => {
  const share = useRef<CustomShare>(null);
  const mayClose = useFirstLook();
  const animation = ANIMATIONS[receipt.status];
  return (
    <>
      <ScreenView
        hasMargin={false}
        hasRadius={false}
        paddingHorizontal={0}
        topBarActionButtons={[
          {icon: Icons.share, tooltip: i18n('share.share'), onPress: () => share.current?.show()},
        ]}
        footerButtonsStyle="flat"
        footerButtons={[
          {text: i18n('general.close'), style: 'primary', disable: !mayClose, onPress: onClose},
        ]}
      >
        <ScrollView contentContainerStyle={styles.content}>
          {animation && <Animation source={animation} size={60} playAfter={500} />}
          <Outcome {...receipt} />
          <ReceiptFacts receipt={receipt} place="screen" />
          {children}
        </ScrollView>
      </ScreenView>
      <CustomShare
        ref={share}
        imageContent={() => <ReceiptPicture receipt={receipt} />}
        textContent={() => receiptText(receipt)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  content: {paddingVertical: Spacing.groups},
  outcome: {
    ...Typography.choice,
    marginTop: Spacing.cards,
    paddingHorizontal: Spacing.edge,
    textAlign: 'center',
  },
  pictureHead: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.edge,
  },
  pictureTitle: {...Typography.title},
  pictureLogo: {width: 70, height: 70, resizeMode: 'contain'},
});
