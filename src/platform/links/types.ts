export type Links = {
  /** False when no app takes the address. */
  open(url: string): Promise<boolean>;
  openSettings(): void;
  /** Hands an address to another app, or to another person. */
  share(url: string): void;
};
