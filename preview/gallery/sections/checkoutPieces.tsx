/*
 * Lays out the parts of the checkout screen around the form: price footers, room summary, banners,
 * legal text, the price breakdown and the popup shown on leaving. Sample rates are loaded first,
 * and the parts that need a rate wait for them inside a Journey, whose test store is filled from
 * the same samples. Two Journeys are used because the total cost setting is read from the store
 * and differs between them. The banners, the legal text and the popup don't depend on the rates
 * and are rendered at once.
 */
import { checkoutInfo } from '@preview/backend/checkoutForm';
import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { ConfidenceMessagesCarousel } from '@/features/HotelsDirectBooking/scenes/Checkout/banners/ConfidenceMessagesCarousel';
import { PolicyChangeBanner } from '@/features/HotelsDirectBooking/scenes/Checkout/banners/PolicyChangeBanner';
import { RatePriceDropBanner } from '@/features/HotelsDirectBooking/scenes/Checkout/banners/RatePriceDropBanner';
import { CheckoutPriceFooter } from '@/features/HotelsDirectBooking/scenes/Checkout/footer/CheckoutPriceFooter';
import type { FooterProps } from '@/features/HotelsDirectBooking/scenes/Checkout/footer/footerProps';
import { PriceBreakdownSheet } from '@/features/HotelsDirectBooking/scenes/Checkout/footer/PriceBreakdownSheet';
import { RetainPopup } from '@/features/HotelsDirectBooking/scenes/Checkout/leave/RetainPopup';
import { LegalAgreementsText } from '@/features/HotelsDirectBooking/scenes/Checkout/legal/LegalAgreementsText';
import { CheckoutPaymentDetail } from '@/features/HotelsDirectBooking/scenes/Checkout/roomCard/CheckoutPaymentDetail';
import { CheckoutRoomSummaryCard } from '@/features/HotelsDirectBooking/scenes/Checkout/roomCard/CheckoutRoomSummaryCard';
import type { SheetName, StepSheet } from '@/features/HotelsDirectBooking/scenes/Checkout/step/stepSheet';
import { requestCulture } from '@/platform/culture';
import { LmrButton } from '@/shared/kit/LmrButton';
import type { Rate } from '@/store/model/prices';
import { createTestStore } from '@/store/testing';
import { Opener } from '../Opener';
import { type GallerySection, PanelSpecimen, Specimen } from '../Section';
import { checkinDate, checkoutDate, type SampleRate, useSampleRates } from '../sampleRates';

const doNothing = () => undefined;

const { legalAgreements } = checkoutInfo('staylark', requestCulture);

type JourneyProps = { samples: SampleRate[]; hotelsTotalCostUpfrontEnabled?: boolean; children: ReactNode };

/** What the pieces read by themselves. */
const Journey = ({ samples, hotelsTotalCostUpfrontEnabled = false, children }: JourneyProps) => {
  // The initialiser runs once per mount, so later changes to samples or to the flag don't reach
  // the store. Content mounts a Journey only when its rates are there, which keeps the store from
  // being created with an empty list of room types.
  const [store] = useState(() =>
    createTestStore({
      queryParameters: { checkinDate, checkoutDate, adults: 2, rooms: 1 },
      config: { hotelsTotalCostUpfrontEnabled },
      hotelPrices: { prices: { roomTypes: samples.map(({ roomType }) => roomType) } },
      checkoutData: { data: { steps: [], legalAgreements } },
    }),
  );
  return <Provider store={store}>{children}</Provider>;
};

/**
 * Holds which sheet is open, null meaning none, in the shape the footer and the payment detail
 * expect. Each component that calls it has its own state, so opening a sheet in one specimen
 * leaves the others closed.
 */
const useSheet = (): StepSheet => {
  const [shown, setShown] = useState<SheetName | null>(null);
  return { shown, open: setShown, close: () => setShown(null) };
};

const next = { title: 'Next', hasLock: false, isDisabled: false, onPress: doNothing };
/**
 * Spreads the button above, so the two differ in title and lock only.
 */
const book = { ...next, title: 'Book now', hasLock: true };

/**
 * Fills in the footer's required props so that a specimen names just what sets it apart. The
 * button follows the step: 1 gives the booking button, any other value or none the Next button. As
 * the props are spread last, whatever the caller passes wins, which is how the disabled booking
 * button gets in.
 */
const Footer = (props: Partial<FooterProps> & { rate: Rate }) => (
  <CheckoutPriceFooter
    hasPriceDropped={false}
    currentStep={0}
    analyticsEventPrefix="Hotels_Checkout_YourDetails"
    button={props.currentStep === 1 ? book : next}
    sheet={useSheet()}
    {...props}
  />
);

const Footers = ({ rate, onArrival }: { rate: Rate; onArrival: Rate }) => {
  // A copy, so the plain footers in the same specimen keep the rate without the drop. The lower
  // total is a ready-made string, and hasPriceDropped has to be passed along with it below.
  const dropped = { ...rate, dropPrice: { totalWithTaxes: '£1,240' } };
  return (
    <>
      <Specimen name="Next, after a price drop; book; not yet" wide>
        <Footer rate={rate} />
        <Footer rate={dropped} hasPriceDropped />
        <Footer rate={rate} currentStep={1} />
        <Footer rate={rate} currentStep={1} button={{ ...book, isDisabled: true }} />
      </Specimen>
      <Specimen name="Paid on arrival, with a deposit: next, book" wide>
        <Footer rate={onArrival} />
        <Footer rate={onArrival} currentStep={1} />
      </Specimen>
    </>
  );
};

/**
 * Shows three payment splits, each with the footer of both steps, and then the same three again as
 * heads of the payment step. The labels are picked by index, so their order must match that of the
 * rates: index 0 is inOnePart and reads 'paid at once'.
 */
const TotalCostFooters = ({ rate, onArrival }: { rate: Rate; onArrival: Rate }) => {
  // Both the rate and its price are copied before payOnArrival is cleared. Changing the nested
  // price in place would also alter the rate shown as 'in two parts'.
  const inOnePart = { ...rate, price: { ...rate.price, payOnArrival: undefined } };
  return (
    <>
      {[inOnePart, rate, onArrival].map((each, index) => (
        <Specimen
          key={index}
          name={`Total cost: ${['paid at once', 'in two parts', 'with a deposit'][index]}`}
          wide
        >
          <Footer rate={each} />
          <Footer rate={each} currentStep={1} />
        </Specimen>
      ))}
      <Specimen name="Head of the payment step: paid at once, in two parts, with a deposit" wide>
        {[inOnePart, rate, onArrival].map((each, index) => (
          <PaymentDetail key={index} rate={each} />
        ))}
      </Specimen>
    </>
  );
};

/**
 * A component of its own because useSheet is a hook and can't be called inside the map callback
 * above; this way each entry also has its own sheet state.
 */
const PaymentDetail = ({ rate }: { rate: Rate }) => <CheckoutPaymentDetail rate={rate} sheet={useSheet()} />;

const message = (type: string, icon: string, text: string) => ({ type, icon, text });
/**
 * The braces mark the stretch to be emphasised and are part of the text handed to the carousel.
 */
const noFee = message('creditCard', 'thumbs-up', '{strong}No card fee{/strong} with any card you choose');
const freeCancel = message('freeCancel', 'hotel-flexible', 'Cancel for {strong}free{/strong} until 10 June');

/**
 * Shows the carousel with one, two and one long message, then the notices. The notice of worse
 * terms and that of the lower price can be dismissed; the one of better terms is always shown,
 * since its onDismiss does nothing.
 */
const Banners = () => {
  const [hasDropped, setHasDropped] = useState(true);
  const [hasChanged, setHasChanged] = useState(true);
  return (
    <>
      <Specimen name="One message; two in turns; long" wide>
        <ConfidenceMessagesCarousel confidenceMessages={[noFee]} />
        <ConfidenceMessagesCarousel confidenceMessages={[freeCancel, noFee]} />
        <ConfidenceMessagesCarousel
          confidenceMessages={[
            message('staff', 'thumbs-up', 'Guests praise the staff, the breakfast on the roof and the quiet'),
          ]}
        />
      </Specimen>
      <Specimen name="Dearer terms, better terms, a lower price" wide>
        <PolicyChangeBanner
          show={hasChanged}
          type="bad"
          readMore={doNothing}
          onDismiss={() => setHasChanged(false)}
        />
        <PolicyChangeBanner show type="good" readMore={doNothing} onDismiss={doNothing} />
        <RatePriceDropBanner show={hasDropped} onDismiss={() => setHasDropped(false)} />
      </Specimen>
      <Specimen name="Once more">
        <LmrButton
          title="Tell the news again"
          type="secondary"
          onPress={() => {
            // Both flags are set again together, so the button brings back whichever of the two
            // notices was dismissed and has no visible effect if neither was.
            setHasDropped(true);
            setHasChanged(true);
          }}
        />
      </Specimen>
    </>
  );
};

/**
 * The popup's open state lives in Opener, which passes it in along with a way to close it. Going
 * back does nothing here, so the gallery stays where it is.
 */
const Leaving = () => (
  <Specimen name="Leaving">
    <Opener title="Leave the checkout">
      {(isOpen, close) => (
        <RetainPopup
          isRetainPopupOpen={isOpen}
          setRetainPopup={close}
          navigateBack={doNothing}
          analyticsEventPrefix="Hotels_Checkout_YourDetails"
        />
      )}
    </Opener>
  </Specimen>
);

/**
 * Gathers rates from two hotels and picks the ones that the specimens need. Nothing that takes a
 * rate is rendered until all three are found, whereas the rest appears straight away.
 */
const Content = () => {
  const samples = useSampleRates('27544008017');
  const samplesOnArrival = useSampleRates('27544008009');
  // Both may be undefined while the list is empty or has a single entry, which is why they are
  // checked before use.
  const [first, second] = samples;
  // Takes the first rate that has a guarantee policy. If the second hotel offers none this stays
  // undefined, and both Journeys are left out, including the specimens that use only the first
  // hotel's rates.
  const onArrival = samplesOnArrival.find(({ rate }) => rate.guaranteePolicy)?.rate;
  return (
    <>
      {first && second && onArrival && (
        <>
          <Journey samples={samples}>
            <Specimen name="Head of the guest’s details; without photo and features" wide>
              <CheckoutRoomSummaryCard rate={second.rate} onPress={doNothing} />
              <CheckoutRoomSummaryCard
                rate={{ ...first.rate, roomId: 'gone', rateFeatures: [], partner: undefined }}
                onPress={doNothing}
              />
            </Specimen>
            <Footers rate={first.rate} onArrival={onArrival} />
            <PanelSpecimen name="Price breakdown" height={420}>
              <Breakdown rate={first.rate} />
            </PanelSpecimen>
          </Journey>
          <Journey samples={samples} hotelsTotalCostUpfrontEnabled>
            <TotalCostFooters rate={first.rate} onArrival={onArrival} />
          </Journey>
        </>
      )}
      <Banners />
      <Specimen name="What the traveller agrees to" stacked>
        {legalAgreements && (
          <LegalAgreementsText legalAgreements={legalAgreements} onLinkClicked={doNothing} />
        )}
      </Specimen>
      <Leaving />
    </>
  );
};

/**
 * The sheet's state is fixed at priceBreakdown and its handlers do nothing, so the breakdown stays
 * open inside its panel and can't be closed.
 */
const Breakdown = ({ rate }: { rate: Rate }) => (
  <PriceBreakdownSheet
    rate={rate}
    hasPriceDropped={false}
    currentStep={0}
    analyticsEventPrefix=""
    button={next}
    sheet={{ shown: 'priceBreakdown', open: doNothing, close: doNothing }}
  />
);

/**
 * Content is passed as a component and not called here, so its hooks run when the gallery renders
 * it.
 */
export const checkoutPieces: GallerySection = { title: 'Checkout pieces', Content };
