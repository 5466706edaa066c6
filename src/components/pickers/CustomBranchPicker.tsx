/*
 * Lets the customer search the branches page by page and gives the chosen one as the answer of a
 * form field. The definitions of the form are turned into filters once, when the picker is
 * created, and go with each request for a page. `PagedPicker` gets the texts, keys and rows from
 * `getKind` and the pages from `load`; `getValue` reads the branch in the state.
 */
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {BranchItem} from '../../server/services/branches';
import {BPMS} from '../../store/constants/bpms';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import type {BpmsInputProps, BpmsInputValue} from '../inputs/formField/contract';
import {Icon} from '../basics/Icon';
import {firstOf, type Definitions} from './objectPicker/definitions';
import {PagedPicker, type PickerKind, type PickerRequest} from './pagedPicker/PagedPicker';
import {requireAnswer} from '../../server/errors';
import {number} from '../../util/readers';
import {readBranches} from '../../domain/branches/readBranches';

interface CustomBranchPickerProps extends BpmsInputProps {
  /** What a field that can only be read shows. */
  defaultValue?: string | readonly string[] | null;
  /** Which branches are offered; of each list the first text counts. */
  definitionValues?: Definitions | null;
  /** What the field begins with: its own answer from before. */
  answered?: BranchAnswer;
}

/**
 * `branch` is kept beside the code so that a field made anew from this answer can begin with the
 * whole branch, without a request.
 */
export interface BranchAnswer extends BpmsInputValue {
  branchCode: string;
  branch?: BranchItem;
}

/**
 * Taken from the service itself, so that a filter which the request doesn't know fails to compile.
 */
type BranchRequest = Parameters<typeof Services.branchList>[0];

const toFilters = (definitions: Definitions): Partial<BranchRequest> => {
  // Three results: "TRUE" gives true, another text such as "no" gives false, and an absent one
  // stays undefined, so that it doesn't turn into a demand for false.
  const flag = (value: string | undefined) =>
    value === undefined ? undefined : value.toLowerCase() === 'true';
  return {
    showVisitableBranches: flag(firstOf(definitions.VISITABLE_BRANCH)),
    isForInauguration: flag(firstOf(definitions.INAUGURATED_BRANCH)),
    currency: firstOf(definitions.BRANCH_CURRENCY ?? definitions.CURRENCY),
    depositType: firstOf(definitions.DEPOSIT_TYPE),
  };
};

/**
 * Leaves out what is absent or empty, so no dash is left over: "Central" and "12" give
 * "Central-12", "Central" alone stays "Central".
 */
const join = (...parts: (string | undefined)[]): string => parts.filter(Boolean).join('-');

const renderBranch = ({name, code, cityName, address}: BranchItem) => (
  <>
    <Icon icon={Icons.bpms.simpleBranch} size={16} color={Colors.bpms.branchIcon} />
    <View style={styles.texts}>
      <CustomText number style={styles.name}>
        {join(name, code)}
      </CustomText>
      <CustomText number style={styles.place}>
        {join(cityName, address)}
      </CustomText>
    </View>
  </>
);

/** Chooses a branch of the bank. */
export class CustomBranchPicker extends PagedPicker<BranchItem, BranchAnswer, CustomBranchPickerProps> {
  /**
   * Read once, at the start: a later change of `answered` doesn't replace what the customer has
   * chosen.
   */
  override state = {chosen: this.props.answered?.branch};
  private readonly filters = toFilters(this.props.definitionValues ?? {});

  /**
   * The code stands in both `value` and `branchCode`; with no branch chosen both are empty texts
   * and `branch` is undefined.
   */
  getValue = (): BranchAnswer => {
    const {id, required} = this.props;
    const {chosen: branch} = this.state;
    const code = branch?.code ?? '';
    return {id, value: code, branchCode: code, branch, required};
  };

  /**
   * Built from the props of the moment, unlike the filters. Only a field of the type
   * `BPMS.CONSTANT` has a `readOnlyText`, which is an empty text if there is no default; a
   * required field can't be cleared.
   */
  protected getKind(): PickerKind<BranchItem> {
    const {title = i18n('bpms.branch'), type, required, defaultValue} = this.props;
    return {
      title,
      required,
      readOnlyText: type === BPMS.CONSTANT ? String(defaultValue ?? '') : undefined,
      buttonIcon: Icons.bpms.branch,
      canClear: !required,
      // A branch without a name is shown by its code.
      nameOf: ({name, code}) => name || code,
      // An empty code becomes undefined, so that several branches without one don't share the same
      // key.
      keyOf: ({code}) => code || undefined,
      renderRow: renderBranch,
      asCards: true,
      searchDelay: 1000,
    };
  }

  /**
   * Gives one page with the total from the same answer. The search text is sent in lower case;
   * without a search it stays undefined. Errors aren't caught here but reject the promise.
   */
  protected async load({length, offset, searchValue}: PickerRequest) {
    const searchText = searchValue?.toLowerCase();
    const {data} = await Services.branchList({...this.filters, length, offset, searchText});
    return {rows: requireAnswer(readBranches(data.branches)), total: number(data.totalRecordCount)};
  }
}

const styles = StyleSheet.create({
  texts: {flex: 1},
  name: {...Typography.title, color: Colors.textDark},
  place: {...Typography.row, color: Colors.textDark2},
});
