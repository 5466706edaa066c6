/*
 * Asks for the status and serial by which the executions of a standing order are filtered. The
 * class is the screen that gets opened; it passes the filter in use and its inherited search to an
 * inner function component, which holds the form state.
 */
import {FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import {NumberField} from '../filterFields';

/**
 * Both keys may be absent. Without a serial, ContinuousDetail falls back to the order it was
 * opened with.
 */
export type ExecutionFilter = Partial<Record<'status' | 'serial', string>>;

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ContinuousTransferDetailsFilterForm': FilterProps<ExecutionFilter>;
  }
}

/**
 * A function component of its own, because useFilter is a hook and can't be called from the class
 * below.
 */
const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ExecutionFilter>) => {
  const filter = useFilter({names: ['status', 'serial'], inUse, onSearch: onPassFilterData});
  return (
    <FilterFormScreen filter={filter}>
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('transferReport.transferStatus')}
        definitionValues={optionsOf('transferReport.status')}
      />
      <NumberField {...filter.text('serial')} placeholder={i18n('transferReport.serialNumber')} />
    </FilterFormScreen>
  );
};

/** Which executions of a standing order are listed. */
export class ContinuousTransferDetailsFilterForm extends ListFilterScreen<ExecutionFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
