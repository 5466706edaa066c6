/** What a person needs to log in to the sandbox. */
export interface DemoCustomer {
  username: string;
  password: string;
  about: string;
}

/** With which the sandbox's customers pay from their deposits. */
export const DEMO_SECOND_PASSWORD = 'Second@1234';

/** What all the sandbox's cards have in common; the expiry is in the app. */
export const DEMO_CARDS = {pin: '123456', cvv2: '417'};
