/** True if `text` starts with `start`. "Street 12" doesn't continue "Street 1", because that would split a number. */
const continues = (text: string, start: string) =>
  text.startsWith(start) && !/\d\d/.test(text.slice(start.length - 1, start.length + 1));

/**
 * Returns true if edited text still names the place that was shown as `label`. It does after shortening it or adding
 * to it ("…, gate 2"), but not after replacing it: the driver would be sent to a place that the input no longer names.
 */
export const isSamePlace = (text: string, label: string) => continues(text, label) || continues(label, text);
