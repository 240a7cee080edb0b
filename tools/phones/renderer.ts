/*
 * Keeps the views that React creates as plain records, so that a check can read what is shown.
 * React builds and clones nodes through `uiManager`, gathers the top ones in a child set and hands
 * it to `completeRoot`, which replaces `root`. `views` then lists the latest tree, each parent
 * before its children.
 */
import {nativeObject, syncModule} from './stubs';

type Props = Record<string, unknown>;
type NativeView = {name: string; props: Props; children: NativeView[]};

const createView = nativeObject<NativeView>;

/**
 * New props are laid over the old ones: {a: 1, b: 2} updated with {b: 3} gives {a: 1, b: 3}.
 */
const clone = (view: NativeView, children: NativeView[], props: Props = {}) =>
  createView({name: view.name, props: {...view.props, ...props}, children});

const flatten = (views: NativeView[]): NativeView[] =>
  views.flatMap(view => [view, ...flatten(view.children)]);

/** Creates a stand-in for the native renderer that only records the view tree. */
export function createRenderer() {
  let root: NativeView[] = [];
  const uiManager = {
    createNode: (_tag: number, name: string, _root: number, props: Props | null) =>
      createView({name, props: props ?? {}, children: []}),
    cloneNode: (view: NativeView) => clone(view, view.children),
    cloneNodeWithNewProps: (view: NativeView, props: Props) => clone(view, view.children, props),
    // Starts with a new array, so appending to the clone leaves the original's children alone.
    cloneNodeWithNewChildren: (view: NativeView) => clone(view, []),
    cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) => clone(view, [], props),
    appendChild: (parent: NativeView, child: NativeView) => parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
    // The root number is ignored, so the last completed tree is the only one kept.
    completeRoot: (_root: number, children: NativeView[]) => (root = children),
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };
  return {
    views: () => flatten(root),
    globals: {
      nativeFabricUIManager: syncModule(uiManager),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({NativeProps: {}, Commands: {}}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    },
  };
}
