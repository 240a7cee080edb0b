/** A phone starts at once; the browser's address may ask for something first. */
export const prepare = (start: () => void) => start();
