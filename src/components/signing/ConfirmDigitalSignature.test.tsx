import {fireEvent, render, screen, waitFor} from '@testing-library/react';
import {RequestDigitalSignatureModel} from '../../domain/signing/pushed/RequestDigitalSignatureModel';
import {PkcsUtils} from '../../domain/signing/PkcsUtils';
import {isCertificateRefused} from '../../domain/signing/refusals';
import {platformStorage} from '../../platform/storage';
import {onceSeen} from '../../platform/reach/testing/onceSeen';
import {changeCustomerInformation} from '../../server/customerInformation';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {ConfirmDigitalSignature} from './ConfirmDigitalSignature';

jest.mock('../../platform/http');
jest.mock('../../platform/secureStore');

test.each([
  ['their customer', '1', true],
  ['the customer before', '2', false],
])(
  'two refused requests that are for %s (%s) speak against the certificate: %s',
  async (_, cif, isRefused) => {
    GlobalStore.multiSet([{key: 'currentLocale', value: 'en_us'}]);
    await platformStorage.clear();
    await changeCustomerInformation(() => ({MOBILE_BANK: {BANK: {cif: '1'}, RECEIVER: {cif}}}));
    jest.spyOn(PkcsUtils, 'doActionWithDigitalSignature').mockResolvedValue('signed');
    const requests = fakeServer(() => refuse('digital_signature_error'));
    for (const transactionId of ['a', 'b']) {
      const tell = jest.fn();
      const sheet = {
        showLoading: jest.fn(),
        hideLoading: jest.fn(),
        tell,
        close: jest.fn(),
        isClosing: () => false,
      };
      const data = RequestDigitalSignatureModel.create({
        transactionId,
        rawData: 'x',
        amount: 5,
        serviceType: 'SATNA',
      });
      const {unmount} = render(<ConfirmDigitalSignature data={data} modalRef={sheet as never} />);
      fireEvent.click(await onceSeen(screen.getByRole('button', {name: 'Confirm'})));
      await waitFor(() => expect(tell).toHaveBeenCalled());
      unmount();
    }
    expect(requests).toHaveLength(2);
    expect(await isCertificateRefused()).toBe(isRefused);
  },
);
