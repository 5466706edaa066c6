import {createContext} from 'react';

/** Knows what was typed in the form of a sheet, except its secrets, after the sheet had to close. */
export class FormDraft {
  typed?: () => object;

  readonly keep = (typed: () => object): void => void (this.typed = typed);
}

/** The draft of the sheet around a form; absent on a screen. */
export const DraftContext = createContext<FormDraft | undefined>(undefined);
