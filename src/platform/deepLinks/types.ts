export type DeepLinks = {
  /** The link that launched the app, then each one that is opened while it runs. */
  subscribe(follow: (url: string) => void): () => void;
};
