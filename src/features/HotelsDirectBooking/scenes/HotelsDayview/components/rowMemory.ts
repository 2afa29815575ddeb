import { createContext, useContext, useEffect, useState } from 'react';

type Memory = Map<string, unknown>;

const RowMemory = createContext<Memory | undefined>(undefined);

/** To be put around the list. */
export const RowMemoryProvider = RowMemory.Provider;

/** What the rows remember lasts for one search, which begins with an empty list. */
export const useRowMemory = (isListEmpty: boolean) => {
  const [memory] = useState<Memory>(() => new Map());
  useEffect(() => {
    if (isListEmpty) memory.clear();
  }, [isListEmpty, memory]);
  return memory;
};

/** State that outlives its row: the list drops rows that are out of view, and makes them anew. */
export const useRowState = <Value>(key: string, initial: Value) => {
  const memory = useContext(RowMemory);
  const [isNew] = useState(() => !memory?.has(key));
  const [value, setValue] = useState(() => (isNew ? initial : (memory?.get(key) as Value)));
  useEffect(() => {
    memory?.set(key, value);
  }, [memory, key, value]);
  return { value, setValue, isNew };
};
