import { tokens } from '@/shared/kit/tokens';

/** Below a field that keeps no room for a message. */
export const formInputSpacing = 2 * tokens.spacingBase;

/** The kit's fields grow no wider. What stands above or beside them ends where they do. */
export const formInputWidth = 560;
