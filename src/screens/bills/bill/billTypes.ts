import type {ImageSourcePropType} from 'react-native';
import {textOfCode} from '../../../i18n/i18n';
import type {BillType} from '../../../server/services/bills';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';

interface Look {
  color: string;
  picture?: ImageSourcePropType;
}

const {types} = Colors;
const {thirdParty} = Images;

const LOOKS: Partial<Record<BillType, Look>> = {
  UNKNOWN: {color: Colors.darkGray, picture: thirdParty.UNKNOWN},
  WATER: {color: types.WATER_BILL, picture: thirdParty.WATER},
  ELECTRICITY: {color: types.ELECTRICITY, picture: thirdParty.ELECTRICITY},
  GAS: {color: types.GAS_BILL, picture: thirdParty.GAS},
  IMMOBILE_PHONE: {color: types.PHONE_BILL, picture: thirdParty.IMMOBILE_PHONE},
  MOBILE_PHONE: {color: types.MOBILE_PHONE_BILL, picture: thirdParty.MOBILE_PHONE},
  MUNICIPALITY_DUE: {color: types.MUNICIPALITY_BILL, picture: thirdParty.MUNICIPALITY_DUE},
  TAX: {color: types.TAX_BILL, picture: thirdParty.TAX},
  POLICE: {color: types.POLICE_BILL, picture: thirdParty.POLICE},
};

/** Some kinds have neither a colour nor a picture of their own. */
const PLAIN: Look = {color: Colors.lightDivider};

export const lookOfBill = (type: BillType | undefined): Look => (type && LOOKS[type]) ?? PLAIN;

/** What is seen behind a bill that is pushed aside. */
export const backdropOf = (type: BillType | undefined): string =>
  type && ['GAS', 'ELECTRICITY', 'WATER', 'IMMOBILE_PHONE', 'MUNICIPALITY_DUE'].includes(type)
    ? lookOfBill(type).color
    : Colors.darkGray;

export const nameOfBill = (type: BillType | undefined): string =>
  textOfCode('bill.types', type, textOfCode('bill.types', 'CUSTOM'));
