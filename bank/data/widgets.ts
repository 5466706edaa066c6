import {words} from '../words';

/** The pages of other companies that customers may open in the app. */
export const widgets = [
  {title: words('بیمه خودرو', 'Car insurance'), clientId: 'insurance', path: 'insurance'},
  {title: words('صندوق طلا', 'Gold fund'), clientId: 'gold-fund', path: 'gold'},
];

export const WIDGET_ADDRESS = 'https://widgets.example/';
