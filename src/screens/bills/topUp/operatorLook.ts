import type {TopUpPreview} from '../../../server/services/topUp';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';

type Code = TopUpPreview['operator']['id'] | '';

const COLORS: Partial<Record<string, string>> = {
  irancell: Colors.irancell,
  MTN: Colors.irancell,
  mci: Colors.mci,
  MCI: Colors.mci,
  rightel: Colors.rightel,
  RIGHTEL: Colors.rightel,
};

const pictures: Partial<Record<string, number>> = Images.thirdParty;

/** The colour and pictures of an operator. One that the bank has added since has none. */
export const lookOf = (code: Code = '') => ({
  color: COLORS[code],
  logo: pictures[code],
  smallLogo: pictures[`${code}Operator`],
});
