/** What lies at a path, to be put into a form that is sent. A path alone is no longer taken by phones. */
export type FileAt = (path: string) => Promise<Blob>;
