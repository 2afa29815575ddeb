import { linkOpener } from '@/platform/linkOpener';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { goToSite } from '@/store/actions/common';
import type { RateItem } from '@/store/model/prices';
import type { AppThunk } from '@/store/types';

/** Leaves for the partner's own site with one of its offers. */
export const goToPartner =
  (rate: RateItem): AppThunk =>
  dispatch => {
    dispatch(goToSite(rate.partnerName, rate));
    linkOpener.openUrl(ensureHttps(rate.deeplink ?? ''));
  };
