/*
 * Shows room rates as cards, price breakdowns, a changed policy and a details panel, from the
 * sample rates of two hotels. Content loads both lists and passes them down; the cards and
 * breakdowns pick the rates that fit their specimen. A list may lack a suitable rate, so what
 * depends on one is either guarded or falls back to empty values. The breakdowns alone are given a
 * store here, holding the dates of the stay.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { PriceBreakdown } from '@/features/HotelsDirectBooking/components/rates/priceBreakdown/PriceBreakdown';
import { TotalCostPriceBreakdown } from '@/features/HotelsDirectBooking/components/rates/priceBreakdown/TotalCostPriceBreakdown';
import { RoomRateCard } from '@/features/HotelsDirectBooking/components/rates/rateCard/RoomRateCard';
import { PolicyItem } from '@/features/HotelsDirectBooking/components/rates/rateDetails/PolicyItem';
import { RateDetails } from '@/features/HotelsDirectBooking/components/rates/rateDetails/RateDetails';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import { createTestStore } from '@/store/testing';
import { type GallerySection, PanelSpecimen, Specimen } from '../Section';
import { checkinDate, checkoutDate, nights, type SampleRate, useSampleRates } from '../sampleRates';

const doNothing = () => undefined;
/**
 * Spread first into the cards, so that a prop written later wins: hotelsTotalCostUpfrontEnabled is
 * false here and turned on by the two total-cost cards.
 */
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

/**
 * The sheet variant adds padding and a tertiary ground, while the card variant leaves spacing to
 * the card itself.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: { backgroundColor: colors.backgroundColor },
  sheet: { padding: tokens.spacingBase, backgroundColor: colors.backgroundTertiaryColor },
});

const RateCards = ({ samples }: { samples: SampleRate[] }) => {
  // Destructuring a short list gives undefined for what is missing, hence the check before each
  // card.
  const [first, second] = samples;
  // The first match is taken here and for withCard, so both may be the same rate, or the same as
  // first.
  const direct = samples.find(({ rate }) => rate.showDirect);
  const withCard = samples.find(({ rate }) => rate.creditCardText);
  // The five cards stand in the order of the specimen's label. A missing sample drops its card and
  // the following ones move up, so position alone doesn't tell which case is on show.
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

const Breakdowns = ({ samples, onArrival }: { samples: SampleRate[]; onArrival: SampleRate[] }) => {
  // The initialiser function makes one store and keeps it across renders; calling createTestStore
  // directly in the body would build a new one each time.
  const [store] = useState(() => createTestStore({ queryParameters: { checkinDate, checkoutDate } }));
  // With no sample yet, price becomes an empty object while cugDeal and partner stay undefined, so
  // the breakdowns still render.
  const { price = {}, cugDeal, partner } = samples[0]?.rate ?? {};
  // Used by the second breakdown, which also empties daily. Both are written after the spread of
  // price and so replace whatever the sample holds.
  const surcharges = { content: [{ name: 'City tax {hint}paid at the hotel{/hint}', amount: '£6' }] };
  // Merged into cugDeal for the second breakdown; if cugDeal is undefined, the spread adds nothing
  // and FSSInfo is the sole entry.
  const FSSInfo = { title: 'Fly, stay, save', text: ['You fly with us,', 'so you stay for less.'] };
  // The £84 is a fixed text and isn't worked out as 15 percent of the sample's price, so the
  // figures needn't agree with each other.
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
  const samples = useSampleRates('27544008017');
  // A second hotel supplies the price and guarantee policy for the last total-cost breakdown,
  // which forces isPriceIncludeTaxes to false after spreading the price.
  const onArrival = useSampleRates('27544008009');
  // Undefined when there is no sample, no feature list or no such feature; the policy specimen is
  // then left out.
  const cancellation = samples[0]?.rate.rateFeatures?.find(({ key }) => key === 'cancellationPolicy');
  // The last sample, so that the details differ from the first card when there is more than one;
  // at(-1) gives undefined for an empty list.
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
