/**
 * Returns nothing, so callers cannot tell whether the copy succeeded.
 */
export type Clipboard = {copy(text: string): void};
