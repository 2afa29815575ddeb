import { cloneElement, type ReactElement } from 'react';
import { linkOpener } from '@/platform/linkOpener';

type ExternalLinkProps = {
  url: string;
  onPress?: () => void;
  /** One pressable element. */
  children: ReactElement<{ onPress?: () => void; accessibilityRole?: string }>;
};

/** Addresses come from outside; any other kind could start an app or a call unasked. */
const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/** A press on its child opens the address outside the app. */
export const ExternalLink = ({ url, onPress, children }: ExternalLinkProps) =>
  cloneElement(children, {
    accessibilityRole: 'link',
    onPress: () => {
      if (isWebAddress(url)) linkOpener.openUrl(url);
      onPress?.();
    },
  });
