import {words, type Words} from '../words';

export interface City {
  name: Words;
  longitude: number;
  latitude: number;
  /** The large ones are named from farther away. */
  isLarge: boolean;
}

const city =
  (isLarge: boolean) =>
  (fa_ir: string, en_us: string, longitude: number, latitude: number): City => ({
    name: words(fa_ir, en_us),
    longitude,
    latitude,
    isLarge,
  });
const large = city(true);
const small = city(false);

export const cities: readonly City[] = [
  large('تهران', 'Tehran', 51.389, 35.689),
  large('مشهد', 'Mashhad', 59.607, 36.297),
  large('اصفهان', 'Isfahan', 51.668, 32.655),
  large('شیراز', 'Shiraz', 52.584, 29.591),
  large('تبریز', 'Tabriz', 46.292, 38.08),
  large('اهواز', 'Ahvaz', 48.671, 31.318),
  large('کرمان', 'Kerman', 57.083, 30.284),
  large('بندرعباس', 'Bandar Abbas', 56.267, 27.183),
  large('زاهدان', 'Zahedan', 60.863, 29.496),
  small('کرج', 'Karaj', 50.991, 35.833),
  small('قم', 'Qom', 50.876, 34.642),
  small('کرمانشاه', 'Kermanshah', 47.065, 34.314),
  small('ارومیه', 'Urmia', 45.076, 37.553),
  small('رشت', 'Rasht', 49.583, 37.281),
  small('همدان', 'Hamadan', 48.515, 34.798),
  small('یزد', 'Yazd', 54.357, 31.897),
  small('اردبیل', 'Ardabil', 48.293, 38.25),
  small('اراک', 'Arak', 49.689, 34.092),
  small('زنجان', 'Zanjan', 48.479, 36.674),
  small('سنندج', 'Sanandaj', 46.998, 35.314),
  small('قزوین', 'Qazvin', 50.004, 36.269),
  small('خرم‌آباد', 'Khorramabad', 48.356, 33.488),
  small('گرگان', 'Gorgan', 54.439, 36.846),
  small('ساری', 'Sari', 53.06, 36.563),
  small('بجنورد', 'Bojnord', 57.329, 37.475),
  small('بوشهر', 'Bushehr', 50.82, 28.923),
  small('بیرجند', 'Birjand', 59.221, 32.866),
  small('سمنان', 'Semnan', 53.392, 35.577),
];
