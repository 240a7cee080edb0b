/** Stores a single secret string in the device's key store. */
export type SecretStore = {get(): string | null; set(value: string): void; remove(): void};
