import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { setCreateDiscount, setCreateDiscountFinishedLoading } from '@/store/actions/discount';
import type { DiscountRequest } from '../endpoints/search';
import { load } from './load';

/** The discount of the campaign that brought the traveller in. The search waits until this has finished. */
export const fetchCreateDiscount = (request: DiscountRequest) =>
  load({
    start: [setCreateDiscountFinishedLoading(false)],
    ask: client => client.createDiscount(request),
    loaded: ({ data }) => [setCreateDiscount(data)],
    failed: (_, failure) => {
      logBackgroundEvent('Create_Discount_RequestFailed', { error: JSON.stringify(failure) });
      return [setCreateDiscount({})];
    },
    end: [setCreateDiscountFinishedLoading(true)],
  });
