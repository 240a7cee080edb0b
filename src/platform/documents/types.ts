/** `file` can be appended to a multipart body. */
export type PickedDocument = {file: Blob; filename: string};

export type Documents = {
  /** Resolves to undefined if the user cancels. */
  pickPdf(): Promise<PickedDocument | undefined>;
};
