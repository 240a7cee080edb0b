export type LocalNotification = {
  id: string;
  title: string;
  body: string;
  /** The Android notification channel. */
  channelId?: string;
  /** The name of a bundled sound, or "default". */
  sound?: string;
};

export type Channel = {id: string; name: string; description: string; sound: string};

export type Notifications = {
  /** Resolves to true if notifications are allowed. The system prompts the user only once. */
  requestPermission(): Promise<boolean>;
  createChannels(channels: readonly Channel[]): Promise<void>;
  post(notification: LocalNotification): Promise<void>;
};
