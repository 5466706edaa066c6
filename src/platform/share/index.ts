import {File, Paths} from 'expo-file-system';
import Share from 'react-native-share';
import {inPhoneWindow} from '../presence';
import type {Sharing} from './types';

const open = async (options: Parameters<typeof Share.open>[0]): Promise<void> => {
  await inPhoneWindow(() => Share.open({...options, failOnCancel: false}));
};

export const sharing: Sharing = {
  shareText: (message, title) => open({message, title}),
  sharePicture: ({path, message}, title) =>
    open({url: new File(Paths.cache, path).uri, type: 'image/jpeg', message, title}),
};
