import configuration from 'build/configuration';

/** The colours of the bank that the build is made for. */
export const CustomerColors = {
  primary: configuration.PRIMARY_COLOR,
  loginButton: configuration.LOGIN_BUTTON_COLOR,
  modalCustomHeader: {
    background: configuration.MODAL_CUSTOM_HEADER_BACKGROUND,
    inputBackground: configuration.MODAL_CUSTOM_HEADER_INPUT_BACKGROUND,
  },
  menuIconColor: configuration.MENU_ICON_COLOR,
  switchAndRadioButtonColor: configuration.SWITCH_AND_RADIO_BUTTON_COLOR,
  depositAndCardsBackgroundColor: configuration.DEPOSIT_AND_CARD_BG_COLOR,
  loginFlatButtonTextColor: configuration.LOGIN_FLAT_BUTTON_TEXT_COLOR,
  otpAddButtonColor: configuration.OTP_ADD_BUTTON_COLOR,
} as const;
