/** A push message as it arrives. Any of it may be missing. */
export type PushPayload = {
  messageId?: string;
  notification?: {
    sound?: string;
    android?: {sound?: string; channelId?: string};
  };
  /** `title` and `body` are for iPhones, `type` and `message` for Android; `data` is an order as JSON. */
  data?: Partial<Record<'title' | 'body' | 'type' | 'message' | 'data', string>>;
};

export type Push = {
  /** For messages that come while the app is behind or not running at all. Registered before anything is drawn. */
  onBackground(handle: (message: PushPayload) => Promise<void>): void;
  /** For messages that come while the app is in front. */
  onMessage(handle: (message: PushPayload) => void): () => void;
  /** The app was behind and came to the front by a tap on this message. */
  onOpened(handle: (message: PushPayload) => void): () => void;
  /** The message that launched the app, if one did. */
  launchedBy(): Promise<PushPayload | undefined>;
  /** Names this device to the messaging service. */
  token(): Promise<string>;
  onNewToken(keep: (token: string) => void): () => void;
};
