import {clearHarluneData, getHarluneData, type EarlierOtp} from '../../../domain/otp/earlierApp';
import {createOtpGenerator} from '../../../domain/otp/generator';
import {savePasswordLenInStorage, setPassword} from '../../../domain/otp/password';
import {addNewOtp, titleOf} from '../../../domain/otp/profiles';
import {beginProof} from '../../../platform/presence';
import {askBankTime} from '../../../server/askBankTime';
import {timeOfCodes} from '../../../server/bankClock';
import {Services} from '../../../server/Services';
import {code, listOf, record, text} from '../../../util/readers';
import {requireResult} from '../../../server/errors';
import {rememberCode} from '../../../server/sentCodes';
import {type OtpPinRemovalResult} from '../../../server/services/otp';

/** The bank knows none of the earlier generators, or their codes are wrong. */
export class NothingTakenOver extends Error {}

export interface Owner {
  nationalCode: string;
  /** PIN of the earlier app. */
  pin: string;
}

const readTaken = record<OtpPinRemovalResult>(
  {
    removeResults: listOf(
      record<OtpPinRemovalResult['removeResults'][number]>({otpType: code(), removeStatus: code()}, {}),
    ),
  },
  {cif: text},
);

/**
 * Asks the bank to accept the earlier app's generators, and stores them with its PIN. Returns those that the bank
 * refused: they have to be activated again. The earlier app's data is deleted last, so that a failed attempt can be
 * repeated.
 */
export const takeOver = async ({nationalCode, pin}: Owner): Promise<EarlierOtp[]> => {
  const completeProof = beginProof('generator');
  const earlier = await getHarluneData();
  await askBankTime();
  const now = timeOfCodes();
  const generators = earlier.map(otp => ({
    type: otp.otpType,
    generator: createOtpGenerator(otp.secretKey, otp),
  }));
  const {data} = await Services.removeOtpPin({
    nationalCode,
    otpDataList: generators.map(({type, generator}) => ({type, password: generator.codeAt(now)})),
    publicKey: await Services.getPublicKey(),
    cipheredPin: await Services.encryptByECDH(pin),
  });
  const {cif, removeResults} = requireResult(readTaken(data));
  const isAccepted = ({otpType}: EarlierOtp) =>
    removeResults.some(result => result.otpType === otpType && result.removeStatus === 'SUCCESS');
  const accepted = earlier.filter(isAccepted);
  if (accepted.length === 0) throw new NothingTakenOver();
  // The bank takes each code once.
  for (const {generator} of generators) rememberCode(generator.codeAt(now), generator.timeLeft(now), 'used');

  await setPassword(pin);
  await savePasswordLenInStorage(pin.length);
  for (const otp of accepted) await addNewOtp({...otp, cif, otpTitle: titleOf(otp.otpType)});
  await clearHarluneData();
  completeProof();
  return earlier.filter(otp => !isAccepted(otp));
};
