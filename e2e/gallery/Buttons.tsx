/*
 * Shows the app's button in its looks, sizes and states, and the view for a refused permission,
 * which has buttons too. The status line holds two numbers: quick presses, then slow ones. After
 * one press on the first button and one on the button with the lock it reads "1 / 1".
 */
import {useState} from 'react';
import {View} from 'react-native';
import {AndroidPermissionDenyView} from '../../src/components/overlays/AndroidPermissionDenyView';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../src/components/basics/CustomButtonStyles';
import {CustomText} from '../../src/components/basics/CustomText';
import {i18n} from '../../src/i18n/i18n';
import {Icons} from '../../src/theme/Icons';

export const Buttons = () => {
  const [presses, setPresses] = useState(0);
  const [slowPresses, setSlowPresses] = useState(0);
  // Counts from the latest state, so two presses before the next render still add two.
  const press = () => setPresses(count => count + 1);
  // Counts at once and then keeps its promise open for a second. Two presses within that second
  // give 2 if both got through, and 1 if the button held the second back.
  const pressSlowly = async () => {
    setSlowPresses(count => count + 1);
    await new Promise(resolve => setTimeout(resolve, 1000));
  };
  // Spread over a button as two props. The styles are single objects here and lists on other
  // buttons, so both forms have to work.
  const outlined = {backgroundStyles: looks.secondary, textStyles: looks.textSecondary};
  // The disabled button has a handler as well, so a press that got through would show in the first
  // number. The halves of the first row share the width equally, a long text beside a short one.
  // The buttons that add and the one for done have no handler at all. Both actions of the
  // permission view count as quick presses.
  return (
    <>
      <CustomText role="status">{`${presses} / ${slowPresses}`}</CustomText>
      <CustomButton title={i18n('general.confirm')} onPress={press} />
      <CustomButton title={i18n('general.continue')} onPress={pressSlowly} iconSource={Icons.lock} />
      <CustomButton title={i18n('general.cancel')} onPress={press} {...outlined} iconSource={Icons.close} />
      <CustomButton title={i18n('general.save')} onPress={press} disable />
      <CustomButton title={i18n('general.copy')} onPress={press} secondary iconSource={Icons.textShare} />
      <CustomButton
        title={i18n('general.more')}
        onPress={press}
        backgroundStyles={[looks.flat]}
        textStyles={[looks.textSecondary]}
      />
      <View style={{flexDirection: 'row'}}>
        <View style={{flex: 1}}>
          <CustomButton title={i18n('validation.fillBlankInputs')} onPress={press} />
        </View>
        <View style={{flex: 1}}>
          <CustomButton title={i18n('general.no')} onPress={press} {...outlined} />
        </View>
      </View>
      <View style={{flexDirection: 'row'}}>
        <CustomButton
          title={i18n('general.add')}
          backgroundStyles={[looks.primary, looks.small]}
          textStyles={[looks.textPrimary, looks.textSmall]}
        />
        <CustomButton
          title={i18n('general.add')}
          backgroundStyles={[looks.primary, looks.large]}
          textStyles={[looks.textPrimary, looks.textLarge]}
        />
      </View>
      <CustomButton title={i18n('general.done')} backgroundStyles={[looks.primary, looks.fullWidth]} />
      <View style={{height: 210}}>
        <AndroidPermissionDenyView
          noAccessImg={Icons.camera}
          accessInfoText={i18n('billPaymentScreen.accessToCamera')}
          backText={i18n('general.back')}
          backIcon={Icons.menu}
          onBackClick={press}
          allowAccessText={i18n('billPaymentScreen.allowCameraAccess')}
          permissionAccessIcon={Icons.camera}
          onCheckPermissionClick={press}
        />
      </View>
    </>
  );
};
