/** Opens the file chooser, or the camera if `capture` is set and there is one. */
export const chooseFile = (accept: string, capture?: 'user') =>
  new Promise<File | undefined>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    if (capture) input.capture = capture;
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
