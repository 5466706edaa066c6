import type {PushMessage} from '../../platform/push/types';

const GENERAL = {id: 'general', name: 'General'};

export const CHANNELS = [GENERAL, {id: 'user_channel', name: 'User Channel'}];

/** Senders may choose a channel. A phone shows nothing in one that doesn't exist. */
export const channelOf = ({notification}: PushMessage): string =>
  (CHANNELS.find(({id}) => id === notification?.android?.channelId) ?? GENERAL).id;
