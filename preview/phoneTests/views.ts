/**
 * Keeps the tree of views in memory, so that a test can read it and send events into it. React
 * Native makes or clones nodes through `manager`, hangs children into them and gathers the topmost
 * ones in a set. `completeRoot` puts that set in place of the page's former one, and only then
 * does `of` find its views. `sendEvent` needs the handler that `registerEventHandler` has stored
 * before.
 */
type Properties = Record<string, unknown>;

export interface View {
  name: string;
  props: Properties;
  /** By which React knows the view when something happens to it. */
  handle: unknown;
  children: View[];
}

type EventHandler = (handle: unknown, name: string, event: object) => void;

/**
 * New properties are laid over the old: `{ a: 1, b: 2 }` with `{ b: 3 }` gives `{ a: 1, b: 3 }`.
 * The handle stays, so events still reach the same component.
 */
const copy = (view: View, children: View[], props?: Properties): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});
/**
 * A parent comes before its children: A with B and D, where B holds C, gives A, B, C, D.
 */
const withChildren = (view: View): View[] => [view, ...view.children.flatMap(withChildren)];

/** Keeps the views that React Native makes, without laying them out. */
export const createViews = (onNewView: (name: string) => void) => {
  const pages = new Map<number, View[]>();
  let handleEvent: EventHandler;
  return {
    of: (page: number) => (pages.get(page) ?? []).flatMap(withChildren),
    sendEvent: ({ handle }: View, name: string, event: object) => handleEvent(handle, name, event),
    manager: {
      createNode(_tag: number, name: string, _page: number, props: Properties, handle: unknown): View {
        onNewView(name);
        return { name, props, handle, children: [] };
      },
      // A fresh list: what is appended to the clone must not show up in the view it was made from.
      cloneNodeWithNewChildren: (view: View) => copy(view, []),
      cloneNodeWithNewProps: (view: View, props: Properties) => copy(view, view.children, props),
      cloneNodeWithNewChildrenAndProps: (view: View, props: Properties) => copy(view, [], props),
      appendChild(view: View, child: View) {
        view.children.push(child);
        return view;
      },
      createChildSet: (): View[] => [],
      appendChildToSet: (views: View[], view: View) => void views.push(view),
      completeRoot: (page: number, views: View[]) => void pages.set(page, views),
      registerEventHandler(handler: EventHandler) {
        handleEvent = handler;
      },
    },
  };
};
