/** From ISO 4217, including codes that are out of use. Only rial and toman differ: here they have no fractions. */
const CODES_BY_FRACTION_DIGITS: readonly [fractionDigits: number, codes: string][] = [
  [0, 'IRR IRT BIF CLP DJF GNF ISK JPY KMF KRW PYG RWF UGX UYI VND VUV XAF XOF XPF BYR'],
  [
    2,
    `AED AFN ALL AMD ANG AOA ARS AUD AWG AZN BAM BBD BDT BGN BMD BND BOB BRL BSD BTN BWP BYN BZD CAD CDF CHF CNY COP
    CRC CUP CVE CZK DKK DOP DZD EGP ERN ETB EUR FJD FKP GBP GEL GHS GIP GMD GTQ GYD HKD HNL HTG HUF IDR ILS INR JMD
    KES KGS KHR KPW KYD KZT LAK LBP LKR LRD LSL MAD MDL MGA MKD MMK MNT MOP MRU MUR MVR MWK MXN MYR MZN NAD NGN NIO
    NOK NPR NZD PAB PEN PGK PHP PKR PLN QAR RON RSD RUB SAR SBD SCR SDG SEK SGD SHP SLE SOS SRD SSP STN SVC SYP SZL
    THB TJS TMT TOP TRY TTD TWD TZS UAH USD UYU UZS VES WST XCD XCG YER ZAR ZMW ZWG
    BOV EEK GWP HRK LTL LVL MRO SLL STD VEF ZMK ZWL`,
  ],
  [3, 'BHD IQD JOD KWD LYD OMR TND'],
  [4, 'CLF UYW'],
];

/** The number of fraction digits of a currency's amounts, by its code; undefined for an unknown code. */
export const Currencies: Readonly<Record<string, number | undefined>> = Object.fromEntries(
  CODES_BY_FRACTION_DIGITS.flatMap(([fractionDigits, codes]) =>
    codes.split(/\s+/).map(code => [code, fractionDigits]),
  ),
);
