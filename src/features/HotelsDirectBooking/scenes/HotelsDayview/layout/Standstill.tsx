import { memo, type ReactNode } from 'react';

type StandstillProps = { isCovered: boolean; children: ReactNode };

/**
 * Leaves what stands in it as it was last seen while something covers it. Drawing results that nobody sees would hold
 * up what the traveller does in front of them.
 */
export const Standstill = memo(
  ({ children }: StandstillProps) => children,
  (_, { isCovered }) => isCovered,
);
