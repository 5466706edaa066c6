import type {ImageSourcePropType} from 'react-native';
import type {ServerDate} from '../../server/values';
import {Constants} from '../../theme/Constants';
import {localizeNumbers} from '../../util/digits';

type Place = 'screen' | 'picture' | 'text';

/** One fact of a receipt. One without a value isn't drawn. */
export interface ReceiptLine {
  label: string;
  value: string | null | undefined;
  /** Before the line; those that follow without one stand under it. */
  logo?: ImageSourcePropType;
  /** The label and the value as the shared text has them, such as a number that is partly hidden. */
  textLabel?: string;
  textValue?: string;
  /** Where it stands; everywhere when absent. */
  only?: readonly Place[];
}

export interface Receipt {
  /**
   * "submitted": the bank has taken it and carries it out later; "repeated": it was paid before, and nothing was paid
   * now; "unknown": it hasn't said what became of it; "failed": it won't be carried out.
   */
  status: 'done' | 'submitted' | 'repeated' | 'unknown' | 'failed';
  /** What has become of it, in words; empty where the title says all that is known. */
  outcome: string;
  /** Stands before those words. */
  icon?: string;
  /** Heads the shared picture. */
  title: string;
  date?: ServerDate | Date;
  /** With its currency. */
  amount?: string;
  /** From, to, and the details; the reference number last. */
  lines: readonly (ReceiptLine | false | undefined)[];
  /** Of the kind of what was paid, along the edge. */
  color?: string;
  /** The shared text begins with these lines. Only they say its date and amount there. */
  textHead: readonly string[];
  /** Its last line. */
  textFoot?: string;
}

/** What a picture of it needs. */
export type DrawnReceipt = Omit<Receipt, 'textHead' | 'textFoot'>;

/** What stands at one place, in order. */
export const linesAt = (place: Place, {lines}: Pick<Receipt, 'lines'>): ReceiptLine[] =>
  lines.filter((line): line is ReceiptLine =>
    Boolean(line && line.value && (line.only?.includes(place) ?? true)),
  );

/** Numbers, an IBAN's too, keep their order within a text that runs from right to left. */
const keepOrder = (value: string): string =>
  /^(?:IR)?[\d۰-۹*#+-]/.test(value) ? Constants.LTR_CHAR + value : value;

/** The receipt as a text for other apps. */
export const receiptText = (receipt: Receipt): string =>
  localizeNumbers(
    [
      ...receipt.textHead,
      ...linesAt('text', receipt).map(
        ({label, value, textLabel = label, textValue = value}) =>
          `${textLabel.trim()}: ${keepOrder(textValue ?? '')}`,
      ),
    ]
      .map(line => `${line}\n`)
      .join('') + (receipt.textFoot ?? ''),
  );
