import { useState } from 'react';
import { isUnchanged } from '@/store/keepUnchanged';
import type { AppliedFilter } from '@/store/model/filters';

/**
 * What a section has chosen until the modal tells it to write. What is chosen elsewhere, as by the filters of a link,
 * takes its place.
 */
export const useHeldChoice = <Choice>(
  applied: AppliedFilter | undefined,
  choiceOf: (ids?: string[]) => Choice,
) => {
  const [ids, setIds] = useState(applied?.ids);
  const [choice, setChoice] = useState(() => choiceOf(ids));
  if (!isUnchanged(ids, applied?.ids)) {
    setIds(applied?.ids);
    setChoice(choiceOf(applied?.ids));
  }
  return [choice, setChoice] as const;
};
