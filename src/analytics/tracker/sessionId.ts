import { createUuid } from '@/platform/uuid';

/** Ties together what one run of the app reports: all its stores, requests and replies. */
export const sessionId = createUuid();
