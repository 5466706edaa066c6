let source: () => string | undefined = () => undefined;

/** The cache of the customer's cards calls this, because code in this folder can't import it. */
export const setFirstOwnCardSource = (getNumber: () => string | undefined): void => {
  source = getNumber;
};

export const getFirstOwnCardNumber = (): string | undefined => source();
