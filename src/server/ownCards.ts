let source: () => string | undefined = () => undefined;

/** Whoever keeps the customer's cards says here how to get the number of the first one, if there is any. */
export const setFirstOwnCardSource = (getNumber: () => string | undefined): void => {
  source = getNumber;
};

export const getFirstOwnCardNumber = (): string | undefined => source();
