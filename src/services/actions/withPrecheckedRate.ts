import { sortBy } from 'es-toolkit/array/sortBy';
import type { PrecheckedRate, Prices, Rate, RateGroup, RateReference } from '@/store/model/prices';
import { isSameRate } from '@/store/selectors/rates';
import { isPolicyChange } from '@/store/slices/checkPricesAndAvailability';

const CANCELLATION_POLICY = 'cancellationPolicy';

/** What else was said about cancelling may promise more than the partner now keeps. */
const hasNewPolicy = ({ roomDetail, policyChange }: PrecheckedRate) =>
  Boolean(roomDetail?.rates?.[0]) && isPolicyChange(policyChange);

const withRoomDetail = (rate: Rate, checked: PrecheckedRate): Rate => {
  const { roomDetail } = checked;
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
  return {
    ...rate,
    roomDetail,
    rateFeatures: rate.rateFeatures.map(feature =>
      feature.key === CANCELLATION_POLICY ? { ...feature, ...policy } : feature,
    ),
    ...(hasNewPolicy(checked) && {
      cancellationPolicy: text,
      cancellationPolicyShortDescription: undefined,
      freeMessageForRefundable: undefined,
    }),
  };
};

/**
 * Identifies a group. Cards leave out the terms that they find in its flag, and a reference such as "paylater" would pass
 * for one: with dots between its letters it doesn't.
 */
const flagWithoutTerms = ({ partnerRef, rateRef }: RateReference) =>
  (partnerRef + rateRef).split('').join('.');

/** The rates of a group share the terms in its heading. One that no longer does gets a group of its own, without any. */
const withOwnGroup = (groups: RateGroup[], { href }: PrecheckedRate): RateGroup[] => {
  const isMeant = (rate: Rate) => isSameRate(rate.href, href);
  const former = groups.find(({ rates }) => rates?.some(isMeant));
  if (!former) return groups;
  const commendatoryFlag = flagWithoutTerms(href);
  const rate = { ...former.rates.find(isMeant)!, commendatoryFlag };
  const others = groups.map(group => ({ ...group, rates: group.rates?.filter(other => !isMeant(other)) }));
  return sortBy(
    [
      ...others.filter(({ rates }) => rates?.length),
      { ...former, commendatoryFlag, commendatoryValues: [], rates: [rate] },
    ],
    [({ rates: [cheapest] }) => cheapest?.price?.rawTotal],
  );
};

/**
 * The prices with what the partner's pre-check says about the room of one rate and about cancelling it. The rate may
 * stand in several groups. Without the new conditions the check has failed: the traveller would book on the old ones.
 */
export const withPrecheckedRate = (prices: Prices, checked: PrecheckedRate): Prices => ({
  ...prices,
  roomTypes: prices.roomTypes?.map(roomType => {
    const rateGroups = roomType.rateGroups?.map(group => ({
      ...group,
      // A stored group may lack its rates.
      rates: group.rates?.map(rate =>
        isSameRate(rate.href, checked.href) ? withRoomDetail(rate, checked) : rate,
      ),
    }));
    if (!rateGroups || !hasNewPolicy(checked)) return { ...roomType, rateGroups };
    return { ...roomType, rateGroups: withOwnGroup(rateGroups, checked) };
  }),
});
