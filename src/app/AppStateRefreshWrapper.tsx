import type { ReactNode } from 'react';

interface AppStateRefreshWrapperProps {
  /** What to do after a long sleep of the app. Nothing calls it yet. */
  wakeUpWith?: () => void;
  children: ReactNode;
}

export const AppStateRefreshWrapper = ({ children }: AppStateRefreshWrapperProps) => children;
