/*
 * Reports the price a traveller selected as one 'HotelPricesAction' event. The selection is split
 * in two: fields that already have the schema's types pass untouched, and the looser ones become
 * integers, enum members or money in one shared currency. Both halves meet again in
 * priceSelectedInfo, beside the origin and device.
 */
import { harmless } from '@/analytics/harmless';
import type { MiniEvent } from '@/analytics/schema/miniEvent';
import { sendMiniEvent } from './sendMiniEvent';
import { currentPlatform, cutPrice, lookUp, type Numeric, type Text, toInteger } from './values';
import { ClickAreaEnum, CugTypeEnum } from './valueTables';

type PriceSelectedInfo = NonNullable<MiniEvent<'hotel_prices', 'HotelPricesAction'>['priceSelectedInfo']>;

export interface PriceSelected
  extends Pick<
    PriceSelectedInfo,
    | 'pageName'
    | 'partnerId'
    | 'partnerRanking'
    | 'roomName'
    | 'isDbook'
    | 'isLowest'
    | 'isAmenityAreaAvailable'
    | 'positiveAmenityValues'
    | 'isCugAreaAvailable'
    | 'hasCug'
    | 'cugPercentage'
    | 'hasRedirect'
    | 'searchId'
    | 'correlationId'
  > {
  hotelId?: Numeric;
  /** In any letters: "main_cta_card". */
  clickArea?: Text;
  price?: Numeric;
  basePrice?: Numeric;
  taxFee?: Numeric;
  /** The price less the lowest one. */
  priceVsCheapest?: Numeric;
  cugType?: Text;
}

/**
 * A missing or empty area is reported as unset, while "main_cta_card" is looked up as
 * "MAIN_CTA_CARD" and has no fallback if unknown.
 */
const clickAreaOf = (area: Text) =>
  area ? lookUp(ClickAreaEnum, area.toUpperCase()) : ClickAreaEnum.UNSET_CLICK_AREA;

export const HotelPricesActionEvents = harmless({
  logPriceSelected: (
    trafficSource: Text,
    impressionId: Text,
    selected: PriceSelected,
    currency: Text,
  ): void => {
    // A field not named here stays in asGiven and is sent unconverted, so a new loose field must
    // be taken out here too.
    const { hotelId, clickArea, price, basePrice, taxFee, priceVsCheapest, cugType, ...asGiven } = selected;
    sendMiniEvent('hotel_prices', 'HotelPricesAction', {
      trafficSource,
      impressionId,
      device: currentPlatform(),
      priceSelectedInfo: {
        ...asGiven,
        hotelId: toInteger(hotelId),
        clickArea: clickAreaOf(clickArea),
        price: cutPrice(price, currency),
        basePrice: cutPrice(basePrice, currency),
        taxFees: cutPrice(taxFee, currency),
        priceVsCheapest: cutPrice(priceVsCheapest, currency),
        cugType: lookUp(CugTypeEnum, cugType?.toUpperCase()),
      },
    });
  },
});
