import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FormScreen} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {SinglePicker} from '../../components/pickers/SinglePicker';
import {carryOut} from '../../core/carryOut';
import type {ActionPlace, FailedOutcome} from '../../core/tellOutcome';
import {useForm} from '../../core/Form';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {DefinedCustomer} from '../../server/services/customer';
import {Icons} from '../../theme/Icons';
import {cleanUsername} from '../../util/texts';
import {textWithBank} from '../../util/textWithBank';
import {
  defineCustomer,
  findAccountFaults,
  findMissing,
  NO_ACCOUNT,
  NO_ORIGIN,
  signPhoneNumber,
} from './newCustomer';
import {PasswordStrength} from './PasswordStrength';

const PLACES = {
  buttonIcon: Icons.down,
  getSinglePickerItems: Services.getIssueLocations,
  singlePickerListName: 'locations',
  singlePickerNameField: 'name',
  singlePickerValueField: 'code',
} as const;

interface SignUpFormProps {
  /** Shows the loader and the errors of the form. */
  place: ActionPlace;
  /** The returned promise must end when the next screen shows: until then the form waits. */
  onSignedUp: (customer: DefinedCustomer) => Promise<void>;
  onRefused: (outcome: FailedOutcome) => void;
}

/** A sign-up to the bank: what it asks of everybody, then the name and password for the login. */
export const SignUpForm = ({place, onSignedUp, onRefused}: SignUpFormProps) => {
  const [step, setStep] = useState<'origin' | 'account'>('origin');
  const origin = useForm({
    first: NO_ORIGIN,
    check: findMissing,
    done: () => setStep('account'),
    sheet: place,
  });
  const account = useForm({
    first: NO_ACCOUNT,
    newPassword: ['password', 'repeatPassword'],
    check: findAccountFaults,
    submit: async ({username, password}) => ({
      ...origin.state.values,
      ...(await signPhoneNumber()),
      username: cleanUsername(username),
      password,
    }),
    done: (newCustomer): Promise<void> =>
      carryOut(async () => onSignedUp(await defineCustomer(newCustomer)), {
        place: account.place,
        texts: 'digitalSigning.exceptions',
        failed: outcome => {
          account.reset();
          setStep('origin');
          onRefused(outcome);
        },
      }),
    sheet: place,
  });

  const choice = (name: keyof typeof NO_ORIGIN) => ({
    ...origin.marks(name),
    onSinglePickerItemSelected: (item: {code: string} | {id: string}) =>
      origin.set(name, 'code' in item ? item.code : item.id),
  });
  const text = (name: keyof typeof NO_ACCOUNT) => ({
    ...account.field(name),
    placeholder: i18n(`digitalSigning.formPlaceholders.${name}`),
  });
  const isFirst = step === 'origin';
  return (
    <FormScreen
      leadsOn={isFirst}
      form={isFirst ? origin : account}
      help={textWithBank(isFirst ? 'digitalSigning.formHelp1' : 'digitalSigning.formHelp2')}
      button={i18n(isFirst ? 'digitalSigning.buttons.nextStep' : 'digitalSigning.buttons.doEnroll')}
      other={
        isFirst
          ? undefined
          : {title: i18n('digitalSigning.buttons.prevStep'), onPress: () => setStep('origin')}
      }
    >
      {/* Out of sight, the pickers keep what was chosen. */}
      <View style={!isFirst && styles.hidden}>
        <SinglePicker
          {...choice('birthLocationCode')}
          title={i18n('digitalSigning.formPlaceholders.birthLocation')}
          {...PLACES}
        />
        <SinglePicker
          {...choice('issueLocationCode')}
          title={i18n('digitalSigning.formPlaceholders.issueLocation')}
          {...PLACES}
        />
        <SinglePicker
          {...choice('religionId')}
          title={i18n('digitalSigning.formPlaceholders.religion')}
          buttonIcon={Icons.down}
          withSearch={false}
          getSinglePickerItems={Services.getReligions}
          singlePickerListName="religions"
          singlePickerNameField="name"
          singlePickerValueField="id"
        />
      </View>
      {!isFirst && (
        <>
          <CustomTextInput {...text('username')} />
          <CustomTextInput {...text('password')} secureTextEntry allowSecureCharacters />
          <PasswordStrength password={account.state.values.password} />
          <CustomTextInput {...text('repeatPassword')} secureTextEntry allowSecureCharacters />
        </>
      )}
    </FormScreen>
  );
};

const styles = StyleSheet.create({hidden: {display: 'none'}});
