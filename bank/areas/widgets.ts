import type {Widget} from '../../src/server/services/widgets';
import {WIDGET_ADDRESS, widgets} from '../data/widgets';
import {nothing, route} from '../route';
import {spoken} from '../words';

export const widgetRoutes = [
  route('customer', 'get', 'widget/widgetList', nothing, ({request}): {widgets: Widget[]} => ({
    widgets: widgets.map(({title, clientId, path}) => ({
      title: spoken(title, request),
      startUrl: WIDGET_ADDRESS + path,
      icon: 'widget',
      clientId,
    })),
  })),
];
