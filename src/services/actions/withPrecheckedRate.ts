import type { PrecheckedRate, Prices, Rate } from '@/store/model/prices';
import { isSameRate } from '@/store/selectors/rates';

const CANCELLATION_POLICY = 'cancellationPolicy';

const withRoomDetail = (rate: Rate, { roomDetail, policyChange }: PrecheckedRate): Rate => {
  if (!roomDetail) throw new Error('The pre-check tells nothing about the room');
  const [detail] = roomDetail.rates ?? [];
  if (!detail) return { ...rate, roomDetail };
  if (!detail.cancellationPolicy || !rate.rateFeatures) {
    throw new Error('The pre-check tells nothing about cancelling');
  }

  const summary = detail.rateSummary?.find(({ key }) => key === CANCELLATION_POLICY);
  const text = detail.cancellationPolicy.description ?? '';
  const policy = {
    title: summary?.title ?? '',
    baselineDelta: summary?.baselineDelta,
    color: summary?.color,
    icon: summary?.icon,
    descriptions: [{ text }],
  };
  // Whatever else the rate says about cancelling may promise more than its partner now keeps.
  const isOutdated = Boolean(policyChange) && policyChange?.toLowerCase() !== 'neutral';
  return {
    ...rate,
    roomDetail,
    rateFeatures: rate.rateFeatures.map(feature =>
      feature.key === CANCELLATION_POLICY ? { ...feature, ...policy } : feature,
    ),
    ...(isOutdated && {
      cancellationPolicy: text,
      cancellationPolicyShortDescription: undefined,
      freeMessageForRefundable: undefined,
    }),
  };
};

/**
 * The prices with what the partner's pre-check says about the room of one rate and about cancelling it. The rate may
 * stand in several groups. Without the new conditions the check has failed: the traveller would book on the old ones.
 */
export const withPrecheckedRate = (prices: Prices, checked: PrecheckedRate): Prices => ({
  ...prices,
  roomTypes: prices.roomTypes?.map(roomType => ({
    ...roomType,
    rateGroups: roomType.rateGroups?.map(group => ({
      ...group,
      // A stored group may lack its rates.
      rates: group.rates?.map(rate =>
        isSameRate(rate.href, checked.href) ? withRoomDetail(rate, checked) : rate,
      ),
    })),
  })),
});
