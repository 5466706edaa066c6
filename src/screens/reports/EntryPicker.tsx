import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import type {BpmsInputValue} from '../../components/inputs/formField/contract';
import {PagedPicker, type PickerKind} from '../../components/pickers/pagedPicker/PagedPicker';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';

interface Entry {
  id: string | number;
  name: string;
}

interface EntryPickerProps {
  title: string;
  buttonIcon: string;
  required?: boolean;
  /** All that can be chosen. */
  loadEntries: () => Promise<Entry[]>;
  /** As `getValue` has given it. */
  defaultValue?: string;
}

/** A filter holds texts: the chosen entry is one of them, with its name. */
export const readEntry = (text?: string): Entry | undefined =>
  text ? (JSON.parse(text) as Entry) : undefined;

/** Chooses one of the bank's own entries, such as another bank or an institution. */
export class EntryPicker extends PagedPicker<Entry, BpmsInputValue, EntryPickerProps> {
  override state = {chosen: readEntry(this.props.defaultValue)};

  getValue = (): BpmsInputValue => {
    const {chosen} = this.state;
    return {value: chosen ? JSON.stringify(chosen) : ''};
  };

  protected getKind(): PickerKind<Entry> {
    const {title, buttonIcon, required} = this.props;
    return {
      title,
      buttonIcon,
      required,
      canClear: true,
      withSearch: false,
      nameOf: ({name}) => name,
      keyOf: ({id}) => String(id),
      renderRow: ({name}) => <CustomText style={styles.name}>{name}</CustomText>,
    };
  }

  protected async load() {
    const rows = await this.props.loadEntries();
    return {rows, total: rows.length};
  }
}

const styles = StyleSheet.create({name: {...Typography.row, flex: 1, color: Colors.textDark}});
