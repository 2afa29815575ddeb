import { shouldPernightWithNightType } from '@/platform/money';
import { translate } from '@/shared/translations/translate';
import type { NightType } from '@/store/model/filters';
import type { Price } from '@/store/model/prices';

/** Rates are compared by what a night costs or by what the stay costs, as the traveller's price filter says. */
export const shownPrice = (price: Price | undefined, nightType?: NightType) =>
  shouldPernightWithNightType(nightType) ? price?.perNight : price?.total;

/** What the shown price is for. */
export const priceUnit = (nightType: NightType | undefined, totalNights: number) =>
  translate(
    totalNights === 1 || shouldPernightWithNightType(nightType)
      ? 'hdb_dayview_hotel_card_a_night'
      : 'hdb_dayview_hotel_card_total',
  );
