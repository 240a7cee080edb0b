/** Texts by key that survive a restart. Reading and writing are immediate. */
export type KeyValueStore = {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
  clear(): void;
};
