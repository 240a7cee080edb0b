export type Links = {
  /** Resolves to false if no app can open the URL. */
  open(url: string): Promise<boolean>;
  openSettings(): void;
  /** Opens the system share sheet. */
  share(url: string, onError?: (error: Error) => void): void;
};
