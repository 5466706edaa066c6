interface SystemAlert {
  title: string;
  message: string;
  buttonLabel: string;
  onPress: () => void;
}

/** Tells the customer something when the app itself can't draw any more. Only the button closes it. */
export type ShowSystemAlert = (alert: SystemAlert) => void;
