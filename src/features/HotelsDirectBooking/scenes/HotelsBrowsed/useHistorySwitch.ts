import { useEffect, useState } from 'react';
import { historySwitchStore } from '@/services/historySwitchStore';

/** Whether hotels viewed are kept, as it was read when the component appeared; undefined until then. */
export const useHistorySwitch = () => {
  const [isKept, setIsKept] = useState<boolean>();
  const read = () => historySwitchStore.getHistorySwitch().then(setIsKept, () => setIsKept(true));

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once
  useEffect(() => {
    read();
  }, []);

  const keepAgain = () => historySwitchStore.setHistorySwitch(true).then(read);
  return { isKept, keepAgain };
};
