/*
 * Shows the fields for one-time codes in two pages, one for codes from an SMS and one for codes
 * made on the device. Both first fill the global store through `allowAll`. The second also writes
 * to storage, which takes time, so it draws nothing until that is done.
 */
import {useEffect, useState} from 'react';
import {CardInfo} from '../../src/components/inputs/CardInfo';
import {CustomText} from '../../src/components/basics/CustomText';
import {ModernFirstPasswordInput} from '../../src/components/inputs/ModernFirstPasswordInput';
import {OtpItem} from '../../src/components/otp/OtpItem';
import {useForm} from '../../src/core/Form';
import {NO_PROOF} from '../../src/domain/accounts/cardProof';
import {Permissions} from '../../src/domain/permissions/Permissions';
import {i18n} from '../../src/i18n/i18n';
import {secureStore} from '../../src/platform/secureStore';
import {storage} from '../../src/store/storage';
import {GLOBAL_STORE_KEYS as KEYS} from '../../src/store/constants/globalStoreKeys';
import {type OTP} from '../../src/store/constants/login';
import {GlobalStore} from '../../src/store/GlobalStore';
import {KeyStoreUtils} from '../../src/store/KeyStoreUtils';

/**
 * Shows beside the field the code as its handler got it, which may differ from what the field
 * displays.
 */
const Ticket = ({type}: {type: 'ticket' | 'otpCounter'}) => {
  const [code, setCode] = useState('');
  return (
    <>
      <ModernFirstPasswordInput type={type} value={code} onChangeText={setCode} />
      <CustomText role="status">{code}</CustomText>
    </>
  );
};

const Card = ({pan}: {pan: string}) => {
  const form = useForm({first: NO_PROOF});
  return <CardInfo form={form} pan={pan} />;
};

/**
 * Gives nothing back, so it can serve as the first value of a state that nobody reads.
 */
const allowAll = () => {
  GlobalStore.multiSet([
    {key: KEYS.TICKET_LENGTH, value: 8},
    {key: KEYS.OTP_SMS_PATTERNS_LIST, value: ['Code:']},
    {key: KEYS.PERMISSIONS, value: [Permissions.REQUEST_OTP]},
    {key: KEYS.CARD_PAYMENT_CONFIGS, value: {cvv2AndExp: {public: {show: true}}}},
  ]);
};

/** Codes that come by SMS. */
export const SmsCodes = () => {
  // Runs in the first render, so the settings are asked for before the fields below are drawn.
  useState(allowAll);
  return (
    <>
      <Ticket type="ticket" />
      <Card pan="6037990000000000" />
    </>
  );
};

/**
 * Goes into storage and also to the cards as props, so both sides agree on the period and on six
 * digits.
 */
const PROFILE = {otpGenerationPeriod: 30_000, otpLength: 6};
const SECRET = '3132333435363738393031323334353637383930';

/** The generator is locked with "1234" and by fingerprint. Its profile for cards has lost its secret. */
const setUpGenerator = async () => {
  allowAll();
  GlobalStore.multiSet([
    {key: KEYS.INTERNAL_OTP_ENABLED, value: true},
    {key: KEYS.TICKET_GENERATED_METHOD, value: 'OTP'},
  ]);
  const profiles = {MODERN_FIRST_PASSWORD: PROFILE, CARD_SECOND_PASSWORD: PROFILE};
  // Values are stored as strings here, hence the JSON and the 'true' below.
  await storage.setItem('activeItems', JSON.stringify(profiles));
  await storage.setItem('biometricLoginEnable', 'true');
  await secureStore.set('ownerOfOtp', 'true');
  // The name of the key ends with the profile's type. Both types are among the profiles above, but
  // only this one gets a secret.
  await KeyStoreUtils.set('otpSecretKey_MODERN_FIRST_PASSWORD', SECRET);
  await KeyStoreUtils.set('otpLoginPassword', '1234');
};

/**
 * The type chooses both the generator and its title, so each type needs a text under otp.types.
 */
const OtpCard = ({otpType}: {otpType: keyof typeof OTP.TYPES}) => (
  <OtpItem {...PROFILE} otpType={otpType} otpTitle={i18n(`otp.types.${otpType}`)} />
);

/** Codes that the device makes. */
export const GeneratedCodes = () => {
  const [isReady, setIsReady] = useState(false);
  // `void` keeps the promise from React, which takes what an effect returns for its cleanup. If a
  // write fails, the page stays empty.
  useEffect(() => void setUpGenerator().then(() => setIsReady(true)), []);
  // The fields may read the storage as soon as they are mounted, so they have to wait for the last
  // write.
  if (!isReady) return null;
  return (
    <>
      <Ticket type="otpCounter" />
      <Card pan="9097010000000000" />
      <OtpCard otpType="MODERN_FIRST_PASSWORD" />
      <OtpCard otpType="CARD_SECOND_PASSWORD" />
    </>
  );
};
