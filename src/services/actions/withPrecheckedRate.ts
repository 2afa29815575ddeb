import type { PrecheckedRate, Prices, Rate, RoomDetail } from '@/store/model/prices';
import { isSameRate } from '@/store/selectors/rates';

const CANCELLATION_POLICY = 'cancellationPolicy';

const withRoomDetail = (rate: Rate, roomDetail: RoomDetail | undefined): Rate => {
  if (!roomDetail) throw new Error('The pre-check tells nothing about the room');
  const [detail] = roomDetail.rates ?? [];
  if (!detail) return { ...rate, roomDetail };
  if (!detail.cancellationPolicy || !rate.rateFeatures) {
    throw new Error('The pre-check tells nothing about cancelling');
  }

  const summary = detail.rateSummary?.find(({ key }) => key === CANCELLATION_POLICY);
  const policy = {
    title: summary?.title ?? '',
    baselineDelta: summary?.baselineDelta,
    color: summary?.color,
    icon: summary?.icon,
    descriptions: [{ text: detail.cancellationPolicy.description ?? '' }],
  };
  return {
    ...rate,
    roomDetail,
    rateFeatures: rate.rateFeatures.map(feature =>
      feature.key === CANCELLATION_POLICY ? { ...feature, ...policy } : feature,
    ),
  };
};

/**
 * The prices with what the partner's pre-check says about the room of one rate and about cancelling it. The rate may
 * stand in several groups. Without the new conditions the check has failed: the traveller would book on the old ones.
 */
export const withPrecheckedRate = (prices: Prices, { href, roomDetail }: PrecheckedRate): Prices => ({
  ...prices,
  roomTypes: prices.roomTypes?.map(roomType => ({
    ...roomType,
    rateGroups: roomType.rateGroups?.map(group => ({
      ...group,
      // A stored group may lack its rates.
      rates: group.rates?.map(rate =>
        isSameRate(rate.href, href) ? withRoomDetail(rate, roomDetail) : rate,
      ),
    })),
  })),
});
