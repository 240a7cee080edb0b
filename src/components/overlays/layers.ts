import type {ReactNode} from 'react';
import {createObservable} from '@/utils/observable';

type Layer = {
  id: number;
  content: ReactNode;
  /** True during the exit animation, when the layer is still visible but ignores touches. */
  leaving: boolean;
  onBack?: () => void;
};

const layers = createObservable<readonly Layer[]>([]);
let lastId = 0;

/** The stack of open overlays, with the newest last (on top). */
export const overlays = {
  createId: () => ++lastId,
  getAll: layers.get,
  getTop: () => layers.get().findLast(layer => !layer.leaving),
  has: (layerId: number) => layers.get().some(({id}) => id === layerId),
  subscribe: layers.subscribe,
  upsert(layer: Layer) {
    const all = layers.get();
    const isOpen = all.some(({id, leaving}) => id === layer.id && !leaving);
    if (isOpen) layers.set(all.map(existing => (existing.id === layer.id ? layer : existing)));
    // A layer that reopens during its exit animation moves to the top.
    else layers.set([...all.filter(({id}) => id !== layer.id), layer]);
  },
  /** Keeps the last rendered content during the exit animation, even if the parent's state has changed. */
  markLeaving: (leavingId: number) =>
    layers.set(layers.get().map(layer => (layer.id === leavingId ? {...layer, leaving: true} : layer))),
  remove(removedId: number) {
    if (overlays.has(removedId)) layers.set(layers.get().filter(({id}) => id !== removedId));
  },
};
