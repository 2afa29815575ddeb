import { ensureHttps } from '@/shared/ui/ensureHttps';

export const TRIPADVISOR_LINK = 'https://www.tripadvisor.com/';

/** The address of a rating's logo is never loaded: it only tells who rated. */
export const isTripadvisorLogo = (address: string): boolean =>
  ensureHttps(address).startsWith(TRIPADVISOR_LINK);
