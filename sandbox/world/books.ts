export type Books = Record<string, never>;

export const createBooks = (): Books => ({});
