import {BaseScreen} from '../../core/BaseScreen';
import type {ContactPerson} from '../../domain/contacts/contactBook';
import {ContactForm} from './ContactForm';

interface AddContactProps {
  /** The one to change; absent for a new one. */
  contactItem?: ContactPerson;
  onSuccessChanged?: (saved: ContactPerson) => unknown;
  /** Called when the outcome is unknown: the contact may have been changed. */
  onUnanswered?: () => unknown;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.AddContactScreen': AddContactProps;
  }
}

/** Adds somebody to the contact book, or changes them. */
export class AddContactScreen extends BaseScreen<AddContactProps> {
  override render() {
    const {contactItem, onUnanswered} = this.props;
    return <ContactForm contact={contactItem} onSaved={this.leave} onUnanswered={onUnanswered} />;
  }

  private readonly leave = (saved: ContactPerson) => {
    // An empty id means that the bank has deleted this contact: go back to the list, not to the contact's own screen.
    if (saved.id === '') this.navigationPopTo('kolva-mobileApp.ContactListScreen');
    else this.navigationPop(false, false, () => this.props.onSuccessChanged?.(saved));
  };
}
