export type Links = {
  /** False when no app takes the address. */
  open(url: string): Promise<boolean>;
  openSettings(): void;
};
