/** What a person needs to log in to the sandbox. */
export interface DemoCustomer {
  username: string;
  password: string;
  about: string;
}

/** What all the sandbox's cards have in common; the expiry is in the app. */
export const DEMO_CARDS = {pin: '123456', cvv2: '417'};
