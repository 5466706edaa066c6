export default {
  autoUpdateHint: 'The {0} field will be updated automatically',
  modernFirstOtpIsNotActive:
    'To get the {0} automatically, the OTP generator must be active in this app. Please activate “{1}” in the OTP menu.',
  getFromOtpGenerator: 'Get {0} via OTP generator',
  getTicketBySms: 'Receive security code via SMS',
  enterTicket: 'Enter the security code',
  codeNotReceived: 'If you do not receive the security ticket, {0}',
  pressSendAgain: 'press "Send again"',
  sendAgain: 'Send again',
  ticketSent: 'The security code has been sent to your phone number',
};
