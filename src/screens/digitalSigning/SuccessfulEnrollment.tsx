import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Spacing} from '../../theme/Spacing';
import {textWithBank} from '../../util/textWithBank';
import {SuccessPage} from './SuccessPage';

interface SuccessfulEnrollmentProps {
  /** The bank's form that opens a deposit. */
  defineCustomerStarterFlowId?: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.SuccessfulEnrollment': SuccessfulEnrollmentProps;
  }
}

/** Welcomes a new customer, who is already logged in. There is no way back from here. */
export class SuccessfulEnrollment extends BaseScreen<SuccessfulEnrollmentProps> {
  override onBackPress = () => undefined;

  override render() {
    const {defineCustomerStarterFlowId} = this.props;
    return (
      <ScreenView topBarVisible={false} hasMargin={false} hasRadius={false} paddingHorizontal={0}>
        <SuccessPage message={textWithBank('digitalSigning.congratulationMessage2')} />
        <View style={styles.button}>
          <ActionButtons
            leadsOn
            title={i18n('digitalSigning.inaugurateDeposit')}
            onPress={() => this.resetToHomeScreen({defineCustomerStarterFlowId})}
          />
        </View>
      </ScreenView>
    );
  }
}

const styles = StyleSheet.create({button: {padding: Spacing.edge}});
