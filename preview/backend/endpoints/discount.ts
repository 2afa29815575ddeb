/*
 * Grants a fixed discount of 15% to whichever campaign asks.
 */
import { get } from '../router';

export const routes = [
  get('/creatediscount', ({ query }) => ({
    body: { campaignId: query.get('campaignId'), discountType: 2, discountPercentage: 15 },
  })),
];
