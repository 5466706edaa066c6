import type {NoticeOptions} from '../../store/CurrentScreen';

export const IN_APP_NOTIFICATION_TYPES = {
  ERROR: 'error',
  INFO: 'info',
  WARNING: 'warning',
  SUCCESS: 'success',
} as const;

export type NoticeType = (typeof IN_APP_NOTIFICATION_TYPES)[keyof typeof IN_APP_NOTIFICATION_TYPES];

export const InAppNotificationDefaultConfigs: NoticeOptions = {
  timeout: 5000,
  autoHide: true,
  position: 'top',
};

/** What the notice overlay is shown with. */
export interface NoticeProps extends NoticeOptions {
  title: string;
  message: string;
  type: NoticeType;
}
