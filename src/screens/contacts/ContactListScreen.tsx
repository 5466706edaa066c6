import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {SearchableScreen} from '../../components/frame/SearchableScreen';
import {outcomeOf, tellOutcome} from '../../core/tellOutcome';
import {Loadable} from '../../core/Loadable';
import type {ContactPerson} from '../../domain/contacts/contactBook';
import {ContactUtils} from '../../domain/contacts/ContactUtils';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {ContactBook} from './ContactBook';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContactListScreen': undefined;
  }
}

/** The contact book that the bank keeps for the customer. */
export class ContactListScreen extends SearchableScreen<object, {search: string}> {
  override state = {search: ''};
  private readonly book = new Loadable<ContactPerson[]>();

  override componentWillUnmount() {
    this.book.forget();
  }

  /** The contacts may have been changed on another screen. */
  override onShow() {
    this.frame.current?.hideSearchView();
    void this.getContactList();
  }

  /** A search that was begun before goes on, and the list in view stays if no newer one can be loaded. */
  override onReturn() {
    void this.book.load(ContactUtils.loadPeople);
  }

  override render() {
    return (
      <ScreenView
        ref={this.frame}
        paddingHorizontal={0}
        topBarActionButtons={[
          {icon: Icons.generalMedium.plus, tooltip: i18n('general.add'), onPress: this.addContact},
          this.searchAction,
        ]}
        hasSearchView
        searchViewPlaceholder={i18n('contact.searchContact')}
        onSearch={search => this.setState({search})}
        onSearchViewHide={() => {
          this.frame.current?.clearSearchView();
          this.setState({search: ''});
        }}
      >
        <ContactBook
          book={this.book}
          search={this.state.search}
          onOpen={this.openContact}
          onAdd={this.addContact}
          onTryAgain={this.getContactList}
        />
      </ScreenView>
    );
  }

  private readonly getContactList = async () => {
    await this.book.load(ContactUtils.loadPeople);
    const {data, error} = this.book.state;
    // If there is no old list to show, the error stands in its place and needs no notice.
    if (data && error !== undefined) tellOutcome(outcomeOf(error));
  };

  private readonly openContact = (contactItem: ContactPerson) =>
    this.navigateTo('kolva-mobileApp.InfoScreen', {
      title: i18n('contact.screenTitles.info'),
      passProps: {contactItem},
    });

  private readonly addContact = () =>
    this.navigateTo('kolva-mobileApp.AddContactScreen', {
      title: i18n('contact.screenTitles.add'),
      isModal: true,
    });
}
