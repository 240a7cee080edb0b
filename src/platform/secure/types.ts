/** One secret text in the phone's key store. */
export type SecretStore = {get(): string | null; set(text: string): void; remove(): void};
