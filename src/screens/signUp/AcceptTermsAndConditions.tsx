/*
 * Shows the terms as a web page under a banner with the customer's mobile number, and moves the
 * sign-up on when they are confirmed. The screen class splits its props into the agreement and the
 * applicant; the inner component draws the first and uses the second for its requests. Confirming
 * asks the bank for a ticket and then opens the step that follows the agreement. Until the page
 * reports that it is drawn, a loader lies over it.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Loader} from '../../components/basics/Loader';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {ForeignPage} from '../../platform/foreignPage';
import {Services} from '../../server/Services';
import type {CurrentScreen} from '../../store/CurrentScreen';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {shownMobileNumber} from './mobileNumber';
import {ticketRequest} from './requests';
import {stepAfter, type Applicant} from './steps';
import {useStep} from './useStep';
import {WizardFrame} from './WizardForm';

interface Props extends Applicant {
  /** The terms, as HTML from the bank. */
  agreement: string;
}

/** The Persian font draws every digit as a Persian one. */
const pageFont = (): string => (isRtl() ? Fonts.KolvaFontRegularFarsiNumber : Fonts.KolvaFontRegular);

/**
 * Built anew on each render, so direction and font follow the language in use at that moment. The
 * font family named here must be the one given to ForeignPage as its font, which is why both come
 * from pageFont().
 */
const pageStyle = (): string => `
  body {margin: 0; padding: 0 0 16px; direction: ${isRtl() ? 'rtl' : 'ltr'};
    font: 14px/1.9 "${pageFont()}", sans-serif; color: ${Colors.textDark}; overflow-wrap: anywhere}
  h1 {font-size: 15px}`;

/**
 * Merges this screen's id and the type of its props into the shared Screens interface. A new
 * required prop therefore concerns the code that opens the screen as well.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.AcceptTermsAndConditions': Props;
  }
}

/**
 * What remains after taking out screen and agreement is the applicant, so a prop added to Props
 * ends up in the applicant unless it is taken out here too.
 */
const Terms = ({screen, agreement, ...applicant}: Props & {screen: CurrentScreen}) => {
  // Goes from false to true once and isn't set back: the loader doesn't return if the page is
  // drawn again.
  const [isDrawn, setDrawn] = useState(false);
  const {form, ask, goTo} = useStep(screen, {
    first: {},
    // The ticket comes before the next screen. If the request rejects, the second line isn't
    // reached and the customer stays with the terms.
    submit: async () => {
      await ask(Services.generateCheckedTicket(ticketRequest(applicant)));
      await goTo(stepAfter.agreement(applicant));
    },
  });
  // The texts serve as React keys below, so the three must differ from one another.
  const lines = [
    i18n('login.agreementInfo'),
    shownMobileNumber(applicant.userMobileNumber),
    i18n('login.willBeSent'),
  ];
  return (
    <WizardFrame
      screen={screen}
      form={form}
      button={i18n('general.confirm')}
      contentBackgroundColor={Colors.white}
    >
      <View style={styles.content}>
        <View style={styles.banner}>
          {lines.map(line => (
            <CustomText key={line} style={styles.line}>
              {line}
            </CustomText>
          ))}
        </View>
        <View style={styles.page}>
          <ForeignPage
            title={i18n('login.signUpAgreement')}
            markup={agreement}
            css={pageStyle()}
            font={pageFont()}
            backgroundColor={Colors.navBarColor}
            onDrawn={() => setDrawn(true)}
          />
          {!isDrawn && (
            <View style={styles.loader}>
              <Loader loading />
            </View>
          )}
        </View>
      </View>
    </WizardFrame>
  );
};

/** Shows the terms and the mobile number to which the bank sends a code once they are accepted. */
export class AcceptTermsAndConditions extends BaseScreen<Props> {
  /**
   * Picks the applicant's fields by name, so that other props of the screen don't travel along
   * into the requests and the next step. A field added to Applicant has to be added here too.
   */
  override render() {
    const {agreement, channelInfo, panNumber, userMobileNumber, ticketType} = this.props;
    const applicant = {channelInfo, panNumber, userMobileNumber, ticketType};
    return <Terms screen={this} agreement={agreement} {...applicant} />;
  }
}

const styles = StyleSheet.create({
  content: {flex: 1, gap: Spacing.cards, paddingTop: Spacing.edge, paddingHorizontal: Spacing.edge},
  banner: {padding: 8, borderRadius: 10, backgroundColor: Colors.grayBackGround},
  line: {...Typography.text, textAlign: 'center', color: Colors.textDark2},
  page: {flex: 1},
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
