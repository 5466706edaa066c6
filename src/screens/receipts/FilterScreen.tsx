/*
 * Builds the form with which a customer narrows the list of receipts by service, day range and
 * reference number. FilterForm hands the filter in use to useFilter, which supplies the props of
 * the fields and calls back with the new filter; FilterScreen passes its inherited search as that
 * callback. The services are loaded beside the form, so the other fields can be drawn before the
 * picker is ready.
 */
import {useEffect, useState} from 'react';
import {FilterDay, FilterScreen as FilterFrame, useFilter} from '../../components/forms/FilterScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {Loadable} from '../../core/Loadable';
import {Permissions} from '../../domain/permissions/Permissions';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import {useObservable} from '../../store/Observable';

/** Days as "2026-12-23". */
export type ReceiptFilter = Partial<Record<'serviceId' | 'fromDate' | 'toDate' | 'referenceNumber', string>>;

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterScreen': FilterProps<ReceiptFilter>;
  }
}

/**
 * Makes picker options: the name is the id as a string, since the filter holds strings, and the
 * value is the title. An absent list becomes an empty one.
 */
const loadServices = async () => {
  const {receiptableServices = []} = (await Services.getReceiptableServices({})).data;
  return receiptableServices.map(({serviceId, serviceTitle}) => ({
    name: String(serviceId),
    value: serviceTitle,
  }));
};

const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<ReceiptFilter>) => {
  // The initializer function makes one Loadable per mounted form, so renders in between keep what
  // has been loaded.
  const [services] = useState(() => new Loadable<Awaited<ReturnType<typeof loadServices>>>());
  const {data: offered} = useObservable(services);
  useEffect(() => {
    if (PermissionUtils.userHasPermissions([Permissions.GET_USER_RECEIPTABLE_SERVICES]))
      void services.load(loadServices);
    return () => services.forget();
  }, [services]);
  const filter = useFilter({
    // Until the services have come, the one in use stays.
    names: ['serviceId', 'fromDate', 'toDate', 'referenceNumber'],
    inUse,
    onSearch: onPassFilterData,
  });
  // The picker is left out while offered is undefined, which it stays without the permission. An
  // empty list is still drawn, as a picker without options.
  return (
    <FilterFrame filter={filter}>
      {offered && (
        <CustomEnumSingleSelect
          {...filter.picker('serviceId')}
          title={i18n('receipt.reportServices')}
          definitionValues={offered}
          defaultValue={inUse.serviceId}
        />
      )}
      <FilterDay filter={filter} name="fromDate" label={i18n('receipt.dateFrom')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('receipt.dateTo')} />
      <CustomTextInput {...filter.text('referenceNumber')} placeholder={i18n('receipt.referenceNumber')} />
    </FilterFrame>
  );
};

/** Which receipts are listed. */
export class FilterScreen extends ListFilterScreen<ReceiptFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
