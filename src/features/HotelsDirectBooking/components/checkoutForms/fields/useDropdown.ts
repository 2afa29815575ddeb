import { useState } from 'react';
import type { FieldProperties } from './fieldProperties';
import { focusNameOf, useFocusEntry } from './useFocusEntry';

type Field = Pick<FieldProperties<unknown>, 'path' | 'config' | 'value'>;

/** For a field that opens something to choose from. The return key of the field before opens it, too, while it is empty. */
export const useDropdown = ({ path, config, value }: Field) => {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    markCurrent();
    setIsOpen(true);
  };
  const name = focusNameOf({ path, config });
  const { viewRef, markCurrent } = useFocusEntry(name, config, value ? null : open);
  return { name, viewRef, isOpen, open, close: () => setIsOpen(false) };
};
