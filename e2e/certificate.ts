import type {Page} from '@playwright/test';
import type {Language} from './logIn';

const MENU = {fa_ir: 'امضای دیجیتال', en_us: 'Digital signature'};

export const openSigning = (page: Page, language: Language): Promise<void> =>
  page.getByRole('button', {name: MENU[language], exact: true}).click();

/** Gets a certificate on the screens of the signing component. */
export const enrol = async (page: Page, mobileNumber: string) => {
  await page.getByLabel('enrollment_mobile_number').fill(mobileNumber);
  await page.getByLabel('enrollment_confirm').click();
};

export const getCertificate = async (page: Page, mobileNumber: string, language: Language = 'en_us') => {
  await openSigning(page, language);
  await enrol(page, mobileNumber);
};

/** The bank demands the signature of Mina, who has this mobile number, at her login too. */
export const MINA = '989361840527';

/** As if the phone had got its certificate after an earlier login. */
export const markCertificateAsUsed = (page: Page) =>
  page.evaluate(() => localStorage.setItem('digitalSigningCertificateType', 'after_login'));
