/** What the widgets tell the dashboard. */
export interface WidgetProps {
  /** Call with false before opening something over the dashboard: the widgets then aren't removed and loaded again. */
  changeShouldUpdateStatus: (value: boolean) => void;
}
