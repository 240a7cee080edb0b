const PATIENCE = 5000;

/** Where an address leads in the end; nothing when that cannot be found out soon. */
export const finalAddress = (url: string): Promise<string | undefined> =>
  Promise.race([
    fetch(url).then(
      response => response.url,
      () => undefined,
    ),
    new Promise<undefined>(resolve => setTimeout(() => resolve(undefined), PATIENCE)),
  ]);
