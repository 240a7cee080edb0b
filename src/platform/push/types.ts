/** A push message as received. Any field may be missing. */
export type PushPayload = {
  messageId?: string;
  notification?: {
    sound?: string;
    android?: {sound?: string; channelId?: string};
  };
  /** `title` and `body` are for iOS, `type` and `message` for Android. `data` is an order as JSON. */
  data?: Partial<Record<'title' | 'body' | 'type' | 'message' | 'data', string>>;
};

export type Push = {
  /**
   * Handles messages received while the app is in the background or not running. Call before the first
   * render.
   */
  setBackgroundHandler(handler: (message: PushPayload) => Promise<void>): void;
  /** Subscribes to messages received while the app is in the foreground. */
  onMessage(handler: (message: PushPayload) => void): () => void;
  /** Subscribes to notification taps that bring the app from the background to the foreground. */
  onOpened(handler: (message: PushPayload) => void): () => void;
  /** Returns the message whose notification launched the app, if any. */
  getInitialMessage(): Promise<PushPayload | undefined>;
  /** Returns the token that identifies this device to the messaging service. */
  getToken(): Promise<string>;
  onTokenRefresh(handler: (token: string) => void): () => void;
};
