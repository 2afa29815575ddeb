import { type ReactNode, useDeferredValue } from 'react';

type LaterProps = {
  /** Nothing else is to be drawn first. */
  isFirst?: boolean;
  children: ReactNode;
};

/**
 * What can wait, such as a map or a list further down, is drawn when the rest of the page stands, without drawing that
 * again. In a component of its own, so that its code is loaded only then, too.
 */
export const Later = ({ isFirst = false, children }: LaterProps) =>
  useDeferredValue(true, isFirst) && children;
