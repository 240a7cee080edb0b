/** Opens the file chooser, or the camera if `capture` is set and there is one. Cancelling gives an empty list. */
export const chooseFiles = (
  accept: string,
  {capture, multiple = false}: {capture?: 'user'; multiple?: boolean},
) =>
  new Promise<File[]>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = multiple;
    if (capture) input.capture = capture;
    input.onchange = () => resolve(Array.from(input.files ?? []));
    input.oncancel = () => resolve([]);
    input.click();
  });

export const chooseFile = async (accept: string, capture?: 'user') =>
  (await chooseFiles(accept, {capture}))[0];
