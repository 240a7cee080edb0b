import type {ReactNode} from 'react';

export type Layer = {
  id: number;
  content: ReactNode;
  /** On its way out: still seen, no longer touched. */
  leaving: boolean;
  onBack?: () => void;
};

let layers: readonly Layer[] = [];
let lastId = 0;
const watchers = new Set<() => void>();

function change(next: readonly Layer[]) {
  layers = next;
  watchers.forEach(watcher => watcher());
}

/** What lies over the app, the newest on top. */
export const overlays = {
  newId: () => ++lastId,
  all: () => layers,
  top: () => layers.findLast(layer => !layer.leaving),
  has: (wanted: number) => layers.some(({id}) => id === wanted),
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
  draw(layer: Layer) {
    const isThere = layers.some(({id, leaving}) => id === layer.id && !leaving);
    // One that comes back while it was leaving is the newest again.
    const others = layers.filter(({id}) => id !== layer.id);
    change(isThere ? layers.map(old => (old.id === layer.id ? layer : old)) : [...others, layer]);
  },
  /** The last picture stays while it moves out, whatever its owner has become meanwhile. */
  leave: (leavingId: number) =>
    change(layers.map(layer => (layer.id === leavingId ? {...layer, leaving: true} : layer))),
  remove(removedId: number) {
    if (overlays.has(removedId)) change(layers.filter(({id}) => id !== removedId));
  },
};
