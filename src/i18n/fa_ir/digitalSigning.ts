export default {
  passwordStrength: 'قدرت رمز عبور',
  congratulations: 'تبریک',
  congratulationMessage1: 'حساب کاربری شما ایجاد شد. می‌توانید با نام کاربری و رمز عبور جدید خود وارد شوید.',
  congratulationMessage2: 'حساب کاربری شما ایجاد شد. اکنون می‌توانید سپرده افتتاح کنید.',
  congratulationMessage3: 'امضای دیجیتال شما فعال شد',
  formHelp1: 'برای ایجاد حساب کاربری در بانک {0}، لطفاً همه کادرها را پر کنید و «مرحله بعد» را بزنید',
  formHelp2:
    'برای ایجاد حساب کاربری همراه‌بانک {0}، نام کاربری و رمز عبور را وارد کنید. لطفاً هر دو را به خاطر بسپارید.',
  formHelp3: 'شما پیش‌تر در بانک {0} ثبت‌نام کرده‌اید و امضای دیجیتال شما فعال است',
  backwardIncompleteEnrollmentAlert:
    'ثبت‌نام شما کامل نشده است. اگر اکنون خارج شوید، این ثبت‌نام باطل می‌شود و ثبت‌نام دوباره کارمزد دارد.',
  acceptBackwardFromIncompleteEnrollment: 'خروج',
  denyBackwardFromIncompleteEnrollment: 'ادامه ثبت‌نام',
  loginWithNewUsernameAlert:
    'امضای دیجیتال مشتری دیگری در این گوشی فعال است. اگر وارد شوید، آن امضا از این گوشی حذف می‌شود.',
  acceptLoginWithNewUsername: 'ورود',
  denyLoginWithNewUsername: 'انصراف',
  inaugurateDeposit: 'افتتاح سپرده',
  errors: {
    general: 'درخواست شما انجام نشد. لطفاً با پشتیبانی تماس بگیرید.',
    emptyForm: 'لطفاً ابتدا همه کادرها را پر کنید',
    passwordsNotMatch: 'رمز عبور و تکرار آن یکسان نیست',
    deviceSecurity: 'لطفاً یکی از روش‌های قفل گوشی (مانند رمز، الگو یا اثر انگشت) را فعال کنید',
    signError: 'امضای اطلاعات انجام نشد',
    noCertificate: 'شما گواهی امضای دیجیتال ندارید',
    deviceCredentialFailed: 'لطفاً یکی از روش‌های قفل گوشی (مانند رمز، الگو یا اثر انگشت) را فعال کنید',
    authenticationFailed: 'هویت شما در گوشی تأیید نشد',
    unavailable: 'امضای دیجیتال در این نسخه از برنامه در دسترس نیست',
    generateRawDataServiceError: 'درخواست شما اکنون قابل انجام نیست',
  },
  exceptions: {
    duplicate_entity_error: 'این نام کاربری پیش‌تر انتخاب شده است',
    outcomeUnknown:
      'پاسخ بانک نرسید و نتیجه مشخص نیست. لطفاً با نام کاربری و رمز عبور جدید وارد شوید. اگر پذیرفته نشد، دوباره ثبت‌نام کنید: امضای دیجیتال شما حفظ شده است.',
  },
  buttons: {
    nextStep: 'مرحله بعد',
    prevStep: 'مرحله قبل',
    doEnroll: 'ثبت‌نام',
  },
  formPlaceholders: {
    birthLocation: 'محل تولد',
    issueLocation: 'محل صدور شناسنامه',
    religion: 'دین',
    username: 'نام کاربری',
    password: 'رمز عبور',
    repeatPassword: 'تکرار رمز عبور',
  },
  proveOwner: 'برای امضای دیجیتال، هویت خود را تأیید کنید',
};
