export default {
  bottomHelp: 'برای تولید رمز درست، ساعت گوشی باید با ساعت رسمی یکسان باشد',
  codeIsUsed: 'این رمز استفاده شده است. رمز بعدی {0} ثانیه دیگر می‌آید.',
  removed: 'رمزساز قبلی این گوشی حذف شد. صاحب آن باید دوباره رمزساز را فعال کند.',
  types: {
    MODERN_FIRST_PASSWORD: 'رمز اینترنت‌بانک و همراه‌بانک',
    MODERN_SECOND_PASSWORD: 'رمز دوم اینترنت‌بانک و همراه‌بانک',
    CARD_FIRST_PASSWORD: 'رمز اول پویا',
    CARD_SECOND_PASSWORD: 'رمز دوم پویا',
    BRANCH: 'رمز دورولا',
  },
  authenticationScreen: {
    login: {
      loginButton: 'ورود',
      description: 'برای ورود به {0} یک رمز انتخاب کنید',
      otpLoginPassword: 'رمز ورود به {0}',
      password: 'رمز',
      enterOtpLoginPassword: 'لطفاً رمز را وارد کنید',
      invalidPassword: 'رمز درست نیست',
      fingerPrintDisabled: 'برای امنیت شما، رمزساز دیگر با اثر انگشت باز نمی‌شود. لطفاً رمز آن را وارد کنید.',
      faceIDDisabled: 'برای امنیت شما، رمزساز دیگر با تشخیص چهره باز نمی‌شود. لطفاً رمز آن را وارد کنید.',
      forgotPassword: 'رمز خود را فراموش کرده‌اید؟',
      activateAgain: 'فعال‌سازی دوباره',
      resetOtpConfirm: 'فعال‌سازی دوباره {0}',
      resetOtpDescription:
        'با تأیید شما، همه رمزهای فعال حذف می‌شوند. پس از آن باید آن‌ها را دوباره فعال کنید.',
      noConnectionToGetConfig:
        'برنامه برای دریافت تنظیمات اولیه به اینترنت نیاز دارد. لطفاً اتصال خود را بررسی کنید.',
    },
    loginConfig: {
      enterRepeatPassword: 'تکرار رمز',
      passwordAndRepeatMismatch: 'رمز و تکرار آن یکسان نیست',
      activateBiometricLoginWith: 'فعال‌سازی ورود با %BIOMETRIC_TYPE%',
    },
  },
  mainScreen: {
    copied: 'کپی شد',
    deactivateOtpConfirm: 'آیا از غیرفعال کردن %OTP_TITLE% مطمئن هستید؟',
    deactivate: 'غیرفعال کردن',
    cardsManagement: 'مدیریت کارت‌ها',
    activateNewOtp: 'فعال‌سازی رمز جدید',
    activationDescription: 'برای شروع فعال‌سازی، دکمه «+» را بزنید',
    help: {
      item1:
        'کد QR رمز اول پویا را از خودپرداز دریافت کنید. برای رمزهای دیگر، از بخش فعال‌سازی رمز یک‌بارمصرف در اینترنت‌بانک استفاده کنید یا به شعبه مراجعه کنید.',
    },
  },
  qrScannerScreen: {
    title: 'اسکن کد QR',
    scannerFormatError: 'این کد QR برای فعال‌سازی رمز نیست',
    scannerError: 'کد QR اسکن شده معتبر نیست',
  },
  qrTypeScreen: {
    title: 'انتخاب نوع کد QR',
    selectOtpType: 'لطفاً نوع کد QR اسکن شده را انتخاب کنید',
  },
  repeatPasswordScreen: {
    title: 'تکرار رمز',
  },
  verificationCodeEntryScreen: {
    title: 'کد امنیتی',
    enterVerificationCode: 'کد امنیتی را که برای شما پیامک شد وارد کنید',
    clickOnLinkVerificationCode:
      'پیامکی با پیوند فعال‌سازی دریافت می‌کنید. برای ادامه، لطفاً آن پیوند را باز کنید.',
    codeNotReceivedWithQR: 'اگر کد امنیتی را دریافت نکرده‌اید، کد QR جدیدی بگیرید و آن را اسکن کنید',
    codeNotReceivedWithSelfActivation: 'اگر کد امنیتی را دریافت نکردید، {0}',
    linkNotReceivedWithSelfActivation: 'اگر پیامک حاوی پیوند را دریافت نکردید، {0}',
    pressSendAgain: '«ارسال دوباره» را بزنید',
    pleaseWait: 'لطفاً صبر کنید',
    sendAgain: 'ارسال دوباره',
    endsElsewhere: 'اگر پیش‌تر رمزساز را جای دیگری فعال کرده‌اید، این نوع رمز آنجا از کار می‌افتد.',
    ofAnotherCustomer:
      'این رمز در این گوشی برای مشتری دیگری فعال است. اگر ادامه دهید، از گوشی حذف می‌شود و آن مشتری باید دوباره آن را فعال کند.',
  },
  settingsScreen: {
    title: 'تنظیمات',
    subTitle: 'تنظیمات دلخواه خود را انتخاب کنید',
    changeOtpLoginPassword: 'تغییر رمز ورود به {0}',
    activateBiometricLoginWith: 'فعال‌سازی ورود با %BIOMETRIC_TYPE%',
    currentPassword: 'رمز فعلی',
    newPassword: 'رمز جدید',
    newPasswordRepeat: 'تکرار رمز جدید',
    fillAllInputs: 'لطفاً همه کادرها را پر کنید',
    newPasswordAndRepeatMismatch: 'رمز جدید و تکرار آن یکسان نیست',
    newPasswordLength: 'رمز باید {0} رقم باشد',
    invalidPassword: 'رمز فعلی درست نیست',
    settingChanges: 'تنظیمات ذخیره شد',
  },
  migrationScreen: {
    enterYourInfo: 'لطفاً اطلاعات خود را وارد کنید',
    nationalCode: 'کد ملی',
    password: 'رمز {0}',
    enterPassword: 'لطفاً رمز {0} را وارد کنید',
    enterNationalCode: 'لطفاً کد ملی خود را وارد کنید',
    activateTheseAgain: 'لطفاً این موارد را دوباره فعال کنید: {0}',
    couldNotLoginActivateAgain:
      'ورود به {0} انجام نشد. لطفاً مطمئن شوید که ساعت گوشی با ساعت رسمی یکسان است. اگر مشکل ادامه داشت، مراحل فعال‌سازی را دوباره انجام دهید.',
  },
  activationMethodScreen: {
    title: 'روش فعال‌سازی',
    selectMethod: 'روش فعال‌سازی را انتخاب کنید',
    activateByUserAndPass: 'فعال‌سازی با نام کاربری و رمز عبور',
    activateByQr: 'فعال‌سازی با کد QR دریافتی از بانک',
  },
  channelAuthenticationScreen: {
    title: 'برای ادامه وارد شوید',
    username: 'نام کاربری {0}',
    password: 'رمز عبور {0}',
    enterUsernameAndPassword: 'نام کاربری و رمز عبور {0} خود را وارد کنید',
    chosenChannel: 'درگاه انتخابی',
    signatureUnavailable:
      'در این برنامه نمی‌توان با امضای دیجیتال وارد شد. برای فعال‌سازی رمز، لطفاً کد QR دریافتی از بانک را اسکن کنید.',
  },
  otpTypeScreen: {
    title: 'نوع رمز یک‌بارمصرف',
    selectOtpType: 'رمز یک‌بارمصرفی را که می‌خواهید فعال شود انتخاب کنید',
  },
  otpActivationCardScreen: {
    title: 'فعال‌سازی کارت‌ها',
    selectCard: '{0}ی کارت‌های خود را فعال یا غیرفعال کنید',
    noCard: 'هیچ کارتی فعال نیست',
    noCardHelp:
      'رمز پویا فقط برای کارت‌هایی پذیرفته می‌شود که فعال باشند. بعداً هم می‌توانید آن‌ها را در بخش «{0}» فعال کنید.',
    cardOtpType: {
      CARD_FIRST_PASSWORD: 'رمز اول پویا',
      CARD_SECOND_PASSWORD: 'رمز دوم پویا',
    },
  },
  exceptions: {
    physical_token_already_exist_exceptions:
      'شما دستگاه رمزساز دریافت کرده‌اید و فعال‌سازی در برنامه ممکن نیست. لطفاً به شعبه مراجعه کنید.',
    invalid_user_error: 'کد ملی معتبر نیست',
    general_unknown: 'این خدمت در حال حاضر در دسترس نیست. لطفاً اتصال اینترنت خود را بررسی کنید.',
    invalid_card_error: 'اطلاعات کارت معتبر نیست',
    outcomeUnknown: 'پاسخ بانک نرسید. لطفاً دوباره تلاش کنید.',
    invalid_credential_error: {
      qrActivation: 'کد امنیتی درست نیست. لطفاً کد QR جدیدی بگیرید و فعال‌سازی را دوباره انجام دهید.',
      selfActivation: 'کد امنیتی درست نیست. لطفاً «ارسال دوباره» را بزنید و کد جدیدی دریافت کنید.',
    },
    tooManyWrongCodes: {
      qrActivation: 'کد نادرست بیش از حد مجاز وارد شده است. لطفاً کد QR جدیدی بگیرید.',
      selfActivation:
        'کد نادرست بیش از حد مجاز وارد شده است. لطفاً «ارسال دوباره» را بزنید و کد جدیدی دریافت کنید.',
    },
    activationUnanswered: {
      qrActivation:
        'پاسخ بانک نرسید و فعال‌سازی کامل نشد. لطفاً کد QR جدیدی بگیرید و فعال‌سازی را دوباره انجام دهید.',
      selfActivation:
        'پاسخ بانک نرسید و فعال‌سازی کامل نشد. لطفاً «ارسال دوباره» را بزنید و فعال‌سازی را دوباره انجام دهید.',
    },
  },
};
