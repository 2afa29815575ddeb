import type { Rate } from '@/store/model/prices';

/** The back end has two names for the discount of a closed user group. */
export const cugDealOf = ({ cugDeal, cugRate }: Rate) => cugDeal ?? cugRate;
