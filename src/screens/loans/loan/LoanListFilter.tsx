/*
 * Lets the customer narrow the list of loans by status and type. The screen class gets the filter
 * in use as a prop and passes it to the form, whose search goes back through `this.search` of the
 * base class.
 */
import {FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import type {LoanStatus, LoanType} from '../../../server/services/loans';

/**
 * A missing field means no restriction by it. The names must match those given to `useFilter` and
 * `picker` below.
 */
export interface LoanFilter {
  status?: LoanStatus;
  type?: LoanType;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanListFilter': FilterProps<LoanFilter>;
  }
}

/**
 * `inUse` gives the form the filter that the list applies now. The options come from the same text
 * groups, `loan.loanStatus` and `loan.loanType`, that name the values on the loan cards.
 */
const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<LoanFilter>) => {
  const filter = useFilter({
    names: ['status', 'type'],
    inUse,
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('loan.status')}
        definitionValues={optionsOf('loan.loanStatus')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('type')}
        title={i18n('loan.type')}
        definitionValues={optionsOf('loan.loanType')}
      />
    </FilterFormScreen>
  );
};

/** The filter for the loans. */
export class LoanListFilter extends ListFilterScreen<LoanFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
