import type {Page} from '@playwright/test';
import type {Language} from './logIn';

const MENU = {fa_ir: 'امضای دیجیتال', en_us: 'Digital signature'};

/** Gets a certificate, through the menu and the screens of the signing component. */
export const getCertificate = async (page: Page, mobileNumber: string, language: Language = 'en_us') => {
  await page.getByRole('button', {name: MENU[language], exact: true}).click();
  await page.getByLabel('enrollment_mobile_number').fill(mobileNumber);
  await page.getByLabel('enrollment_confirm').click();
};

/** The bank demands the signature of Mina, who has this mobile number, at her login too. */
export const MINA = '989361840527';

/** As if the phone had got its certificate after an earlier login. */
export const markCertificateAsUsed = (page: Page) =>
  page.evaluate(() => localStorage.setItem('digitalSigningCertificateType', 'after_login'));
