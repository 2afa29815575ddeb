import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { weakMapMemoize } from 'reselect';
import { culture } from '@/platform/culture';
import { createSelector } from '@/store/createSelector';
import type { Rate, RateReference, RoomDetail } from '@/store/model/prices';
import type { RootState } from '@/store/rootReducer';
import { getHotelName } from '@/store/selectors/hotelContent';
import { getChosenRate, selectDBookPartnerId } from '@/store/selectors/rates';
import type { QueryParameters } from '@/store/slices/queryParameters';
import type { SavedForm } from './savedForm';
import { valueAt } from './valueAt';

/** What the checkout says of a field, under "payment.cardCVV" and the like. */
export interface SavedFieldOptions {
  hidden?: boolean;
  /** Of a hidden field: the path in the whole form whose value it takes. */
  takeValueFrom?: string;
}

export type FormOptions = Record<string, SavedFieldOptions | undefined>;

/** What a booking is made of. `specs` still holds the typed card: only `executeBooking` may send it. */
export interface BookingModel {
  specs: SavedForm;
  meta: { market: string; locale: string; currency: string; redirectId?: string };
  hotelItinerary: Pick<
    QueryParameters,
    'adults' | 'rooms' | 'hotelId' | 'checkinDate' | 'checkoutDate' | 'childrenAges'
  > & { partnerId?: string; hotelName?: string };
  hrefHash?: string;
  href?: RateReference;
  roomDetail?: RoomDetail;
}

/** What goes back to the partner with every answer of the traveller's bank. */
export interface ThreeDsModel {
  partnerId?: string;
  hotelId?: string;
  redirectId?: string;
  pspReference?: string;
  hrefHash?: string;
  href?: RateReference;
}

export const getForm = (state: RootState): SavedForm => state.form;
export const getFormOptions = (state: RootState) => state.formOptions as FormOptions;
/** Before a form is built, every field counts as asked for. */
export const isAskedFor = (options: FormOptions, field: string) =>
  isEmptyObject(options) || (options[field] !== undefined && !options[field].hidden);
export const getCardDetailsList = (state: RootState) =>
  state.saveAndRetrieveCards.cardsInfo.data.cardDetailsList;
export const getPaymentMethod = (state: RootState) => state.payment.paymentMethod;

/** The address that mail about the booking goes to; the partner's configuration says where in the form it stands. */
export const getMainEmailField = (state: RootState) => {
  const path = state.checkoutData.data.clientMapping?.userEmail ?? 'your_details.email';
  return (valueAt(getForm(state), path) as string | undefined) ?? null;
};

const getRedirectId = (state: RootState) => state.redirect.id;
const getQueryParameters = (state: RootState) => state.queryParameters;

/** Forgotten with its form, because the typed card stands in it: `createSelector` would keep the last one for good. */
const bookingModelOf = weakMapMemoize(
  (
    specs: SavedForm,
    stay: QueryParameters,
    redirectId: string | undefined,
    hotelName: string | undefined,
    partnerId: string | undefined,
    rate: Rate | null,
  ): BookingModel => ({
    specs,
    meta: {
      market: culture.market.code,
      locale: culture.fullLocale,
      currency: culture.currencyCode,
      redirectId,
    },
    hotelItinerary: {
      adults: stay.adults,
      rooms: stay.rooms,
      partnerId,
      hotelId: stay.hotelId,
      hotelName,
      checkinDate: stay.checkinDate,
      checkoutDate: stay.checkoutDate,
      childrenAges: stay.childrenAges,
    },
    hrefHash: rate?.hrefHash,
    href: rate?.href,
    roomDetail: rate?.roomDetail,
  }),
);

export const selectBookingModel = (state: RootState): BookingModel =>
  bookingModelOf(
    getForm(state),
    getQueryParameters(state),
    getRedirectId(state),
    getHotelName(state),
    selectDBookPartnerId(state),
    getChosenRate(state),
  );

export const selectPartial3dsModel = createSelector(
  [
    getQueryParameters,
    getRedirectId,
    selectDBookPartnerId,
    getChosenRate,
    (state: RootState) => state.booking.result.pspReference,
  ],
  ({ hotelId }, redirectId, partnerId, rate, pspReference): ThreeDsModel => ({
    partnerId,
    hotelId,
    redirectId,
    pspReference,
    hrefHash: rate?.hrefHash,
    href: rate?.href,
  }),
);
