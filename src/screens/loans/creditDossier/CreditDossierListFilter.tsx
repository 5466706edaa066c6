import {FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import type {CreditDossierStatus} from '../../../server/services/creditDossiers';

export interface DossierFilter {
  status?: CreditDossierStatus;
}

interface CreditDossierListFilterProps {
  /** The one in use. */
  filterObject: DossierFilter;
  onPassFilterData: (filter: DossierFilter) => void;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.CreditDossierListFilter': CreditDossierListFilterProps;
  }
}

const FilterForm = ({filterObject: inUse, onPassFilterData}: CreditDossierListFilterProps) => {
  const filter = useFilter({
    names: ['status'],
    inUse,
    // The options are the bank's own codes.
    onSearch: chosen => onPassFilterData(chosen as DossierFilter),
  });
  return (
    <FilterScreen filter={filter}>
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('creditDossier.status')}
        definitionValues={optionsOf('creditDossier.creditDossierStatus')}
        defaultValue={inUse.status}
      />
    </FilterScreen>
  );
};

/** Which credit lines are listed. */
export class CreditDossierListFilter extends BaseScreen<CreditDossierListFilterProps> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }

  private readonly search = (filter: DossierFilter) =>
    this.navigationPop(false, false, () => this.props.onPassFilterData(filter));
}
