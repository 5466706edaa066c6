type LoginConstraint = 'ticket' | 'digitalSignature';

/** Who is logged in: the answer to a login, kept for as long as it lasts. */
export interface LoginParams {
  username?: string;
  fullName?: string;
  gender?: 'MALE' | 'FEMALE' | 'LEGAL' | 'PUBLIC';
  /** The customer number. */
  cif?: string;
  nationalCode?: string;
  /** With the country code, for example "989121234567". */
  mobileNumber?: string;
  /** Missing at the first login. */
  lastLoginTime?: string | number;
  /** The second steps that the login still needs. */
  constraints?: LoginConstraint[];
  loginType?: string;
  /** The other channel that the customer logged in to; the app adds it. */
  channelKey?: 'mobile' | 'internetBank';
}

declare module '../store/GlobalStore' {
  interface GlobalState {
    loginParams: LoginParams;
  }
}
