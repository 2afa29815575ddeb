import { useEffect, useState } from 'react';
import { historySwitchStore } from '@/services/historySwitchStore';

/** A switch that can't be read counts as one that nobody has touched. */
const readSwitch = () => historySwitchStore.getHistorySwitch().catch(() => true);

/** Whether hotels viewed are kept, as it was read when the component appeared; undefined until then. */
export const useHistorySwitch = () => {
  const [isKept, setIsKept] = useState<boolean>();
  useEffect(() => {
    readSwitch().then(setIsKept);
  }, []);

  const keepAgain = async () => {
    await historySwitchStore.setHistorySwitch(true);
    setIsKept(await readSwitch());
  };
  return { isKept, keepAgain };
};
