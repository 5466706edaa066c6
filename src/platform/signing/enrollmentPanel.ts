import {addBackHandler} from '../backButton';
import {inLanguage, panelButton, panelField, panelText, showDevicePanel} from '../devicePanel';

const MOBILE_NUMBER = /^(?:0|98|\+98)?(9\d{9})$/;

/** Stands in for the component's own screens, which identify the phone's owner. Here the customer types the number. */
export const askForOwner = (): Promise<{phoneNumber: string} | 'refused' | 'left'> =>
  new Promise(resolve => {
    const end = (answer: Parameters<typeof resolve>[0]) => {
      backButton.remove();
      panel.remove();
      resolve(answer);
    };
    const backButton = addBackHandler(() => {
      end('left');
      return true;
    });
    const field = panelField('0912 345 6789', 'enrollment_mobile_number');
    const confirm = () => {
      const [, number] = MOBILE_NUMBER.exec(field.value.replace(/\s/g, '')) ?? [];
      if (number) end({phoneNumber: `98${number}`});
      else field.focus();
    };
    const title = inLanguage('گواهی امضای دیجیتال', 'Digital signature certificate');
    const panel = showDevicePanel(title, [
      panelText(title),
      field,
      panelButton('✓', 'enrollment_confirm', confirm),
      panelButton('✗', 'enrollment_refuse', () => end('refused')),
      panelButton(inLanguage('بازگشت', 'Back'), 'enrollment_back', () => end('left')),
    ]);
  });
