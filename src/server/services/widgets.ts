import {ask, get} from '../operation';

export interface Widget {
  title: string;
  startUrl: string;
  icon: string;
  clientId: string;
}

export const getWidgetList = get<void, {widgets: Widget[]}>('widget/widgetList');

/** A token by which the page of a widget knows the customer. */
export const getJwtTokenClientId = ask<{clientId: string}, {jwt: string}>('widget/jwtTokenClientId', [
  'clientId',
]);
