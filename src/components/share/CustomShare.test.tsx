import {act, render} from '@testing-library/react';
import {createRef, type ComponentProps} from 'react';
import {View} from 'react-native';
import {Navigation} from '../../platform/navigation';
import {GlobalStore} from '../../store/GlobalStore';
import {CustomShare} from './CustomShare';

jest.mock('../../core/sharedFiles', () => ({nextSharedPicture: () => Promise.resolve('shared/1.jpg')}));
const mockCapture = jest.fn(() => Promise.resolve());
const mockText = jest.fn(() => Promise.resolve());
const mockPicture = jest.fn(() => Promise.resolve());
jest.mock('../../platform/viewCapture', () => ({captureView: () => mockCapture()}));
jest.mock('../../platform/share', () => ({
  sharing: {
    shareText: (...args: []) => mockText(...args),
    sharePicture: (...args: []) => mockPicture(...args),
  },
}));

const notices = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');

const share = async (props: ComponentProps<typeof CustomShare>) => {
  const ref = createRef<CustomShare>();
  const {container} = render(<CustomShare ref={ref} {...props} />);
  let shared: Promise<unknown> | undefined;
  act(() => {
    shared = Promise.all([ref.current!.show(), ref.current!.show()]);
  });
  await act(() => shared);
  expect(container.textContent).toBe('');
};

beforeEach(() => {
  jest.clearAllMocks();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
});

test('a text alone is shared as a text', async () => {
  await share({textContent: () => 'Paid'});
  expect(mockText.mock.calls).toEqual([['Paid', 'Share with']]);
});

test('a picture is drawn and shared once, with its message', async () => {
  await share({imageContent: () => <View />, imageTextContent: () => 'Paid'});
  expect(mockPicture.mock.calls).toEqual([[{path: 'shared/1.jpg', message: 'Paid'}, 'Share with']]);
  expect(notices).not.toHaveBeenCalled();
});

test('a picture that fails says so', async () => {
  mockCapture.mockRejectedValueOnce(new Error('No room'));
  await share({imageContent: () => <View />});
  expect(notices.mock.lastCall?.[0].passProps).toMatchObject({
    type: 'error',
    message: 'Something went wrong. Please try again later.',
  });
  expect(mockPicture).not.toHaveBeenCalled();
});
