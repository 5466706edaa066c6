import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {CardInfo} from '../../components/inputs/CardInfo';
import {BaseScreen} from '../../core/BaseScreen';
import {findProofFault, NO_PROOF, toSentProof, type CardProof} from '../../domain/accounts/cardProof';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Images} from '../../theme/Images';
import {formatCardNumber} from '../../util/cards';
import {possibleMode, stepAfter, type Applicant} from './steps';
import {useStep} from './useStep';
import {getChannel} from './wizard';
import {WizardForm} from './WizardForm';
import {readPasswordRules} from '../../domain/customer/readPasswordRules';

type Props = Pick<Applicant, 'channelInfo' | 'panNumber'>;

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ValidateCardForm': Props;
  }
}

const authenticate = (pan: string, proof: CardProof) => {
  const {pin, cvv2 = '', expireMonth = '', expireYear = ''} = toSentProof(proof);
  return Services.authenticate({pan, pin, cvv2, expireDate: expireYear + expireMonth});
};

const CardForm = ({screen, ...applicant}: Props & {screen: CurrentScreen}) => {
  const {panNumber, channelInfo} = applicant;
  /** Don't send an accepted PIN again: the bank counts the attempts. */
  const isAccepted = useRef(false);
  /** The user name that was typed in the next step, for whoever comes back from there. */
  const credentials = useRef({});
  const {form, ask, goTo} = useStep(screen, {
    first: NO_PROOF,
    check: findProofFault,
    submit: async proof => {
      if (!isAccepted.current) await ask(authenticate(panNumber, proof));
      isAccepted.current = true;
      const action = possibleMode(channelInfo) === 'signUp' ? 'CREATE' : 'RESET';
      const {data} = await ask(Services.passwordStrength({channelName: getChannel().name, action}));
      await goTo(stepAfter.card(applicant, readPasswordRules(data), credentials.current));
      isAccepted.current = false;
    },
    secrets: ['pin', 'cvv2', 'expireMonth', 'expireYear'],
  });
  return (
    <WizardForm
      leadsOn
      screen={screen}
      form={form}
      picture={Images.signup.step3}
      text={i18n('login.enterCardInformation')}
    >
      <CustomText style={styles.pan}>{Constants.LTR_CHAR + formatCardNumber(panNumber, true)}</CustomText>
      <CardInfo form={form} pan={panNumber} showQuillo={false} />
    </WizardForm>
  );
};

/** Asks for what only the card's owner knows. */
export class ValidateCardForm extends BaseScreen<Props> {
  override render() {
    const {channelInfo, panNumber} = this.props;
    return <CardForm screen={this} channelInfo={channelInfo} panNumber={panNumber} />;
  }
}

const styles = StyleSheet.create({
  pan: {marginBottom: 8, fontSize: 18, lineHeight: 34, textAlign: 'center', color: Colors.textDark},
});
