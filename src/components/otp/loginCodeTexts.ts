import {i18n} from '../../i18n/i18n';
import {replacePlaceholders} from '../../util/placeholders';
import type {InAppCodeProps} from './InAppCode';

/** Texts for a field that takes codes of the type "MODERN_FIRST_PASSWORD". `label` is the label of the field. */
export const loginCodeTexts = (label: string): InAppCodeProps['texts'] => ({
  getCode: replacePlaceholders(i18n('modernFirstOtp.getFromOtpGenerator'), label),
  autoUpdate: replacePlaceholders(i18n('modernFirstOtp.autoUpdateHint'), label),
  notActive: replacePlaceholders(
    i18n('modernFirstOtp.modernFirstOtpIsNotActive'),
    label,
    i18n('otp.types.MODERN_FIRST_PASSWORD'),
  ),
});
