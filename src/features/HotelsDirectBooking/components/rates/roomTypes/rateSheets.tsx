/*
 * Builds the content of the three sheets that a rate can open: two kinds of price breakdown, and
 * the details with their book bar. The builders are plain functions called from press handlers,
 * where hooks are not allowed, so whatever must follow the store sits in components within the
 * content. NewestRate is the link: it takes the rate as it was when the sheet opened and hands its
 * newest record to a render function, or the old one if the store finds none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import type { Rate, RoomType } from '@/store/model/prices';
import { getNightType, getPolicyInfo } from '@/store/selectors/prices';
import { getNewestRate } from '@/store/selectors/rates';
import { getStayNights } from '@/store/selectors/stayDates';
import type { SheetContent } from '../../page/ContentSheet';
import { cugDealOf } from '../cugDealOf';
import { PriceBreakdown, priceBreakdownHeight } from '../priceBreakdown/PriceBreakdown';
import { TotalCostPriceBreakdownContainer } from '../priceBreakdown/TotalCostPriceBreakdownContainer';
import { RateDetails } from '../rateDetails/RateDetails';
import { SheetScrollView } from '../rateDetails/SheetScrollView';
import { RateDetailsBookBar } from './RateDetailsBookBar';
import { SheetSelectButton } from './SheetSelectButton';

/** What both breakdowns are told of a rate. */
const dealsOf = (rate: Rate) => ({
  cugInfo: cugDealOf(rate),
  couponDeal: rate.couponDeal,
  partnerName: rate.partner?.name,
});

/**
 * The children are a function, so that they are drawn again with each newer record.
 */
type NewestRateProps = { rate: Rate; children: (rate: Rate) => ReactNode };

/** Newer prices may arrive while a sheet is open: what it shows is what the booking will cost. */
const NewestRate = ({ rate, children }: NewestRateProps) =>
  children(useAppSelector(state => getNewestRate(state, rate)) ?? rate);

/**
 * The button stands below the scroll view and stays in reach while the breakdown scrolls. If the
 * newest record has no price, the breakdown is empty but the button remains.
 */
export const priceBreakdownSheet = (rate: Rate, onSelect: () => void): SheetContent => ({
  title: translate('hdb_bottom_sheet_price_breakdown'),
  height: priceBreakdownHeight,
  content: (
    <>
      <SheetScrollView>
        <NewestRate rate={rate}>
          {newest => newest.price && <PriceBreakdown prices={newest.price} {...dealsOf(newest)} />}
        </NewestRate>
      </SheetScrollView>
      <View style={styles.select}>
        <SheetSelectButton spinnerLocation="availableDeal" onSelect={onSelect} />
      </View>
    </>
  ),
});

/**
 * Takes no onSelect and has no button, unlike the other breakdown. BookableRate opens it instead
 * of that one when the total cost is to be shown upfront.
 */
export const totalCostSheet = (rate: Rate): SheetContent => ({
  title: translate('hdb_bottom_sheet_price_breakdown'),
  height: '90%',
  content: (
    <SheetScrollView>
      <NewestRate rate={rate}>
        {newest =>
          newest.price && (
            <TotalCostPriceBreakdownContainer
              prices={newest.price}
              guaranteePolicy={newest.guaranteePolicy}
              {...dealsOf(newest)}
            />
          )
        }
      </NewestRate>
    </SheetScrollView>
  ),
});

/**
 * NewestRate encloses the details and the bar together, so both show the same record of the rate.
 */
export const rateDetailsSheet = (rate: Rate, roomType: RoomType, onSelect: () => void): SheetContent => ({
  title: translate('hdb_title_rateDetails'),
  height: '90%',
  content: (
    <NewestRate rate={rate}>
      {newest => <RateToBook rate={newest} roomType={roomType} onSelect={onSelect} />}
    </NewestRate>
  ),
});

/**
 * The rate is already the newest one here; the room type is still that of the moment the sheet was
 * opened.
 */
type RateToBookProps = { rate: Rate; roomType: RoomType; onSelect: () => void };

/**
 * A component and not part of the builder, because it reads the store with hooks. The details fill
 * the height that the bar leaves; with 0 nights the bar is left out and they take it all.
 */
const RateToBook = ({ rate, roomType, onSelect }: RateToBookProps) => {
  const childrenAndExtraBed = useAppSelector(({ hotelStatic }) => hotelStatic.hotel.childrenAndExtraBed);
  const nightType = useAppSelector(getNightType);
  const totalNights = useAppSelector(getStayNights);
  // Read from the state alone, so it does not depend on which rate the sheet shows.
  const policyInfo = useAppSelector(getPolicyInfo);
  return (
    <>
      <RateDetails rate={rate} roomType={roomType} childrenAndExtraBed={childrenAndExtraBed} />
      {totalNights > 0 && (
        <RateDetailsBookBar
          price={rate.price}
          policyInfo={policyInfo}
          nightType={nightType}
          totalNights={totalNights}
          onSelect={onSelect}
        />
      )}
    </>
  );
};

/**
 * Only the price breakdown needs this padding: the book bar of the details brings its own.
 */
const styles = StyleSheet.create({
  select: { paddingHorizontal: tokens.spacingBase, paddingVertical: tokens.spacingMd },
});
