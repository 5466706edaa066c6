/*
 * Lets the customer narrow the list of cash orders by title, deposit, status, amounts, days and
 * receiver. The screen class holds the navigation, while the form is a function component, because
 * useFilter is a hook and can't be called in a class. The filter in use comes in through the props
 * and goes to useFilter; a search hands the new one to this.search, which the class inherits from
 * ListFilterScreen.
 */
import {contactsFor, type AskContacts} from '../../components/contacts/contactsFor';
import {MobileNumberField} from '../../components/contacts/MobileNumberField';
import {AmountEnd} from '../../components/forms/AmountEnd';
import {FilterDay, FilterFormScreen, useFilter} from '../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {optionsOf} from '../../components/pickers/optionsOf';
import {i18n} from '../../i18n/i18n';
import {FILTER_FIELDS, filterFaults, type CashFilter} from './cashFilter';

/**
 * CardlessCashReport opens the screen under this name, so the two have to change together.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardlessCashReportFilter': FilterProps<CashFilter>;
  }
}

/**
 * The form has no navigation of its own, so the way to the contacts comes in as a function.
 */
interface FilterFormProps extends FilterProps<CashFilter> {
  onContacts: AskContacts;
}

const FilterForm = ({filterObject: inUse, onPassFilterData, onContacts}: FilterFormProps) => {
  // filterFaults returns its faults under names from FILTER_FIELDS, so a renamed field has to
  // change there, in the check and in the bindings below.
  const filter = useFilter({names: FILTER_FIELDS, inUse, check: filterFaults, onSearch: onPassFilterData});
  return (
    <FilterFormScreen filter={filter} help={i18n('general.onlyLastMonth')}>
      <CustomTextInput
        {...filter.text('title')}
        placeholder={i18n('cardlessCash.title')}
        number
        maxLength={19}
      />
      <DepositPicker {...filter.picker('depositNumber')} reject={{ownerType: 'MOSHTARAK'}} />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('cardlessCash.status')}
        definitionValues={optionsOf('cardlessCash.statusList')}
      />
      <AmountEnd {...filter.text('fromAmount')} placeholder={i18n('cardlessCash.fromAmount')} />
      <AmountEnd {...filter.text('toAmount')} placeholder={i18n('cardlessCash.toAmount')} />
      <FilterDay filter={filter} name="fromDate" label={i18n('cardlessCash.fromDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('cardlessCash.toDate')} />
      <MobileNumberField
        {...filter.text('receiverMobileNumber')}
        maxLength={20}
        placeholder={i18n('cardlessCash.receiverMobileNumber')}
        onContacts={onContacts}
      />
    </FilterFormScreen>
  );
};

/** Which orders are listed. */
export class CardlessCashReportFilter extends ListFilterScreen<CashFilter> {
  override render() {
    return (
      <FilterForm
        filterObject={this.props.filterObject}
        onPassFilterData={this.search}
        onContacts={take =>
          this.navigateTo('kolva-mobileApp.ContactsList', contactsFor('topUp.contactsList', take))
        }
      />
    );
  }
}
