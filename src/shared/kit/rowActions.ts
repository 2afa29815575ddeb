import { createContext, useContext } from 'react';
import type { AccessibilityActionEvent } from 'react-native';

/** What a swipe uncovers, for those who can't swipe. */
export interface RowAction {
  label: string;
  run(): void;
}

const RowActions = createContext<readonly RowAction[] | undefined>(undefined);

export const RowActionsProvider = RowActions.Provider;

/**
 * Screen readers offer actions only on what they stop at, which is not the row but what can be pressed in it: that
 * takes these properties.
 */
export const useRowActions = () => {
  const actions = useContext(RowActions);
  if (!actions) return undefined;
  return {
    accessibilityActions: actions.map(({ label }, index) => ({ name: `row-${index}`, label })),
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      actions.find((_action, index) => nativeEvent.actionName === `row-${index}`)?.run(),
  };
};
