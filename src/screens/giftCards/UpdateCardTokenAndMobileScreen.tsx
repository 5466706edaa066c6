import {contactsFor} from '../../components/contacts/contactsFor';
import {BaseScreen} from '../../core/BaseScreen';
import {CodeRenewal, type RenewedCode} from './CodeRenewal';
import type {GiftCardFace} from './GiftCardPreview';

interface UpdateCardTokenAndMobileProps {
  face: GiftCardFace;
  /** Called with the new code, or with nothing when it is unknown whether the old one was replaced. */
  onCodeChange: (code?: RenewedCode) => void;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.UpdateCardTokenAndMobileScreen': UpdateCardTokenAndMobileProps;
  }
}

/** Gives a card to another mobile number, with a new code. */
export class UpdateCardTokenAndMobileScreen extends BaseScreen<UpdateCardTokenAndMobileProps> {
  override render() {
    return (
      <CodeRenewal
        face={this.props.face}
        onContacts={take =>
          this.navigateTo('kolva-mobileApp.ContactsListModal', contactsFor('general.contactsList', take))
        }
        onRenewed={this.goBack}
        onUnheard={() => this.props.onCodeChange()}
      />
    );
  }

  private readonly goBack = (code: RenewedCode) => {
    this.props.onCodeChange(code);
    this.returnToOpener();
  };
}
