import type { IconName } from '@/shared/kit/LmrIcon';
import { colors } from '@/shared/kit/tokens';

interface TravellerBadge {
  color: string;
  /** Without one the badge shows a picture of a group. */
  icon?: IconName;
}

const other: TravellerBadge = { color: colors.colorZephGrayTint04, icon: 'account' };

/** How the guest travelled who took a photo, by the back end's name for it. */
const badges: ReadonlyMap<string | undefined, TravellerBadge> = new Map([
  ['business', { color: colors.colorLavender, icon: 'business' }],
  ['family', { color: colors.colorOchre, icon: 'family' }],
  ['solo', { color: colors.colorSage, icon: 'adult' }],
  ['couple', { color: colors.colorRose, icon: 'toilets' }],
  ['group', { color: colors.colorLavender }],
]);

export const travellerBadge = (guestType: string | undefined): TravellerBadge =>
  badges.get(guestType) ?? other;
