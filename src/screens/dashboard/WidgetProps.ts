/** What the widgets tell the dashboard. */
export interface WidgetProps {
  /** With false, they stay as they are while the screen that has just been opened covers them. */
  changeShouldUpdateStatus: (value: boolean) => void;
}
