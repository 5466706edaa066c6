/*
 * Shows one contact and lets it be changed from here. The contact is held in a ShownContact, which
 * the details read and change. The edit form gets the person as it stands now and hands its
 * outcome back to that same object.
 */
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import type {ContactPerson} from '../../domain/contacts/contactBook';
import {i18n} from '../../i18n/i18n';
import {ContactDetails} from './ContactDetails';
import {ShownContact} from './ShownContact';

interface ContactInfoProps {
  contactItem: ContactPerson;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.InfoScreen': ContactInfoProps;
  }
}

/** Somebody in the contact book. */
export class ContactInfoScreen extends BaseScreen<ContactInfoProps> {
  /**
   * Built once from the props when the screen is constructed; changes after that go through this
   * object and not through the props.
   */
  private readonly contact = new ShownContact(this.props.contactItem);

  override componentWillUnmount() {
    this.contact.forget();
  }

  override onReturn() {
    void this.contact.recheck();
  }

  override render() {
    return (
      <ScreenView paddingHorizontal={0}>
        <ContactDetails
          contact={this.contact}
          onEdit={this.navigateToAddContactScreen}
          onGone={() => this.navigationPop()}
        />
      </ScreenView>
    );
  }

  /**
   * Both callbacks are arrow fields of ShownContact, so they keep their `this` when handed over.
   */
  private readonly navigateToAddContactScreen = () =>
    this.navigateTo('kolva-mobileApp.AddContactScreen', {
      title: i18n('contact.screenTitles.edit'),
      isModal: true,
      passProps: {
        contactItem: this.contact.person,
        onSuccessChanged: this.contact.take,
        onUnanswered: this.contact.recheck,
      },
    });
}
