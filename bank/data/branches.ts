import {words, type Words} from '../words';

export interface Branch {
  code: string;
  name: Words;
  city: Words;
  address: Words;
  phone: string;
  fax?: string;
  /** In degrees. */
  latitude: number;
  longitude: number;
}

const inCity =
  (city: Words, dial: string) =>
  (
    code: string,
    [latitude, longitude]: [number, number],
    phone: string,
    name: Words,
    address: Words,
    fax?: string,
  ): Branch => ({
    code,
    name,
    city,
    address,
    phone: dial + phone,
    fax: fax && dial + fax,
    latitude,
    longitude,
  });

const tehran = inCity(words('تهران', 'Tehran'), '021');
const isfahan = inCity(words('اصفهان', 'Isfahan'), '031');
const shiraz = inCity(words('شیراز', 'Shiraz'), '071');
const mashhad = inCity(words('مشهد', 'Mashhad'), '051');

export const branches: readonly Branch[] = [
  tehran(
    '104',
    [35.7577, 51.4098],
    '88784412',
    words('میدان ونک', 'Vanak Square'),
    words('میدان ونک، خیابان ملاصدرا، شماره ۱۲', '12 Mollasadra Street, Vanak Square'),
    '88784413',
  ),
  tehran(
    '87',
    [35.701, 51.3912],
    '66410923',
    words('میدان انقلاب', 'Enghelab Square'),
    words('خیابان کارگر شمالی، شماره ۱۴۰۲', '1402 North Kargar Street'),
  ),
  tehran(
    '12',
    [35.8046, 51.4337],
    '22717640',
    words('میدان تجریش', 'Tajrish Square'),
    words('میدان تجریش، ابتدای خیابان شهرداری', 'Shahrdari Street, Tajrish Square'),
    '22717641',
  ),
  tehran(
    '31',
    [35.7014, 51.4194],
    '66729015',
    words('میدان فردوسی', 'Ferdowsi Square'),
    words('خیابان فردوسی، شماره ۲۱۸', '218 Ferdowsi Street'),
  ),
  tehran(
    '45',
    [35.7155, 51.4263],
    '88302276',
    words('میدان هفت تیر', 'Haft-e Tir Square'),
    words('خیابان کریم‌خان زند، شماره ۹', '9 Karim Khan Street'),
  ),
  tehran(
    '58',
    [35.729, 51.533],
    '77881350',
    words('تهرانپارس', 'Tehranpars'),
    words('فلکه اول تهرانپارس، شماره ۳۰', '30 Tehranpars First Square'),
  ),
  tehran(
    '63',
    [35.6745, 51.4208],
    '55620487',
    words('بازار بزرگ', 'Grand Bazaar'),
    words('خیابان پانزده خرداد، روبه‌روی سبزه‌میدان', '15 Khordad Street, opposite Sabzeh Meydan'),
  ),
  inCity(words('کرج', 'Karaj'), '026')(
    '140',
    [35.8327, 50.9915],
    '32239014',
    words('کرج', 'Karaj'),
    words('میدان شهدا، ابتدای خیابان بهشتی', 'Beheshti Street, Shohada Square'),
  ),
  isfahan(
    '215',
    [32.6525, 51.669],
    '36240518',
    words('چهارباغ', 'Chahar Bagh'),
    words('خیابان چهارباغ عباسی، روبه‌روی هشت‌بهشت', 'Chahar Bagh Abbasi Street, opposite Hasht Behesht'),
    '36240519',
  ),
  isfahan(
    '216',
    [32.6368, 51.6505],
    '36611730',
    words('میدان آزادی', 'Azadi Square'),
    words('خیابان هزار جریب، شماره ۴۰', '40 Hezar Jarib Street'),
  ),
  shiraz(
    '318',
    [29.6219, 52.53],
    '32338061',
    words('خیابان زند', 'Zand Street'),
    words('خیابان زند، نبش خیابان خیام', 'Zand Street, at Khayyam Street'),
  ),
  shiraz(
    '319',
    [29.6395, 52.5207],
    '32284409',
    words('خیابان ارم', 'Eram Street'),
    words('خیابان ارم، شماره ۷۷', '77 Eram Street'),
  ),
  mashhad(
    '402',
    [36.2961, 59.5799],
    '38411925',
    words('خیابان احمدآباد', 'Ahmadabad Street'),
    words('خیابان احمدآباد، شماره ۱۱۰', '110 Ahmadabad Street'),
  ),
  mashhad(
    '403',
    [36.2911, 59.606],
    '32221873',
    words('خیابان امام رضا', 'Imam Reza Street'),
    words('خیابان امام رضا، شماره ۲۵', '25 Imam Reza Street'),
  ),
  inCity(words('تبریز', 'Tabriz'), '041')(
    '501',
    [38.0739, 46.2961],
    '35561208',
    words('میدان ساعت', 'Saat Square'),
    words('میدان ساعت، شماره ۳', '3 Saat Square'),
  ),
  inCity(words('رشت', 'Rasht'), '013')(
    '530',
    [37.2797, 49.5846],
    '33224571',
    words('رشت', 'Rasht'),
    words('میدان شهرداری، خیابان علم‌الهدی', 'Alamolhoda Street, Shahrdari Square'),
  ),
  inCity(words('قم', 'Qom'), '025')(
    '548',
    [34.6405, 50.8764],
    '37742016',
    words('قم', 'Qom'),
    words('خیابان صفائیه، شماره ۶۲', '62 Safaeieh Street'),
  ),
  inCity(words('کرمانشاه', 'Kermanshah'), '083')(
    '560',
    [34.3277, 47.0778],
    '37230944',
    words('کرمانشاه', 'Kermanshah'),
    words('میدان آزادی، شماره ۱۵', '15 Azadi Square'),
  ),
  inCity(words('اهواز', 'Ahvaz'), '061')(
    '602',
    [31.3203, 48.6692],
    '32216350',
    words('اهواز', 'Ahvaz'),
    words('خیابان نادری، شماره ۸۸', '88 Naderi Street'),
  ),
  inCity(words('یزد', 'Yazd'), '035')(
    '640',
    [31.8974, 54.3675],
    '36225107',
    words('یزد', 'Yazd'),
    words('میدان امیرچخماق، شماره ۱', '1 Amir Chakhmaq Square'),
  ),
  inCity(words('کرمان', 'Kerman'), '034')(
    '655',
    [30.2907, 57.0679],
    '32225783',
    words('کرمان', 'Kerman'),
    words('میدان آزادی، ابتدای بلوار جمهوری', 'Jomhuri Boulevard, Azadi Square'),
  ),
  inCity(words('بندرعباس', 'Bandar Abbas'), '076')(
    '671',
    [27.1832, 56.2764],
    '32241690',
    words('بندرعباس', 'Bandar Abbas'),
    words('خیابان امام خمینی، شماره ۱۲۰', '120 Imam Khomeini Street'),
  ),
  inCity(words('زاهدان', 'Zahedan'), '054')(
    '690',
    [29.4963, 60.8629],
    '33224018',
    words('زاهدان', 'Zahedan'),
    words('خیابان آزادی، شماره ۵۴', '54 Azadi Street'),
  ),
];

/** Each branch has a cash machine at its door, and there are some more in the cities. */
export const cashMachines: readonly Pick<Branch, 'latitude' | 'longitude'>[] = [
  ...branches.map(({latitude, longitude}) => ({latitude, longitude})),
  ...(
    [
      [35.7219, 51.3347],
      [35.6892, 51.389],
      [35.7437, 51.375],
      [35.7802, 51.4432],
      [35.7006, 51.3381],
      [35.6439, 51.4099],
      [35.7596, 51.4718],
      [32.6573, 51.6776],
      [32.6447, 51.667],
      [29.6102, 52.5425],
      [36.3145, 59.5353],
      [36.2878, 59.6157],
      [38.0659, 46.3284],
      [31.3056, 48.682],
    ] as const
  ).map(([latitude, longitude]) => ({latitude, longitude})),
];
