/** A field's native view: the form scrolls to it, and text entries take the keyboard. */
export interface FocusTarget {
  focus: () => void;
  compareDocumentPosition?: (other: never) => number;
}

const FOLLOWING = 4;

/** The native side knows what stands where, however fields come and go. */
const byPlace = ([, one]: [string, FocusTarget], [, other]: [string, FocusTarget]) => {
  const position = one.compareDocumentPosition?.(other as never);
  if (position === undefined) return 0;
  return position & FOLLOWING ? -1 : 1;
};

/** Moves the keyboard from field to field. One for each form. */
export const createFocusService = () => {
  const refs: Record<string, FocusTarget> = {};
  const ways: Record<string, (() => void) | null> = {};
  /** A view and not a name: when a guest is removed, the fields of the next one take over its names. */
  let current: FocusTarget | undefined;
  /** Entered by the app's doing, not the traveller's. */
  let ledTo: FocusTarget | undefined;
  let showField: ((name: string) => void) | undefined;

  const goToFirstOf = (fields: [string, FocusTarget][]) => {
    const field = fields.find(([name]) => ways[name] !== null);
    if (!field) return false;
    const [name, view] = field;
    const way = ways[name];
    if (way) {
      showField?.(name);
      way();
    } else view.focus();
    return true;
  };
  const inOrder = () => Object.entries(refs).sort(byPlace);

  return {
    /** The fields' views by their paths. */
    refs,
    /** `way` leads into a field that takes no text; with null the keyboard passes it by. */
    storeRef: (name: string, view: FocusTarget, way?: (() => void) | null) => {
      refs[name] = view;
      if (way !== undefined) ways[name] = way;
    },
    /** How to scroll to a field that takes no text. The phone itself scrolls to the others. */
    showWith: (show: (name: string) => void) => {
      showField = show;
    },
    destroyRef: (name: string) => {
      delete refs[name];
      delete ways[name];
    },
    setCurrent: (name: string) => {
      current = refs[name];
    },
    /** Whether there was a field to move to. */
    focusNext: () => {
      const fields = inOrder();
      const place = fields.findIndex(([, view]) => view === current);
      return place >= 0 && goToFirstOf(fields.slice(place + 1));
    },
    focusFirst: () => goToFirstOf(inOrder()),
    /** Goes to the first text entry of a group that was added. */
    focusFirstTextIn: (group: string) => {
      const entry = inOrder().find(([name]) => name.startsWith(`${group}.`) && ways[name] === undefined);
      ledTo = entry?.[1];
      ledTo?.focus();
    },
    /** Told that a field is left: whether the traveller had never chosen to enter it. */
    leave: (name: string) => {
      const wasLed = ledTo !== undefined && ledTo === refs[name];
      ledTo = undefined;
      return wasLed;
    },
  };
};

export type FocusService = ReturnType<typeof createFocusService>;
