/*
 * Lets the customer narrow the list of bought gift cards by card number, mobile number, title,
 * status and a range of issue days. The class only renders the form and hands it the filter in use
 * together with the inherited search handler. The form gives both to useFilter, along with
 * findFilterFaults as its check, and every field below draws its value and handlers from the
 * resulting filter object.
 */
import {MobileNumberField} from '../../components/contacts/MobileNumberField';
import {FilterDay, FilterFormScreen, useFilter} from '../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../components/pickers/optionsOf';
import {i18n} from '../../i18n/i18n';
import {findFilterFaults, type GiftCardFilter} from './giftCardFilter';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CardListFilterScreen': FilterProps<GiftCardFilter>;
  }
}

const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<GiftCardFilter>) => {
  // A field can only be bound under a name that stands in this list, so a new field needs an entry
  // here as well as its element below.
  const filter = useFilter({
    names: ['pan', 'mobileNumber', 'title', 'status', 'fromDate', 'toDate'],
    inUse,
    check: findFilterFaults,
    onSearch: onPassFilterData,
  });
  // Kept in a constant because its change handler is used twice: it is spread into the field and
  // then overridden by a handler that calls it with the second argument, the digits, instead of
  // the displayed text. The override has to come after the spread to win.
  const pan = filter.text('pan');
  return (
    <FilterFormScreen filter={filter} help={i18n('general.onlyLastMonth')}>
      <CustomTextInput
        {...pan}
        type="card"
        onChangeText={(_text, digits = '') => pan.onChangeText(digits)}
        keyboardType="number-pad"
        selectTextOnFocus
        placeholder={i18n('giftCard.panNumber')}
      />
      <MobileNumberField
        {...filter.text('mobileNumber')}
        selectTextOnFocus
        placeholder={i18n('giftCard.givenMobileNumber')}
      />
      <CustomTextInput
        {...filter.text('title')}
        selectTextOnFocus
        placeholder={i18n('giftCard.givenTitle')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('giftCard.cardStatus')}
        definitionValues={optionsOf('giftCard.purchasedCardStatus')}
      />
      <FilterDay filter={filter} name="fromDate" label={i18n('giftCard.issueDateFrom')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('giftCard.issueDateTo')} />
    </FilterFormScreen>
  );
};

/** Which of the bought gift cards are listed. */
export class CardListFilterScreen extends ListFilterScreen<GiftCardFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
