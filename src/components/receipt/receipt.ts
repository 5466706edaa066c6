import type {ImageSourcePropType} from 'react-native';
import type {ServerDate} from '../../server/values';
import {Constants} from '../../theme/Constants';
import {localizeNumbers} from '../../util/digits';

type Place = 'screen' | 'picture' | 'text';

/** One fact of a receipt. A fact without a value isn't drawn. */
export interface ReceiptLine {
  label: string;
  value: string | null | undefined;
  /** Drawn before the fact. Facts without one are indented to match. */
  logo?: ImageSourcePropType;
  /** Drawn above the fact: a part of the receipt begins with it. */
  heading?: string;
  /** Replace the label and the value in the shared text, such as by a number that is partly hidden. */
  textLabel?: string;
  textValue?: string;
  /** The places where the fact is shown; all if absent. */
  only?: readonly Place[];
}

export interface Receipt {
  /**
   * "submitted": the bank has accepted the order and carries it out later; "repeated": it was paid before, and nothing
   * was paid now; "unknown": the bank hasn't confirmed or refused it; "failed": it won't be carried out.
   */
  status: 'done' | 'submitted' | 'repeated' | 'unknown' | 'failed';
  /** The result in words; empty if the title says enough. */
  outcome: string;
  /** Drawn before the result. */
  icon?: string;
  /** Title of the shared picture. */
  title: string;
  date?: ServerDate | Date;
  /** With its currency. */
  amount?: string;
  /** From, to, and the details; the reference number last. */
  lines: readonly (ReceiptLine | false | undefined)[];
  /** Colour of the edge, depending on what was paid. */
  color?: string;
  /** First lines of the shared text. Date and amount appear in it only if they are here. */
  textHead: readonly string[];
  /** Last line of the shared text. */
  textFoot?: string;
}

/** The parts of a receipt that its picture needs. */
export type DrawnReceipt = Omit<Receipt, 'textHead' | 'textFoot'>;

/** The facts to show at this place, in order. */
export const linesAt = (place: Place, {lines}: Pick<Receipt, 'lines'>): ReceiptLine[] =>
  lines.filter((line): line is ReceiptLine =>
    Boolean(line && line.value && (line.only?.includes(place) ?? true)),
  );

/** Keeps the digits of a number or an IBAN in order within a text that runs from right to left. */
const keepOrder = (value: string): string =>
  /^(?:IR)?[\d۰-۹*#+-]/.test(value) ? Constants.LTR_CHAR + value : value;

/** The receipt as a text to share. */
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
