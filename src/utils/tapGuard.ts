/** As long as a hurried second tap may follow the first, on a phone that is busy drawing. */
const PAUSE = 300;

let running: ReturnType<typeof setTimeout> | undefined;
const watchers = new Set<() => void>();

function change(next: typeof running) {
  running = next;
  watchers.forEach(watcher => watcher());
}

/** The second of two quick taps is meant for what was there, not for what the first one brought under the finger. */
export const tapGuard = {
  begin() {
    clearTimeout(running);
    change(setTimeout(() => change(undefined), PAUSE));
  },
  isOn: () => running !== undefined,
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};
