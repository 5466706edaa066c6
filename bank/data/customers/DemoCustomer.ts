/** What a person needs to log in to the sandbox. */
export interface DemoCustomer {
  username: string;
  password: string;
  about: string;
}

/** The second password of all demo customers, for payments from a deposit. */
export const DEMO_SECOND_PASSWORD = 'Second@1234';

/** The second password and CVV2 of every card in the sandbox. The app fills in when the customer's own cards expire. */
export const DEMO_CARDS = {pin: '123456', cvv2: '417'};
