import type { ReactNode } from 'react';

type ConditionalWrapperProps = { conditions: readonly unknown[]; children?: ReactNode };

/** Draws its children when every condition holds. */
export const ConditionalWrapper = ({ conditions, children }: ConditionalWrapperProps) =>
  conditions.every(Boolean) ? children : null;
