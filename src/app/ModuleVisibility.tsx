import { cloneElement, type ReactElement, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { hostEvents } from '@/platform/host/hostEvents';
import { ModalGround } from '@/shared/kit/ModalInTurn';
import { PageInFront } from '@/shared/kit/pageInFront';
import { CrashBoundary } from './CrashBoundary';
import type { HostProperties } from './payloads';

/** What every screen's body is told. A screen is out of sight behind another page or another app. */
export interface ModuleVisibilityProperties {
  screenIsInForeground: boolean;
  /** False behind another page only. */
  isModuleInForeground: boolean;
}

interface ModuleVisibilityProps extends HostProperties {
  children: ReactElement<object>;
  [property: string]: unknown;
}

/**
 * Around every screen's body: hands it all its own properties, and whether the traveller can see the screen. A body
 * that fails says so once its page is in front.
 */
export const ModuleVisibility = ({ children, ...properties }: ModuleVisibilityProps) => {
  const { moduleName, moduleUUID } = properties;
  const [{ isAppInForeground, isModuleInForeground }, setVisibility] = useState({
    isAppInForeground: true,
    isModuleInForeground: true,
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state =>
      setVisibility(current => ({ ...current, isAppInForeground: state === 'active' })),
    );
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    const subscription = hostEvents.addListener('componentVisibilityChanged', event => {
      const isOurs = event.moduleName === moduleName && event.moduleUUID === moduleUUID;
      if (!isOurs || !['foreground', 'background'].includes(event.state)) return;
      setVisibility(current => ({ ...current, isModuleInForeground: event.state === 'foreground' }));
    });
    return () => subscription.remove();
  }, [moduleName, moduleUUID]);

  const visibility: ModuleVisibilityProperties = {
    screenIsInForeground: isAppInForeground && isModuleInForeground,
    isModuleInForeground,
  };
  return (
    <PageInFront value={isModuleInForeground}>
      <CrashBoundary page={moduleName}>
        <ModalGround>{cloneElement(children, { ...properties, ...visibility })}</ModalGround>
      </CrashBoundary>
    </PageInFront>
  );
};

export { ModuleVisibility as withModuleVisibility };
