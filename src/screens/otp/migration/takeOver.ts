import {clearHarluneData, getHarluneData, type EarlierOtp} from '../../../domain/otp/earlierApp';
import {createOtpGenerator} from '../../../domain/otp/generator';
import {savePasswordLenInStorage, setPassword} from '../../../domain/otp/password';
import {addNewOtp, titleOf} from '../../../domain/otp/profiles';
import {Services} from '../../../server/Services';
import {code, listOf, record, text} from '../../../util/readers';
import {requireResult} from '../../../server/errors';
import {type OtpPinRemovalResult} from '../../../server/services/otp';

/** The bank knows none of the earlier generators, or their codes are wrong. */
export class NothingTakenOver extends Error {}

export interface Owner {
  nationalCode: string;
  /** Of the earlier app. */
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
 * Has the bank accept the generators of the earlier app, and keeps them with its PIN. Those that the bank refuses are
 * given back: they have to be activated again. Until all is kept, the earlier app's data stays for another try.
 */
export const takeOver = async ({nationalCode, pin}: Owner): Promise<EarlierOtp[]> => {
  const earlier = await getHarluneData();
  const now = Date.now();
  const {data} = await Services.removeOtpPin({
    nationalCode,
    otpDataList: earlier.map(otp => ({
      type: otp.otpType,
      password: createOtpGenerator(otp.secretKey, otp).codeAt(now),
    })),
    publicKey: await Services.getPublicKey(),
    cipheredPin: await Services.encryptByECDH(pin),
  });
  const {cif, removeResults} = await requireResult(readTaken(data));
  const isAccepted = ({otpType}: EarlierOtp) =>
    removeResults.some(result => result.otpType === otpType && result.removeStatus === 'SUCCESS');
  const accepted = earlier.filter(isAccepted);
  if (accepted.length === 0) throw new NothingTakenOver();

  await setPassword(pin);
  await savePasswordLenInStorage(pin.length);
  for (const otp of accepted) await addNewOtp({...otp, cif, otpTitle: titleOf(otp.otpType)});
  await clearHarluneData();
  return earlier.filter(otp => !isAccepted(otp));
};
