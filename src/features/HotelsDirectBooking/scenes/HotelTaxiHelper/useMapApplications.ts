import { useEffect, useMemo, useState } from 'react';
import { installedOf, linkedApplications, type MapApplication } from './mapApplications';
import type { TaxiCard } from './taxiCard';

/** The map applications that can lead to the hotel. The phone takes a moment to say which of them it has. */
export const useMapApplications = (card: TaxiCard) => {
  const possible = useMemo(() => linkedApplications(card), [card]);
  const [installed, setInstalled] = useState<MapApplication[]>([]);

  useEffect(() => {
    let isCurrent = true;
    setInstalled([]);
    installedOf(possible).then(found => isCurrent && setInstalled(found));
    return () => {
      isCurrent = false;
    };
  }, [possible]);

  return { installed, isAnyPossible: possible.length > 0 };
};
