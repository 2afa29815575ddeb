import { shouldPernightWithNightType } from '@/platform/money';
import { translate } from '@/shared/translations/translate';
import type { NightType } from '@/store/model/filters';
import type { Price } from '@/store/model/prices';

/** Beside the price that the traveller compares by, the other one: of a night, or of the whole stay. */
export const otherPrice = (
  { perNight, total }: Price,
  nightType: NightType | undefined,
  nights: number,
): string | undefined => {
  if (nights === 1) return undefined;
  if (!shouldPernightWithNightType(nightType)) {
    return perNight && `${perNight} ${translate('hdb_dayview_hotel_card_a_night')}`;
  }
  if (!total) return undefined;
  return nights < 9
    ? translate(`hdb_dayview_hotel_card_total_price_for_${nights}_nights`, total)
    : translate('hdb_dayview_hotel_card_total_price_for_X_nights', total, nights);
};
