/** Stores a single secret string in the device's key store. If that fails, the string is lost. */
export type SecretStore = {get(): string | null; set(value: string): void; remove(): void};
