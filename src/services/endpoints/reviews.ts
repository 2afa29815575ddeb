/*
 * Builds the calls for guest reviews and for translated texts: one factory for the reviews, their
 * helpful marks and their translations, another for a hotel's description and policies. No call
 * here has a body, so all that it asks lies in the address, the query and the headers. Nothing is
 * remembered between calls; the position in a list of reviews, for one, comes from the caller each
 * time.
 */
import type {
  DescriptionTranslation,
  PolicyTranslation,
  Review,
  ReviewsResults,
} from '@/store/model/reviews';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';
import type { CancelToken } from '../http';
import { always, encoded, path } from './address';
import type { Backend } from './backend';
import type { Culture } from './culture';

export interface ReviewsRequest extends Culture {
  hotelId?: string;
  /** Reviews already loaded. */
  offset: number;
  /** "" for none. */
  filters: string;
  limit?: number;
}

export interface ReviewLikeRequest extends Culture {
  hotelId?: string;
  partner?: string;
  reviewId: string;
  partnerReviewId?: string;
  /** 1 marks the review as helpful, 0 takes the mark back. */
  operationType: 0 | 1;
}

/** The new count of helpful votes, or why there is none. */
type ReviewLikeReply = number | string | { error?: unknown };

/** The older way to ask, by the review's own id. */
export interface ReviewTranslationRequest extends Culture {
  reviewId: string;
  targetLocale: string;
}

/**
 * The inherited `locale` belongs to the culture. Which languages to translate between is told by
 * the two fields of their own.
 */
export interface NewReviewTranslationRequest extends Culture {
  partnerReviewId: string;
  partner: string;
  targetLocale: string;
  /** The review's own locale. */
  sourceLocale: string;
}

/**
 * Leaves out the culture's `locale`, because `getDescriptionTranslation` fills it with the target
 * locale.
 */
export interface DescriptionTranslationRequest extends Omit<Culture, 'locale'> {
  /** The hotel's id. */
  entityId: string;
  originalLocale: string;
  targetLocale: string;
}

interface DescriptionTranslationReply extends DescriptionTranslation {
  /**
   * A call that resolves may still bring an error, so this has to be looked at before the text is
   * used.
   */
  error?: string;
}

/**
 * Has no field for the target language: apart from the original locale, the culture's `locale` is
 * the only one that it carries.
 */
export interface PolicyTranslationRequest extends Culture {
  originalLocale: string;
  hotelId: string;
  /** The policy's `key`. */
  policyType: string;
}

export const reviewEndpoints = ({ send, buildHeaders }: Backend) => ({
  // The offset counts reviews, not pages: with 20 loaded, the next call passes 20. The cancel
  // token stands before the search id here, but after it in the hotel calls.
  getReviews: async (
    request: ReviewsRequest,
    travellerId: string,
    travellerContext: string,
    cancelToken?: CancelToken,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ) =>
    send<ReviewsResults>({
      culture: request,
      endpoint: path`/reviews/${request.hotelId}`,
      query: always({ offset: request.offset, filters: request.filters, isEnableNewFilterForReview: true }),
      headers: buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
      cancelToken,
    }),

  // Changes a vote although it sends only a query. The reply may be a number, a text or an object
  // with an error, so a caller should check its type before showing it as a count.
  getReviewLike: async (request: ReviewLikeRequest, travellerId: string, travellerContext: string) =>
    send<ReviewLikeReply>({
      culture: request,
      endpoint: '/reviews/helpful',
      query: always({
        hotelId: request.hotelId,
        partnerReviewId: request.partnerReviewId,
        partner: request.partner,
        operationType: request.operationType,
      }),
      headers: buildHeaders({ travellerId, travellerContext }),
    }),

  // The target locale comes before the source: review "77" of partner "P" from en-GB into de-DE
  // gives "/translations/77/P/de-DE/en-GB". Both are texts, so the compiler won't notice a swap.
  // The reply is only part of a review and can't simply take the place of the whole one.
  getNewReviewTranslations: async (
    request: NewReviewTranslationRequest,
    travellerId: string,
    travellerContext: string,
    cancelToken?: CancelToken,
    searchId?: string,
    gatewayServedBy?: GatewayServedBy,
  ) =>
    send<Partial<Review>>({
      culture: request,
      endpoint: path`/translations/${request.partnerReviewId}/${request.partner}/${request.targetLocale}/${request.sourceLocale}`,
      headers: buildHeaders({ travellerId, travellerContext, gatewayServedBy, searchId }),
      cancelToken,
    }),
});

export const translationEndpoints = ({ send, buildHeaders }: Backend) => ({
  // The target locale is used twice, as the culture's locale and in the query. For a text from
  // en-GB into de-DE, the culture says de-DE.
  getDescriptionTranslation: async (
    { market, currency, entityId, originalLocale, targetLocale }: DescriptionTranslationRequest,
    travellerId: string,
    travellerContext: string,
  ) =>
    send<DescriptionTranslationReply>({
      culture: { market, locale: targetLocale, currency },
      endpoint: '/translations/description',
      query: always({ entityId, originalLocale, targetLocale }),
      headers: buildHeaders({ travellerId, travellerContext }),
    }),

  // The culture's three fields are taken out so that they aren't repeated in the query. All the
  // rest goes to `encoded`, even fields that the type doesn't name, so a caller should pass an
  // object with nothing extra.
  getHotelPolicyTranslation: async (
    { market, locale, currency, ...parameters }: PolicyTranslationRequest,
    travellerId: string,
    travellerContext: string,
  ) =>
    send<PolicyTranslation>({
      culture: { market, locale, currency },
      endpoint: '/policyTranslation/',
      query: encoded(parameters),
      headers: buildHeaders({ travellerId, travellerContext }),
    }),
});
