/*
 * Lets the customer choose the status by which the credit lines are listed. The screen class
 * passes the filter in use and its search method to the form, and the form's one picker is bound
 * to the useFilter object by the field's name. A search hands the chosen filter back to the list.
 */
import {FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import type {CreditDossierStatus} from '../../../server/services/creditDossiers';

export interface DossierFilter {
  /**
   * Sent to the bank as it stands, together with the paging values. The list begins with ACTIVE
   * before any filter is chosen.
   */
  status?: CreditDossierStatus;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CreditDossierListFilter': FilterProps<DossierFilter>;
  }
}

const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<DossierFilter>) => {
  // No check is passed, since a single choice has no second field that it could contradict.
  const filter = useFilter({
    names: ['status'],
    inUse,
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('creditDossier.status')}
        definitionValues={optionsOf('creditDossier.creditDossierStatus')}
      />
    </FilterFormScreen>
  );
};

/** The filter for the credit lines. */
export class CreditDossierListFilter extends ListFilterScreen<DossierFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
