import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import type {BpmsInputValue} from '../../components/inputs/formField/contract';
import {PagedPicker, type PickerKind} from '../../components/pickers/pagedPicker/PagedPicker';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {findEntry, loadEntries, type OfferedEntry, type OfferedList} from './offeredEntries';

interface EntryPickerProps {
  list: OfferedList;
  title: string;
  buttonIcon: string;
  required?: boolean;
  /** The id of the entry that the field starts with. */
  defaultValue?: string;
}

/** Chooses one of the bank's own entries, such as another bank or an institution. Its value is the entry's id. */
export class EntryPicker extends PagedPicker<OfferedEntry, BpmsInputValue, EntryPickerProps> {
  override state = {chosen: findEntry(this.props.list, this.props.defaultValue)};

  getValue = (): BpmsInputValue => ({value: String(this.state.chosen?.id ?? '')});

  protected getKind(): PickerKind<OfferedEntry> {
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
    const rows = await loadEntries(this.props.list);
    return {rows, total: rows.length};
  }
}

const styles = StyleSheet.create({name: {...Typography.row, flex: 1, color: Colors.textDark}});
