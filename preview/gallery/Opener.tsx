/*
 * Keeps the open state for a piece that appears over the screen: the button sets it, and the child
 * function receives it with a callback that closes.
 */
import { type ReactNode, useState } from 'react';
import { LmrButton } from '@/shared/kit/LmrButton';

type OpenerProps = { title: string; children: (isOpen: boolean, close: () => void) => ReactNode };

/** A button, and what it opens over the screen. */
export const Opener = ({ title, children }: OpenerProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <LmrButton type="secondary" title={title} onPress={() => setIsOpen(true)} />
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
};
