import {textsOf} from '../../i18n/i18n';
import type {SectionKey} from '../../i18n/keys';

/** The bank's codes of one kind, with their texts, for a field that offers them. */
export const optionsOf = (section: SectionKey): {name: string; value: string}[] =>
  Object.entries(textsOf(section)).map(([name, value]) => ({name, value}));
