/** What a person needs to log in to the sandbox. */
export interface DemoCustomer {
  username: string;
  password: string;
  about: string;
}

/** The second password of all demo customers, for payments from a deposit. */
export const DEMO_SECOND_PASSWORD = 'Second@1234';

/** What all the sandbox's cards have in common; the expiry is in the app. */
export const DEMO_CARDS = {pin: '123456', cvv2: '417'};
