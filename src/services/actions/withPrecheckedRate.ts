import { sortBy } from 'es-toolkit/array/sortBy';
import type {
  PrecheckedRate,
  Prices,
  Rate,
  RateFeature,
  RateGroup,
  RateReference,
} from '@/store/model/prices';
import { isSameRate } from '@/store/selectors/rates';
import { isPolicyChange } from '@/store/slices/checkPricesAndAvailability';

const CANCELLATION_POLICY = 'cancellationPolicy';

/** What the partner now says about cancelling, as a feature of the rate. */
const termsOf = ({ roomDetail }: PrecheckedRate) => {
  const [detail] = roomDetail?.rates ?? [];
  if (!detail?.cancellationPolicy) return undefined;
  const summary = detail.rateSummary?.find(({ key }) => key === CANCELLATION_POLICY);
  return {
    title: summary?.title ?? '',
    baselineDelta: summary?.baselineDelta,
    color: summary?.color,
    icon: summary?.icon,
    descriptions: [{ text: detail.cancellationPolicy.description ?? '' }],
  };
};

/** The same price may have come without the total that the checkout shows. A new one is to be accepted first. */
const withTotal = ({ price }: Rate, { price: checked }: PrecheckedRate) =>
  price && !price.totalWithTaxes && price.rawTotal === checked?.rawTotal
    ? { ...price, totalWithTaxes: checked?.totalWithTaxes }
    : price;

/** What the partner leaves out stays as it was, but not after a change of policy: it could promise too much. */
const withRoomDetail = (rate: Rate, checked: PrecheckedRate): Rate => {
  const terms = termsOf(checked);
  const isNewPolicy = isPolicyChange(checked.policyChange);
  const renew = (feature: RateFeature) => {
    if (feature.key !== CANCELLATION_POLICY) return feature;
    if (terms) return { ...feature, ...terms };
    return isNewPolicy ? [] : feature;
  };
  return {
    ...rate,
    price: withTotal(rate, checked),
    roomDetail: checked.roomDetail ?? (isNewPolicy ? undefined : rate.roomDetail),
    rateFeatures: rate.rateFeatures?.flatMap(renew),
    rateBriefFeatures: rate.rateBriefFeatures?.flatMap(renew),
    ...(isNewPolicy && {
      cancellationPolicy: terms?.descriptions[0]?.text,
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
 * stand in several groups.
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
    if (!rateGroups || !isPolicyChange(checked.policyChange)) return { ...roomType, rateGroups };
    return { ...roomType, rateGroups: withOwnGroup(rateGroups, checked) };
  }),
});
