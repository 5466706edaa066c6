export default {
  autoUpdateHint: 'کادر {0} خودکار به‌روز می‌شود',
  modernFirstOtpIsNotActive:
    'برای دریافت خودکار {0}، رمزساز باید در همین برنامه فعال باشد. لطفاً در منوی رمزساز، «{1}» را فعال کنید.',
  getFromOtpGenerator: 'دریافت {0} از رمزساز',
  getTicketBySms: 'دریافت کد امنیتی با پیامک',
  enterTicket: 'لطفاً کد امنیتی را وارد کنید',
  codeNotReceived: 'اگر کد امنیتی را دریافت نکردید، {0}',
  pressSendAgain: '«ارسال دوباره» را بزنید',
  sendAgain: 'ارسال دوباره',
  ticketSent: 'کد امنیتی به شماره همراه شما ارسال شد',
};
