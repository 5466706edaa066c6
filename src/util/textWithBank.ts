import {bankName} from '../i18n/bankName';
import {i18n} from '../i18n/i18n';
import type {TextKey} from '../i18n/keys';
import {replacePlaceholders} from './placeholders';

/** A text that names the bank. */
export const textWithBank = (key: TextKey): string => replacePlaceholders(i18n(key), bankName());
