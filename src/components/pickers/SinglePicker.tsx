import {StyleSheet} from 'react-native';
import type {ServerAnswer, Unread} from '../../server/ServerAnswer';
import {Colors} from '../../theme/Colors';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {PagedPicker, type PickerKind, type PickerRequest} from './pagedPicker/PagedPicker';
import {asSent, listOf, number, record, text, type Reader} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

/** The fields of an item that hold a text. */
type TextFieldOf<Item> = {[Field in keyof Item]: Item[Field] extends string ? Field : never}[keyof Item];

interface SinglePickerProps<Item, List extends string> {
  /** The title of the field and of its sheet. */
  title?: string;
  required?: boolean;
  readOnly?: boolean;
  /** What a field that can only be read shows. */
  defaultValue?: string;
  /** An operation of `Services`. */
  getSinglePickerItems: (page: PickerRequest) => Promise<ServerAnswer<Unread<Record<List, Item[]>>>>;
  /** The field of the answer that has the items. */
  singlePickerListName: List;
  /** The field of an item that the customer reads. */
  singlePickerNameField: TextFieldOf<Item>;
  singlePickerValueField: TextFieldOf<Item>;
  /** Shown before the first page has come. */
  singlePickerDefaultList?: readonly Item[];
  withSearch?: boolean;
  rowIcon?: string;
  iconColor?: string;
  buttonIcon?: string;
  onSinglePickerItemSelected?: (item: Item) => void;
  /** The parent has to remove the error when an item is chosen. */
  error?: string;
}

/** Both are absent while nothing is chosen. */
interface ChosenItem {
  value: string | undefined;
  name: string | undefined;
}

/** Chooses one of the items that an operation of the bank lists page by page. */
export class SinglePicker<Item, List extends string> extends PagedPicker<
  Item,
  ChosenItem,
  SinglePickerProps<Item, List>
> {
  getValue = (): ChosenItem => {
    const {singlePickerNameField, singlePickerValueField} = this.props;
    const {chosen} = this.state;
    return {value: this.read(chosen, singlePickerValueField), name: this.read(chosen, singlePickerNameField)};
  };

  protected getKind(): PickerKind<Item> {
    const {props} = this;
    const nameOf = (item: Item) => this.read(item, props.singlePickerNameField) ?? '';
    return {
      title: props.title,
      required: props.required,
      readOnlyText: props.readOnly ? (props.defaultValue ?? '') : undefined,
      buttonIcon: props.buttonIcon,
      withSearch: props.withSearch,
      firstRows: props.singlePickerDefaultList,
      onChosen: props.onSinglePickerItemSelected,
      error: props.error,
      nameOf,
      keyOf: item => this.read(item, props.singlePickerValueField) ?? '',
      renderRow: item => (
        <>
          {props.rowIcon && <Icon icon={props.rowIcon} size={16} color={props.iconColor} />}
          <CustomText number style={styles.name}>
            {nameOf(item)}
          </CustomText>
        </>
      ),
    };
  }

  protected async load(page: PickerRequest) {
    const {getSinglePickerItems, singlePickerListName, singlePickerNameField, singlePickerValueField} =
      this.props;
    const data: Record<string, unknown> = (await getSinglePickerItems(page)).data;
    const readItem = record({[singlePickerNameField]: text, [singlePickerValueField]: asSent(text)}, {});
    const rows = requireAnswer(listOf(readItem as Reader<Item>)(data[singlePickerListName]));
    return {rows, total: number(data.totalRecordCount)};
  }

  private read(item: Item | undefined, field: TextFieldOf<Item>) {
    return item?.[field] as string | undefined;
  }
}

const styles = StyleSheet.create({
  name: {...Typography.row, flex: 1, color: Colors.textDark},
});
