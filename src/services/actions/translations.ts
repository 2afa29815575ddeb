/*
 * Requests translations of reviews, of a hotel's description and of its policy. Each function
 * hands `load` a set of callbacks that turn a reply or a failure into store actions. The two
 * review requests take a canceller from their caller and pass its token on to the client, while
 * the other two take none. A failed review translation is reported as an empty object without a
 * message, whereas description and policy have error actions of their own.
 */
import {
  cleanHotelPolicyTranslation,
  cleanHotelPolicyTranslationError,
  clearDescriptionTranslation,
  setDescriptionTranslation,
  setDescriptionTranslationError,
  setDescriptionTranslationFinishedLoading,
  setHotelPolicyTranslation,
  setHotelPolicyTranslationError,
  setHotelPolicyTranslationFinishedLoading,
  setNewReviewTranslations,
  setNewReviewTranslationsLoading,
  setReviewTranslations,
} from '@/store/actions/reviews';
import type {
  DescriptionTranslationRequest,
  NewReviewTranslationRequest,
  PolicyTranslationRequest,
  ReviewTranslationRequest,
} from '../endpoints/reviews';
import type { RequestCanceller } from '../RequestCanceller';
import { load, type NewestRequests } from './load';

export const getReviewTranslations = (request: ReviewTranslationRequest, canceller: RequestCanceller) =>
  load({
    canceller,
    ask: (client, _, cancelToken) => client.getReviewTranslations(request, cancelToken),
    loaded: ({ data }) => [setReviewTranslations(data)],
    failed: () => [setReviewTranslations({})],
  });

export const getNewReviewTranslations = (
  request: NewReviewTranslationRequest,
  canceller: RequestCanceller,
) => {
  // Both loading actions carry this id, so the flag raised at the start and the one lowered at the
  // end belong to the same review.
  const { partnerReviewId } = request;
  return load({
    canceller,
    start: [setNewReviewTranslationsLoading({ partnerReviewId, isLoading: true })],
    ask: (client, _, cancelToken) => client.getNewReviewTranslations(request, cancelToken),
    loaded: ({ data }) => [setNewReviewTranslations(data)],
    failed: () => [setNewReviewTranslations({})],
    end: [setNewReviewTranslationsLoading({ partnerReviewId, isLoading: false })],
  });
};

export const getHotelDescriptionTranslation = (request: DescriptionTranslationRequest) =>
  load({
    start: [clearDescriptionTranslation(), setDescriptionTranslationFinishedLoading(false)],
    ask: client => client.getDescriptionTranslation(request),
    // A reply may carry an error although the request itself succeeded. Then the error goes out
    // first and the data after it; without one, the empty array spreads to nothing and only the
    // data is set.
    loaded: ({ data }) => [
      ...(data.error ? [setDescriptionTranslationError(data.error)] : []),
      setDescriptionTranslation(data),
    ],
    failed: message => [setDescriptionTranslationError(message || 'Unknown Exception')],
    end: [setDescriptionTranslationFinishedLoading(true)],
  });

/**
 * Kept outside the function so that successive calls share it: a map created within each call
 * would know nothing of the requests before.
 */
const newestPolicy: NewestRequests = new WeakMap();

/** There is room for one: whose translation was asked for last is the one that the traveller waits for. */
export const getHotelPolicyTranslation = (request: PolicyTranslationRequest) =>
  load({
    newest: newestPolicy,
    start: [
      cleanHotelPolicyTranslation(),
      cleanHotelPolicyTranslationError(),
      setHotelPolicyTranslationFinishedLoading(false),
    ],
    ask: client => client.getHotelPolicyTranslation(request),
    loaded: ({ data }) => [setHotelPolicyTranslation(data)],
    failed: message => [
      setHotelPolicyTranslationError(message || 'Hotel Policy Translation Unknown Exception'),
    ],
    end: [setHotelPolicyTranslationFinishedLoading(true)],
  });
