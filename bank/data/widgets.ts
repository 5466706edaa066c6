import {words, type Words} from '../words';

/** A service of another company that customers may have in the app. */
export interface Widget {
  clientId: string;
  title: Words;
  about: Words;
}

export const WIDGET_STORE_CLIENT = 'widget-store';

export const widgets: readonly Widget[] = [
  {
    clientId: 'parking',
    title: words('پارکینگ', 'Parking'),
    about: words(
      'با اسکن کد پارکینگ، زمان توقف آغاز می‌شود.',
      'Scan the code of a car park to begin your stay.',
    ),
  },
  {
    clientId: 'museum',
    title: words('بلیت موزه', 'Museum tickets'),
    about: words('کد ورودی موزه را اسکن کنید.', 'Scan the code at the entrance of a museum.'),
  },
];
