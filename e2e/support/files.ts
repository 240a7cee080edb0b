import {readFileSync} from 'node:fs';
import type {Phone} from './Phone';

type ChosenFile = {name: string; mimeType: string; buffer: Buffer};

/** Presses a button that opens the file chooser, and chooses the file. */
export async function attachFile(phone: Phone, button: string, file: ChosenFile) {
  const [chooser] = await Promise.all([phone.page.waitForEvent('filechooser'), phone.press(button)]);
  await chooser.setFiles(file);
}

/** Presses a button that asks for a photo, and picks one from the gallery. */
export async function attachPhoto(phone: Phone, button: string, name: string) {
  await phone.press(button);
  await attachFile(phone, 'Gallery', {
    name,
    mimeType: 'image/png',
    buffer: readFileSync('docs/pictures/product.png'),
  });
}

/** Presses a button and returns the parts of the multipart body that it sends, as `name=text` or `name=<file name>`. */
export async function sentParts(phone: Phone, button: string) {
  // Read in the page: the browser doesn't report a body that holds files.
  const recorder = await phone.page.evaluateHandle(() => {
    const original = window.fetch;
    const parts = new Promise<string[]>(resolve => {
      window.fetch = (url, request) => {
        if (request?.body instanceof FormData) {
          window.fetch = original;
          const entries = [...(request.body as unknown as Iterable<[string, string | File]>)];
          resolve(
            entries.map(
              ([name, value]) => `${name}=${typeof value === 'string' ? value : `<${value.name}>`}`,
            ),
          );
        }
        return original(url, request);
      };
    });
    return {parts};
  });
  await phone.press(button);
  return recorder.evaluate(({parts}) => parts);
}
