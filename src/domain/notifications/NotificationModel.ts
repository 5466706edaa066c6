import type {PushMessage} from '../../platform/push/types';
import {isRecord} from '../../util/readers';
import {decodeJsonString, isString} from '../../util/texts';
import {RequestDigitalSignatureModel} from '../signing/pushed/RequestDigitalSignatureModel';

/** What the app does with a message, besides showing it. */
type NotificationEvent =
  | {type: 'REQUEST_DIGITAL_SIGNATURE'; content?: RequestDigitalSignatureModel}
  | {type: 'DEACTIVATE_DIGITAL_SIGNATURE'; validKey?: unknown}
  /** An event that only newer versions of the app know. */
  | {type: 'UNKNOWN'};

/** A push message as the app uses it. Don't trust its text, which anybody may have sent: only show it. */
export interface NotificationModel {
  title: string;
  body: string;
  event?: NotificationEvent;
}

const recordIn = (content: unknown): Record<string, unknown> | undefined => {
  const value = isString(content) ? decodeJsonString(content) : content;
  return isRecord(value) ? value : undefined;
};

const eventOf = ({eventType, content}: Record<string, unknown>): NotificationEvent | undefined => {
  if (!isString(eventType)) return undefined;
  const record = recordIn(content);
  switch (eventType.toUpperCase()) {
    case 'MODERN_AASERVER_REQUESTSIGN':
      return {
        type: 'REQUEST_DIGITAL_SIGNATURE',
        content: record && RequestDigitalSignatureModel.create(record),
      };
    case 'MODERN_AASERVER_DEACTIVATESIGN':
      return {type: 'DEACTIVATE_DIGITAL_SIGNATURE', validKey: record?.key};
    default:
      return {type: 'UNKNOWN'};
  }
};

const create = ({notification, data}: PushMessage): NotificationModel => {
  const {title, body} = notification ?? {};
  return {...(title && body ? {title, body} : {title: '', body: ''}), event: data && eventOf(data)};
};

export const NotificationModel = {
  create,
  /** True if the message has a title and a text. Others can't be shown. */
  hasNotification: ({title, body}: NotificationModel): boolean => title !== '' && body !== '',
};
