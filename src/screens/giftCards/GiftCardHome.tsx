/*
 * Entry to the gift cards: an animated box, a button for a new card and one for the cards already
 * bought. A new card needs its configuration first, so that button asks the server and leads on
 * with the answer, while a loader shows that the request is running. The other button leads on at
 * once. Meanwhile the pictures are fetched in advance, independently of both.
 */
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomButton} from '../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../components/basics/CustomButtonStyles';
import {CustomText} from '../../components/basics/CustomText';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {useInquiry} from '../../core/useInquiry';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {GiftCardConfig} from '../../server/services/giftCards';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {readConfig} from './readGiftCards';
import {GiftBox} from './GiftBox';
import {loadPictures} from './usePictures';

interface GiftCardHomeProps {
  /**
   * Receives the configuration, so it can only follow a successful load.
   */
  onNew: (config: GiftCardConfig) => void;
  /**
   * Called when the customer wants to see the bought cards, not after a purchase.
   */
  onBought: () => void;
}

/**
 * Rejects if the request fails or either helper throws; nothing is caught here, so the error is
 * left to the inquiry that runs this.
 */
const loadConfig = async (): Promise<GiftCardConfig> =>
  requireAnswer(readConfig((await Services.getGiftCardConfig()).data));

export const GiftCardHome = ({onNew, onBought}: GiftCardHomeProps) => {
  // One inquiry serves this screen: ask runs the load and gives its result to onNew, and isAsking
  // drives the loader. The configuration isn't stored here, so each inquiry loads it anew.
  const {isAsking, ask} = useInquiry();
  // Runs once per mount, and nothing waits for it. The catch keeps a failure from becoming an
  // unhandled rejection.
  useEffect(() => {
    // Load the pictures for the next screens, which try again if this fails.
    loadPictures().catch(() => undefined);
  }, []);
  return (
    <>
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <ScrollView contentContainerStyle={styles.content}>
          <GiftBox />
          <CustomText fontWeight="bold" style={styles.invitation}>
            {i18n('giftCard.issueNewGiftCardFirstTime')}
          </CustomText>
          <View style={styles.buttons}>
            <CustomButton
              title={i18n('giftCard.newGiftCard')}
              onPress={() => ask(loadConfig, onNew)}
              backgroundStyles={[looks.primary, looks.fullWidth]}
            />
            <CustomButton
              secondary
              title={i18n('giftCard.myGifts')}
              iconSource={Icons.giftCard}
              iconSize={20}
              onPress={onBought}
              backgroundStyles={looks.fullWidth}
            />
          </View>
        </ScrollView>
      </ScreenView>
      <ScreenLoader loading={isAsking} />
    </>
  );
};

/**
 * Growing to the full height lets the content be centred on tall screens, while on short ones it
 * can still exceed the screen and scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.wide,
    padding: Spacing.wide,
  },
  invitation: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
  buttons: {alignSelf: 'center', width: '100%', maxWidth: 340, gap: Spacing.cards},
});
