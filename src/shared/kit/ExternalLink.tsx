/*
 * Gives its child the role of a link and a guarded press handler, which opens web addresses only
 * and then calls `onPress` whether or not anything was opened.
 */
import { cloneElement, type ReactElement } from 'react';
import { isWebAddress } from '@/platform/isWebAddress';
import { linkOpener } from '@/platform/linkOpener';
import { DOUBLE_TAP, usePressGuard } from './pressGuard';

type ExternalLinkProps = {
  url: string;
  onPress?: () => void;
  /** One pressable element. */
  children: ReactElement<{ onPress?: () => void; accessibilityRole?: string }>;
};

/** A press on its child opens the address outside the app. */
export const ExternalLink = ({ url, onPress, children }: ExternalLinkProps) => {
  const guardPress = usePressGuard(DOUBLE_TAP);
  const open = () => {
    if (isWebAddress(url)) linkOpener.openUrl(url);
    onPress?.();
  };
  // The clone's props replace the child's own `onPress` and role; pass a handler to `ExternalLink`
  // instead.
  return cloneElement(children, { accessibilityRole: 'link', onPress: () => guardPress(open) });
};
