import type {ReactNode} from 'react';

type Layer = {
  id: number;
  content: ReactNode;
  /** True during the exit animation, when the layer is still visible but ignores touches. */
  leaving: boolean;
  onBack?: () => void;
};

let layers: readonly Layer[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function setLayers(next: readonly Layer[]) {
  layers = next;
  listeners.forEach(listener => listener());
}

/** The stack of open overlays, with the newest last (on top). */
export const overlays = {
  createId: () => ++lastId,
  getAll: () => layers,
  getTop: () => layers.findLast(layer => !layer.leaving),
  has: (layerId: number) => layers.some(({id}) => id === layerId),
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  upsert(layer: Layer) {
    const isOpen = layers.some(({id, leaving}) => id === layer.id && !leaving);
    if (isOpen) setLayers(layers.map(existing => (existing.id === layer.id ? layer : existing)));
    // A layer that reopens during its exit animation moves to the top.
    else setLayers([...layers.filter(({id}) => id !== layer.id), layer]);
  },
  /** Keeps the last rendered content during the exit animation, even if the parent's state has changed. */
  markLeaving: (leavingId: number) =>
    setLayers(layers.map(layer => (layer.id === leavingId ? {...layer, leaving: true} : layer))),
  remove(removedId: number) {
    if (overlays.has(removedId)) setLayers(layers.filter(({id}) => id !== removedId));
  },
};
