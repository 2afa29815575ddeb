import { tokens } from '@/shared/kit/tokens';

/** Below a field that keeps no room for a message. */
export const formInputSpacing = 2 * tokens.spacingBase;
