/** As the native part of the notification library puts it together. */
const describe = (identifier: string | undefined, trigger: object, content: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: {date: 0, request: {identifier, trigger, content}},
});

export type OpenedNotification = ReturnType<typeof describe>;

/** One that the app has shown by itself. */
export const ownNotification = (identifier: string, data: object): OpenedNotification =>
  describe(identifier, {channelId: 'general'}, {dataString: JSON.stringify(data)});

/** What starts an app may bring texts along. With the id of a message, the library takes it for a notification. */
export const startedWith = (texts: Record<string, string>): OpenedNotification =>
  describe(texts['google.message_id'], {type: 'push', channelId: null}, {dataString: texts.body});
