// The banks' logos: the emblem in two sizes, and the emblem with the bank's name.
import {bankColors} from '../../../src/theme/bankColors.ts';
import {textWidth} from '../render.mjs';
import {emblem} from './bankEmblems.mjs';

const names = {
  melli: 'ملی',
  mellat: 'ملت',
  saderat: 'صادرات',
  tejarat: 'تجارت',
  sepah: 'سپه',
  maskan: 'مسکن',
  keshavarzi: 'کشاورزی',
  refah: 'رفاه',
  post: 'پست بانک',
  sanat: 'صنعت و معدن',
  toseesaderat: 'توسعه صادرات',
  taavon: 'توسعه تعاون',
  parsian: 'پارسیان',
  pasargad: 'پاسارگاد',
  saman: 'سامان',
  eghtesadnovin: 'اقتصاد نوین',
  karafarin: 'کارآفرین',
  sarmayeh: 'سرمایه',
  sina: 'سینا',
  shahr: 'شهر',
  day: 'دی',
  gardeshgari: 'گردشگری',
  iranzamin: 'ایران زمین',
  khavarmianeh: 'خاورمیانه',
  mehriran: 'مهر ایران',
  resalat: 'رسالت',
  melal: 'ملل',
  markazi: 'مرکزی',
  iranvenezuela: 'ایران و ونزوئلا',
  ayandeh: 'آینده',
  tosee: 'توسعه',
  narvan: 'نارون',
  sepidar: 'سپیدار',
  baran: 'باران',
};

const alone = (code, size, folder) => ({
  file: `bankLogos/withoutText/${folder}/${code}`,
  width: size,
  height: size,
  svg: `<g transform="scale(${size / 100})">${emblem(code)}</g>`,
  colours: 48,
});

const withText = code => {
  const name = names[code];
  const isWhole = name.includes('بانک');
  const size = Math.min(16, 56 / textWidth(name, 'Vazir-Bold'));
  const text = (y, fontSize, family, content) =>
    `<text x="58" y="${y}" text-anchor="end" font-family="${family}" font-size="${fontSize}"
      fill="${bankColors[code]}">${content}</text>`;
  return {
    file: `bankLogos/withText/${code}`,
    width: 100,
    height: 45,
    svg: `
      <g transform="translate(62 4) scale(.37)">${emblem(code)}</g>
      ${isWhole ? '' : text(16, 9, 'Vazir-Regular', 'بانک')}
      ${text((isWhole ? 24 : 28) + size / 4, size, 'Vazir-Bold', name)}`,
    colours: 48,
  };
};

const unknownBank = {
  file: 'bankLogos/default-bank-logo',
  width: 100,
  height: 100,
  svg: `
    <circle cx="50" cy="50" r="48" fill="#b5b5b5"/>
    <path d="M50 24 76 38V43H24V38ZM30 48H37V64H30ZM46.5 48H53.500V64H46.500ZM63 48H70V64H63ZM24
      69H76V75H24Z" fill="#fff"/>`,
  colours: 16,
};

export const bankLogos = [
  ...Object.keys(names).flatMap(code => [alone(code, 40, 'small'), alone(code, 150, 'big'), withText(code)]),
  unknownBank,
];
