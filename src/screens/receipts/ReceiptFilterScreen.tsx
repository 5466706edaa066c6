/*
 * Lets a customer filter the list of receipts by service, day range and reference number. The
 * screen owns the loaded services and passes them to FilterForm, which observes them and adds the
 * picker once they are there. useFilter keeps the form's values, has the day range checked and
 * calls the inherited search with the result. Since the services belong to the screen and not to
 * the form, onShow can load them again without touching what has been typed.
 */
import {dayRangeFault} from '../../components/forms/fieldFaults';
import {FilterDay, FilterFormScreen, useFilter} from '../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {Loadable} from '../../core/Loadable';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {ReceiptableService} from '../../server/services/receipts';
import {useObservable} from '../../store/Observable';
import {text, listOf, number, record} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

/** Days as "2026-12-23". */
export type ReceiptFilter = Partial<Record<'serviceId' | 'fromDate' | 'toDate' | 'referenceNumber', string>>;

/**
 * Declaration merging adds the screen's name and props to the shared Screens interface, so the
 * filter passed in is typed by the same name that opens the screen.
 */
declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterScreen': FilterProps<ReceiptFilter>;
  }
}

/**
 * An option of the picker: name is the service's id as a string, value is the title. For example,
 * the service 1006 titled "Transfer" becomes name "1006" and value "Transfer".
 */
interface OfferedService {
  name: string;
  value: string;
}

/**
 * Both fields stand in the required group, because an option needs an id to filter by and a title
 * to show.
 */
const readServices = listOf(record<ReceiptableService>({serviceId: number, serviceTitle: text}, {}));

const loadServices = async (): Promise<OfferedService[]> => {
  const {receiptableServices} = (await Services.getReceiptableServices({})).data;
  return requireAnswer(readServices(receiptableServices)).map(({serviceId, serviceTitle}) => ({
    name: String(serviceId),
    value: serviceTitle,
  }));
};

interface FilterFormProps extends FilterProps<ReceiptFilter> {
  services: Loadable<OfferedService[]>;
}

const FilterForm = ({filterObject: inUse, onPassFilterData, services}: FilterFormProps) => {
  const {data: offered} = useObservable(services);
  const filter = useFilter({
    // Until the services are loaded, the filter keeps the one in use.
    names: ['serviceId', 'fromDate', 'toDate', 'referenceNumber'],
    inUse,
    // The fault is filed under toDate, so a wrong range is reported at the second day and not at
    // both.
    check: ({fromDate, toDate}) => ({toDate: dayRangeFault(fromDate, toDate)}),
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      {offered && (
        <CustomEnumSingleSelect
          {...filter.picker('serviceId')}
          title={i18n('receipt.reportServices')}
          definitionValues={offered}
          // Take the form's value, not the filter in use: the form may have been cleared before the services were
          // loaded.
          defaultValue={filter.form.state.values.serviceId}
        />
      )}
      <FilterDay filter={filter} name="fromDate" label={i18n('receipt.dateFrom')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('receipt.dateTo')} />
      <CustomTextInput {...filter.text('referenceNumber')} placeholder={i18n('receipt.referenceNumber')} />
    </FilterFormScreen>
  );
};

/** Filters the list of receipts. */
export class ReceiptFilterScreen extends ListFilterScreen<ReceiptFilter> {
  private readonly services = new Loadable<OfferedService[]>();

  /** Tries again if the services couldn't be loaded, such as after a new login. */
  override onShow() {
    const mayLoad = PermissionUtils.userHasPermissions([Permissions.GET_USER_RECEIPTABLE_SERVICES]);
    // A loaded list counts as data even if it is empty, so it isn't fetched again on the next
    // showing. The result isn't awaited: FilterForm redraws when the Loadable changes.
    if (mayLoad && !this.services.state.data) void this.services.load(loadServices);
  }

  override render() {
    const {filterObject} = this.props;
    return <FilterForm filterObject={filterObject} onPassFilterData={this.search} services={this.services} />;
  }
}
