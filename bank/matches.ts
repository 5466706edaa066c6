/** Whether the value is the one that a filter asks for. A filter that doesn't ask takes any. */
export const matches = (value: string | undefined, asked: string | undefined): boolean =>
  asked === undefined || asked === value;
