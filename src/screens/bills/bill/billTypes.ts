import type {ImageSourcePropType} from 'react-native';
import {textOfCode} from '../../../i18n/i18n';
import type {BillType} from '../../../server/services/bills';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';

interface Look {
  color: string;
  picture?: ImageSourcePropType;
}

const {thirdParty} = Images;

/** For kinds that have neither a colour nor a picture of their own. */
const PLAIN: Look = {color: Colors.lightDivider};

const LOOKS: Record<BillType, Look> = {
  UNKNOWN: {color: Colors.darkGray, picture: thirdParty.UNKNOWN},
  WATER: {color: Colors.WATER, picture: thirdParty.WATER},
  ELECTRICITY: {color: Colors.ELECTRICITY, picture: thirdParty.ELECTRICITY},
  GAS: {color: Colors.GAS, picture: thirdParty.GAS},
  IMMOBILE_PHONE: {color: Colors.IMMOBILE_PHONE, picture: thirdParty.IMMOBILE_PHONE},
  MOBILE_PHONE: {color: Colors.MOBILE_PHONE, picture: thirdParty.MOBILE_PHONE},
  MUNICIPALITY_DUE: {color: Colors.MUNICIPALITY_DUE, picture: thirdParty.MUNICIPALITY_DUE},
  MUNICIPALITY_7: PLAIN,
  TAX: {color: Colors.TAX, picture: thirdParty.TAX},
  POLICE: {color: Colors.POLICE, picture: thirdParty.POLICE},
  CUSTOM: PLAIN,
};

/** The bank may send kinds that the app doesn't know. */
export const lookOfBill = (type: BillType | undefined): Look =>
  type && Object.hasOwn(LOOKS, type) ? LOOKS[type] : PLAIN;

/** What is seen behind a bill that is pushed aside. */
export const backdropOf = (type: BillType | undefined): string =>
  type && ['GAS', 'ELECTRICITY', 'WATER', 'IMMOBILE_PHONE', 'MUNICIPALITY_DUE'].includes(type)
    ? lookOfBill(type).color
    : Colors.darkGray;

export const nameOfBill = (type: BillType | undefined): string =>
  textOfCode('bill.types', type, textOfCode('bill.types', 'CUSTOM'));
