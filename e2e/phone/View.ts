/** A view of the phone, as React Native has asked for it. */
export interface View {
  tag: number;
  kind: string;
  props: Record<string, unknown>;
  children: View[];
  /** React's handle of the view, to which its events are sent. */
  instance: unknown;
}
