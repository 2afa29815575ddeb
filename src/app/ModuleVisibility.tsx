import { cloneElement, type ReactElement, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { ModalGround } from '@/shared/kit/ModalInTurn';
import { PageInFront } from '@/shared/kit/pageInFront';
import { CrashBoundary } from './CrashBoundary';
import type { HostProperties } from './payloads';
import { useHostTurns } from './useHostTurns';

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

  useHostTurns(properties, isInFront =>
    setVisibility(current => ({ ...current, isModuleInForeground: isInFront })),
  );

  const visibility: ModuleVisibilityProperties = {
    screenIsInForeground: isAppInForeground && isModuleInForeground,
    isModuleInForeground,
  };
  return (
    <PageInFront value={isModuleInForeground}>
      <CrashBoundary page={properties.moduleName}>
        <ModalGround>{cloneElement(children, { ...properties, ...visibility })}</ModalGround>
      </CrashBoundary>
    </PageInFront>
  );
};

export { ModuleVisibility as withModuleVisibility };
