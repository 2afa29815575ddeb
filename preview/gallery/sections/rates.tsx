import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { PriceBreakdown } from '@/features/HotelsDirectBooking/components/rates/priceBreakdown/PriceBreakdown';
import { TotalCostPriceBreakdown } from '@/features/HotelsDirectBooking/components/rates/priceBreakdown/TotalCostPriceBreakdown';
import { RoomRateCard } from '@/features/HotelsDirectBooking/components/rates/rateCard/RoomRateCard';
import { PolicyItem } from '@/features/HotelsDirectBooking/components/rates/rateDetails/PolicyItem';
import { RateDetails } from '@/features/HotelsDirectBooking/components/rates/rateDetails/RateDetails';
import { requestCulture } from '@/platform/culture';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import type { Prices, Rate, RateGroup, RoomType } from '@/store/model/prices';
import { createTestStore } from '@/store/testing';
import { dateAfter, today } from '../../backend/dates';
import { type GallerySection, PanelSpecimen, Specimen } from '../Section';

const doNothing = () => undefined;
const nights = 3;
const [checkinDate, checkoutDate] = [dateAfter(today(), 30), dateAfter(today(), 30 + nights)];

interface Sample {
  roomType: RoomType;
  group: RateGroup;
  rate: Rate;
}

/** The rates of a sample hotel, with the group and the room that they belong to. */
const useSamples = (hotelId: string): Sample[] => {
  const [samples, setSamples] = useState<Sample[]>([]);
  useEffect(() => {
    const filters = JSON.stringify([{ type: 'price_buckets', ids: [], nightType: 'total' }]);
    const stay = `checkin=${checkinDate}&checkout=${checkoutDate}&adults=2&rooms=1&filters=${filters}`;
    const { market, locale, currency } = requestCulture;
    fetch(`/backend/v41/${market}/${locale}/${currency}/prices/${hotelId}?${stay}`)
      .then(reply => reply.json())
      .then(({ roomTypes = [] }: Prices) =>
        setSamples(
          roomTypes.flatMap(roomType =>
            (roomType.rateGroups ?? []).flatMap(group =>
              group.rates.map(rate => ({ roomType, group, rate })),
            ),
          ),
        ),
      );
  }, [hotelId]);
  return samples;
};

const usual = {
  totalNights: nights,
  hotelsTotalCostUpfrontEnabled: false,
  goToDBook: doNothing,
  openPriceBreakdown: doNothing,
  openCheapestRateInfo: doNothing,
};

/** The ground of a room's card, or of a sheet. */
const Paper = ({ children, isSheet = false }: { children: ReactNode; isSheet?: boolean }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return <View style={isSheet ? styles.sheet : styles.card}>{children}</View>;
};

const sheet = LmrDynamicStyleSheet.create({
  card: { backgroundColor: colors.backgroundColor },
  sheet: { padding: tokens.spacingBase, backgroundColor: colors.backgroundTertiaryColor },
});

const RateCards = ({ samples }: { samples: Sample[] }) => {
  const [first, second] = samples;
  const direct = samples.find(({ rate }) => rate.showDirect);
  const withCard = samples.find(({ rate }) => rate.creditCardText);
  return (
    <>
      <Specimen name="For its group; sold by the hotel; paid by card; total cost; total cost a night" wide>
        {first && (
          <Paper>
            <RoomRateCard {...usual} {...first} />
          </Paper>
        )}
        {direct && (
          <Paper>
            <RoomRateCard {...usual} {...direct} />
          </Paper>
        )}
        {withCard && (
          <Paper>
            <RoomRateCard {...usual} {...withCard} nightType="per" />
          </Paper>
        )}
        {first && (
          <Paper>
            <RoomRateCard {...usual} {...first} hotelsTotalCostUpfrontEnabled />
          </Paper>
        )}
        {direct && (
          <Paper>
            <RoomRateCard {...usual} {...direct} hotelsTotalCostUpfrontEnabled nightType="per" />
          </Paper>
        )}
      </Specimen>
      <Specimen name="Among the rates of its group" wide>
        {first && (
          <Paper>
            <RoomRateCard {...usual} {...first} withExpanded isFirstRate />
          </Paper>
        )}
        {second && (
          <Paper>
            <RoomRateCard {...usual} {...second} withExpanded />
          </Paper>
        )}
      </Specimen>
    </>
  );
};

const Breakdowns = ({ samples, onArrival }: { samples: Sample[]; onArrival: Sample[] }) => {
  const [store] = useState(() => createTestStore({ queryParameters: { checkinDate, checkoutDate } }));
  const { price = {}, cugDeal, partner } = samples[0]?.rate ?? {};
  const surcharges = { content: [{ name: 'City tax {hint}paid at the hotel{/hint}', amount: '£6' }] };
  const FSSInfo = { title: 'Fly, stay, save', text: ['You fly with us,', 'so you stay for less.'] };
  const coupon = { discountType: 2, discountPercentage: 15, discount: '£84' };
  return (
    <Provider store={store}>
      <Specimen name="A members’ price, partly paid on arrival; by the stay, for who also flies" stacked>
        <Paper isSheet>
          <PriceBreakdown prices={price} cugInfo={cugDeal} partnerName={partner?.name} />
        </Paper>
        <Paper isSheet>
          <PriceBreakdown
            showTitle
            showFSSInfo
            prices={{ ...price, daily: [], surcharges }}
            cugInfo={{ ...cugDeal, FSSInfo }}
            couponDeal={coupon}
            partnerName={partner?.name}
          />
        </Paper>
      </Specimen>
      <Specimen name="Total cost: paid in two parts, on arrival with a deposit" stacked>
        <Paper isSheet>
          <TotalCostPriceBreakdown
            nights={nights}
            prices={price}
            cugInfo={cugDeal}
            couponDeal={coupon}
            partnerName={partner?.name}
          />
        </Paper>
        <Paper isSheet>
          <TotalCostPriceBreakdown
            nights={nights}
            prices={{ ...onArrival[0]?.rate.price, isPriceIncludeTaxes: false }}
            guaranteePolicy={onArrival[0]?.rate.guaranteePolicy}
          />
        </Paper>
      </Specimen>
    </Provider>
  );
};

const Content = () => {
  const samples = useSamples('27544008017');
  const onArrival = useSamples('27544008009');
  const cancellation = samples[0]?.rate.rateFeatures?.find(({ key }) => key === 'cancellationPolicy');
  const detailed = samples.at(-1);
  return (
    <>
      <RateCards samples={samples} />
      <Breakdowns samples={samples} onArrival={onArrival} />
      {cancellation && (
        <Specimen name="A policy that changed while it was being booked" stacked>
          <PolicyItem policyItem={cancellation} policyChanged="bad" />
        </Specimen>
      )}
      {detailed && (
        <PanelSpecimen name="Details of a rate" height={1500}>
          <RateDetails rate={detailed.rate} roomType={detailed.roomType} />
        </PanelSpecimen>
      )}
    </>
  );
};

export const rates: GallerySection = { title: 'Rates', Content };
