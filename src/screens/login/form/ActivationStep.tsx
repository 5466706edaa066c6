import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {biometricOffer, getBiometricIconAndTitle} from '../../../domain/biometrics/sensor';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';

interface ActivationStepProps {
  /** At an earlier attempt to log in. */
  wasAccepted: boolean;
  onSubmit: (isWanted: boolean) => Promise<void>;
}

/** Offers the login by fingerprint or face from now on. */
export const ActivationStep = ({wasAccepted, onSubmit}: ActivationStepProps) => {
  const [isWanted, setIsWanted] = useState(wasAccepted);
  const {biometricIcon, biometricTitle} = getBiometricIconAndTitle(GlobalStore.get(KEYS.BIOMETRICS_TYPE));
  const offer = biometricOffer(biometricTitle);
  return (
    <View style={styles.step}>
      <View style={styles.offer}>
        <Icon icon={biometricIcon} size={45} color={CustomerColors.primary} />
        <CustomText style={styles.text}>{offer}</CustomText>
        <OnOffSwitch accessibilityLabel={offer} value={isWanted} onValueChange={setIsWanted} />
      </View>
      <ActionButtons
        accessibilityLabel={AccessibilityLabels.CONFIRM_BUTTON}
        onPress={() => onSubmit(isWanted)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  step: {flexGrow: 1, justifyContent: 'space-between'},
  offer: {alignItems: 'center', gap: 20, paddingTop: 24},
  text: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
});
