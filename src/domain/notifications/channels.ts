import type {PushMessage} from '../../platform/push/types';

const GENERAL = {id: 'general', name: 'General'};

export const CHANNELS = [GENERAL, {id: 'user_channel', name: 'User Channel'}];

/** The channel chosen by the sender, if the app has it: the phone shows nothing in a channel that doesn't exist. */
export const channelOf = ({notification}: PushMessage): string =>
  (CHANNELS.find(({id}) => id === notification?.android?.channelId) ?? GENERAL).id;
