import { useEffectEvent, useLayoutEffect } from 'react';
import { hostEvents } from '@/platform/host/hostEvents';
import type { HostProperties } from './payloads';

/** Told by the host that this very page has come to the front (true), or lies behind another one. */
export const useHostTurns = (
  { moduleName, moduleUUID }: HostProperties,
  onTurn: (isInFront: boolean) => void,
): void => {
  const tell = useEffectEvent(onTurn);

  useLayoutEffect(() => {
    const subscription = hostEvents.addListener('componentVisibilityChanged', event => {
      const isOurs = event.moduleName === moduleName && event.moduleUUID === moduleUUID;
      if (isOurs && ['foreground', 'background'].includes(event.state)) tell(event.state === 'foreground');
    });
    return () => subscription.remove();
  }, [moduleName, moduleUUID]);
};
