const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

const randomBelow = (limit: number) => Math.floor(Math.random() * limit);

/** Returns random letters and digits. They are predictable, so don't use them as a secret. */
export const randomString = (length = 5) =>
  Array.from({length}, () => ALPHABET[randomBelow(ALPHABET.length)]).join('');

/** Returns a random colour at 30 % opacity. */
export const getRandomColor = () => `rgba(${randomBelow(256)},${randomBelow(256)},${randomBelow(256)},0.3)`;
