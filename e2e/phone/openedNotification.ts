/** As the native part of the notification library puts it together. */
const describe = (identifier: string | undefined, trigger: object, content: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {date: 0, request: {identifier, trigger, content}},
});

export type OpenedNotification = ReturnType<typeof describe>;

/** A notification that the app itself has shown. */
export const ownNotification = (identifier: string, data: object): OpenedNotification =>
  describe(identifier, {channelId: 'general'}, {dataString: JSON.stringify(data)});

/** Another app may start this one with texts. If one is a message id, the library takes them for a notification. */
export const startedWith = (texts: Record<string, string>): OpenedNotification =>
  describe(texts['google.message_id'], {type: 'push', channelId: null}, {dataString: texts.body});
