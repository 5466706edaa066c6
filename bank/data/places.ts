import {words} from '../words';

/** Where identity cards are issued; the position in the list is the code. */
export const places = [
  words('تهران', 'Tehran'),
  words('مشهد', 'Mashhad'),
  words('اصفهان', 'Isfahan'),
  words('کرج', 'Karaj'),
  words('شیراز', 'Shiraz'),
  words('تبریز', 'Tabriz'),
  words('قم', 'Qom'),
  words('اهواز', 'Ahvaz'),
  words('کرمانشاه', 'Kermanshah'),
  words('ارومیه', 'Urmia'),
  words('رشت', 'Rasht'),
  words('زاهدان', 'Zahedan'),
  words('همدان', 'Hamadan'),
  words('کرمان', 'Kerman'),
  words('یزد', 'Yazd'),
  words('اردبیل', 'Ardabil'),
  words('بندرعباس', 'Bandar Abbas'),
  words('اراک', 'Arak'),
  words('زنجان', 'Zanjan'),
  words('سنندج', 'Sanandaj'),
  words('قزوین', 'Qazvin'),
  words('خرم‌آباد', 'Khorramabad'),
  words('گرگان', 'Gorgan'),
  words('ساری', 'Sari'),
  words('بجنورد', 'Bojnord'),
  words('بوشهر', 'Bushehr'),
  words('بیرجند', 'Birjand'),
  words('ایلام', 'Ilam'),
  words('شهرکرد', 'Shahrekord'),
  words('سمنان', 'Semnan'),
  words('یاسوج', 'Yasuj'),
];

export const religions = [
  words('اسلام', 'Islam'),
  words('مسیحی', 'Christianity'),
  words('زرتشتی', 'Zoroastrianism'),
  words('کلیمی', 'Judaism'),
];
