import {readByGet, readByPost} from '../operation';

export interface Widget {
  title: string;
  startUrl: string;
  icon: string;
  clientId: string;
}

export const getWidgetList = readByGet<void, {widgets: Widget[]}>('widget/widgetList');

/** A token by which the page of a widget knows the customer. */
export const getJwtTokenClientId = readByPost<{clientId: string}, {jwt: string}>('widget/jwtTokenClientId', [
  'clientId',
]);
