import type {ReactNode} from 'react';
import {useForm, type Faults, type FormField} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {DATE_PICKER} from '../../store/constants/inputs';
import {GlobalStore} from '../../store/GlobalStore';
import {Icons} from '../../theme/Icons';
import {withoutMarks} from '../../util/texts';
import {CustomDatePicker} from '../pickers/CustomDatePicker';
import {FormScreen} from './FormScreen';

type NameIn<Filter> = keyof Filter & string;

/** `Filter` is what a list is narrowed down by; a field that was left empty has no value. */
interface FilterOptions<Filter> {
  /** The names of all fields, in their order. */
  names: readonly NameIn<Filter>[];
  /** The filter in use. */
  inUse: Filter;
  check?: (filter: Filter) => Faults<Filter>;
  onSearch: (filter: Filter) => void;
}

/** The fields of a filter: `{...filter.text('fromAmount')}` for one that is typed, `picker` for one that is chosen. */
export const useFilter = <Filter extends Partial<Record<NameIn<Filter>, string>>>({
  names,
  inUse,
  check,
  onSearch,
}: FilterOptions<Filter>) => {
  type Name = NameIn<Filter>;
  const fill = (from: Filter) =>
    Object.fromEntries(names.map(name => [name, from[name] ?? ''])) as Record<Name, string>;
  // The cast is safe: where the filter wants one of the bank's codes, a picker offers no others.
  const read = (values: Record<Name, string>) =>
    Object.fromEntries(names.map(name => [name, withoutMarks(values[name]).trim() || undefined])) as Filter;
  const form = useForm<Record<Name, string>>({
    first: fill(inUse),
    check: values => check?.(read(values)) ?? {},
    done: values => onSearch(read(values)),
  });
  return {
    form,
    text: (name: Name) => {
      const field = (form.field as (name: Name) => FormField)(name);
      const onChangeText = (typed: string) => {
        field.onChangeText(typed);
        form.recheck();
      };
      return {...field, onChangeText};
    },
    picker: (name: Name) => ({defaultValue: inUse[name], ...form.picker(name)}),
    /** All fields, or some. */
    clear: (cleared: readonly Name[] = names) => form.clear(cleared),
  };
};

interface FilterDayProps<Name extends string> {
  filter: Pick<ReturnType<typeof useFilter<Partial<Record<Name, string>>>>, 'picker'>;
  name: Name;
  label: string;
  /** The first day of a period: an empty field begins a month ago, not today. */
  isFirst?: boolean;
  required?: boolean;
  onChosen?: () => void;
}

const monthAgo = (): Date => {
  const date = new Date();
  const day = date.getDate();
  date.setMonth(date.getMonth() - 1);
  // A shorter month has no such day: take its last one.
  if (date.getDate() !== day) date.setDate(0);
  return date;
};

/** A day, as "2026-12-23". */
export const FilterDay = <Name extends string>({
  filter,
  name,
  label,
  isFirst,
  required,
  onChosen,
}: FilterDayProps<Name>) => {
  const {ref, defaultValue} = filter.picker(name);
  return (
    <CustomDatePicker
      ref={ref}
      value={defaultValue}
      currentDate={isFirst ? monthAgo() : undefined}
      fromYear={GlobalStore.get(DATE_PICKER.FROM_YEAR)}
      yearsCount={GlobalStore.get(DATE_PICKER.YEARS_COUNT)}
      placeholder={label}
      required={required}
      onChangeText={onChosen}
    />
  );
};

interface FilterFormScreenProps extends Pick<Parameters<typeof FormScreen>[0], 'help'> {
  filter: {form: Parameters<typeof FormScreen>[0]['form']; clear: () => void};
  /** The fields. */
  children: ReactNode;
}

/** The form of a filter. Clearing its fields changes nothing until the customer presses "search". */
export const FilterFormScreen = ({filter, help, children}: FilterFormScreenProps) => (
  <FormScreen
    form={filter.form}
    leadsOn
    help={help}
    button={i18n('general.search')}
    buttonIcon={Icons.search}
    other={{
      title: i18n('creditDossier.filterModalResetForm'),
      iconSource: Icons.cleaner,
      onPress: () => filter.clear(),
    }}
  >
    {children}
  </FormScreen>
);
