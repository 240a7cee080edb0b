export type LocalNotification = {
  id: string;
  title: string;
  body: string;
  /** Android: where the user's own settings for this kind of message apply. */
  channelId?: string;
  /** The name of a packaged sound, or "default". */
  sound?: string;
};

export type Channel = {id: string; name: string; description: string; sound: string};

export type Notifications = {
  /** Asks the user, once. */
  askPermission(): Promise<boolean>;
  createChannels(channels: readonly Channel[]): Promise<void>;
  post(notification: LocalNotification): Promise<void>;
};
