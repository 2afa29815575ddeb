/*
 * Reads, extends and deletes the traveller's history of viewed hotels. All three calls take their
 * headers from one helper, which joins the access token to the usual identity, and are answered
 * with a ViewHistoryReply. The two that change something pick the fields of their body by name, so
 * a field added to a request isn't sent until it is added there too.
 */
import { pick } from 'es-toolkit/object/pick';
import type { ViewHistoryReply } from '@/store/model/viewHistory';
import { type Backend, bearer } from './backend';
import type { Culture } from './culture';

export interface DeleteViewHistoryRequest extends Culture {
  histories: { hotel_id: string; view_date: string }[];
  /** The whole history goes. */
  all: boolean;
}

export interface SaveViewHistoryRequest extends Culture {
  cityId?: string | null;
  destinationId?: string;
  /** -1 without a price. */
  historyPrice: number;
  hotelId?: string;
}

export const viewHistoryEndpoints = ({ send, buildHeaders }: Backend) => {
  // The token comes after the common headers, so nothing from `buildHeaders` can replace it.
  const identified = (accessToken: string | undefined, travellerId: string, travellerContext: string) => ({
    ...buildHeaders({ travellerId, travellerContext }),
    'x-hd-access-token': bearer(accessToken),
  });

  return {
    getHotelsViewHistory: async (
      culture: Culture,
      accessToken: string | undefined,
      travellerId: string,
      travellerContext: string,
    ) =>
      send<ViewHistoryReply>({
        culture,
        endpoint: '/getHotelsViewHistory/',
        headers: identified(accessToken, travellerId, travellerContext),
      }),

    deleteHotelsViewHistory: async (
      request: DeleteViewHistoryRequest,
      accessToken: string | undefined,
      travellerId: string,
      travellerContext: string,
    ) =>
      send<ViewHistoryReply>({
        method: 'DELETE',
        culture: request,
        endpoint: '/deleteHotelsViewHistory/',
        body: pick(request, ['histories', 'all']),
        headers: identified(accessToken, travellerId, travellerContext),
      }),

    // `currency` is inherited from Culture, yet belongs in the body as well: `historyPrice` is a
    // bare number and means little without it.
    saveHotelsViewHistory: async (
      request: SaveViewHistoryRequest,
      accessToken: string | undefined,
      travellerId: string,
      travellerContext: string,
    ) =>
      send<ViewHistoryReply>({
        method: 'POST',
        culture: request,
        endpoint: '/saveHotelsViewHistory/',
        body: pick(request, ['cityId', 'currency', 'destinationId', 'historyPrice', 'hotelId']),
        headers: identified(accessToken, travellerId, travellerContext),
      }),
  };
};
