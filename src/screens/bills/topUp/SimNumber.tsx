/*
 * Draws the field for the number to be charged, with the operator's logo and a button to the
 * contacts. It holds no state: typed text goes up through setSimNumber, and the number and its
 * recognition come back as props. Pasted text is checked first and brought to its SIM form.
 */
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {showError} from '../../../core/overlays/show';
import {
  digitsToDial,
  isMobileNumber,
  toNationalNumber,
  toSimNumber,
} from '../../../domain/contacts/phoneNumbers';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {withoutMarks} from '../../../util/texts';
import {lookOf} from './operatorLook';
import type {Recognised} from './recognise';

interface SimNumberProps {
  /**
   * May be incomplete, as it follows the typing.
   */
  simNumber: string;
  /** Whose it is, when it comes from the phone's contacts. */
  owner: string;
  recognised: Recognised;
  setSimNumber: (typed: string) => void;
  getContactList: () => void;
}

/** A copied number may have a plus, dots, brackets or any kind of dashes, which the field itself refuses. */
const isWrittenNumber = (typed: string): boolean =>
  /^(?=.*[^\p{Nd}\s])[\p{Nd}\s\p{P}+]+$/u.test(withoutMarks(typed)) || isMobileNumber(digitsToDial(typed));

/**
 * Also used by the page when a number becomes unsupported; here a touch on the error picture
 * repeats it.
 */
export const refuseNumber = (): void => showError('', i18n('exceptions.phoneNumberError'));

/** The number to be charged, beside the mark of its operator. */
export const SimNumber = ({
  simNumber,
  owner,
  recognised: {operator, isUnsupported},
  setSimNumber,
  getContactList,
}: SimNumberProps) => {
  // The error picture goes before any logo. With no operator yet this is undefined, and the field
  // is told it has no picture.
  const picture = isUnsupported ? Images.errorImages.error : operator && lookOf(operator.operator).smallLogo;
  const label = i18n('topUp.simNumber');
  return (
    <CustomTextInput
      placeholder={label}
      customLabel={owner && `${label} ${owner}`}
      value={simNumber}
      isComplete={isMobileNumber(toNationalNumber(simNumber))}
      displayError
      error={isUnsupported ? i18n('exceptions.operatorError') : undefined}
      onChangeText={setSimNumber}
      takePasted={typed => {
        // '(12) 34-56' passes by its signs; '12 34' has none, so it passes only if its digits make
        // a mobile number. Text with letters fails the first test.
        if (isWrittenNumber(typed)) setSimNumber(toSimNumber(typed));
        return isWrittenNumber(typed);
      }}
      tidy={toSimNumber}
      keyboardType="number-pad"
      number
      hasImageSource={picture !== undefined}
      imageSource={picture}
      imageClickAction={isUnsupported ? refuseNumber : undefined}
      buttons={[
        {
          icon: Icons.addContacts,
          iconSize: 25,
          accessibilityLabel: i18n('topUp.getSimFromContact'),
          onPress: getContactList,
        },
      ]}
    />
  );
};
