/*
 * Offers the banks that a large transfer can have gone to and keeps the chosen one in its state.
 * The choice leaves through getValue as JSON text and comes back through readBank when the picker
 * is created with a defaultValue, so the two must stay each other's inverse.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import type {BpmsInputValue} from '../../../components/inputs/formField/contract';
import {PagedPicker, type PickerKind} from '../../../components/pickers/pagedPicker/PagedPicker';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {BankEntry} from '../../../server/services/transferredCheques';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';

/** A filter holds texts: the bank is one of them. */
export const readBank = (text?: string): BankEntry | undefined =>
  text ? (JSON.parse(text) as BankEntry) : undefined;

/** The bank that a transfer went to. */
export class RtgsBankPicker extends PagedPicker<BankEntry, BpmsInputValue, {defaultValue?: string}> {
  /**
   * Read at creation. Class fields are set after the base constructor has run, so the props are
   * there already.
   */
  override state = {chosen: readBank(this.props.defaultValue)};

  getValue = (): BpmsInputValue => {
    const {chosen} = this.state;
    return {value: chosen ? JSON.stringify(chosen) : ''};
  };

  protected getKind(): PickerKind<BankEntry> {
    return {
      title: i18n('transferReport.destinationBank'),
      buttonIcon: Icons.bank,
      canClear: true,
      withSearch: false,
      nameOf: ({name}) => name,
      keyOf: ({code}) => code,
      renderRow: ({name}) => <CustomText style={styles.name}>{name}</CustomText>,
    };
  }

  protected async load() {
    const rows = (await Services.getRtgsBankList()).data.bankDetails ?? [];
    // The banks come in one answer, so the total is the number of its rows, and 0 if bankDetails
    // is left out.
    return {rows, total: rows.length};
  }
}

const styles = StyleSheet.create({name: {...Typography.row, flex: 1, color: Colors.textDark}});
