import { culture } from '@/platform/culture';
import { getSymbol } from '@/platform/money';
import { translate } from '@/shared/translations/translate';
import { PRICE_BUCKETS, STARS } from '@/store/constants';
import type {
  AppliedFilter,
  FilterFacet,
  FilterFacetValue,
  NightType,
  SelectedFilter,
} from '@/store/model/filters';
import type { FiltersState } from '@/store/slices/filters';
import { toShown } from '../../../../components/filters/priceRange';

interface StarsOption {
  type: typeof STARS;
  /** The star values that it covers, joined by commas. */
  id: string;
  label: string;
  /** Hotels that it would leave. */
  count: number;
}

export interface PriceOption {
  type: typeof PRICE_BUCKETS;
  label: string;
  /** For the whole stay, whatever the label says. */
  minPrice?: number;
  /** The top bucket has none. */
  maxPrice?: number | null;
  shown: ShownPrices;
}

/** The same in the prices that the cards show: of a night or of the whole stay. */
type ShownPrices = Pick<FilterFacetValue, 'minPrice' | 'maxPrice'>;

export type QuickFilterOption = StarsOption | PriceOption;

const starChoices = [
  { id: '5', label: '5' },
  { id: '4,5', label: '4+' },
  { id: '3,4,5', label: '3+' },
];

const valuesOf = (type: string, facets: FilterFacet[]) =>
  facets.find(facet => facet.type === type)?.values ?? [];

const starsOptions = (values: FilterFacetValue[]): StarsOption[] =>
  starChoices
    .map(({ id, label }): StarsOption => {
      const stars = id.split(',');
      const covered = values.filter(value => stars.includes(value.id));
      return { type: STARS, id, label, count: covered.reduce((sum, { count = 0 }) => sum + count, 0) };
    })
    .filter(({ count }) => count > 0);

/** "€100 - €150", "€150+"; roubles go without a symbol except at the very end: "100 - 150 ₽". */
const priceText = ({ minPrice, maxPrice }: ShownPrices) => {
  const symbol = getSymbol();
  const joint = culture.currencySpaceBetweenAmountAndSymbol ? ' ' : '';
  const isInRoubles = culture.currencyCode === 'RUB';
  const amount = (price: number) => (isInRoubles ? String(price) : symbol + joint + price);

  const lower = minPrice == null ? '' : amount(minPrice);
  if (!maxPrice) return `${lower}+`;
  return `${lower} - ${amount(maxPrice)}${isInRoubles ? joint + symbol : ''}`;
};

const priceOptions = (values: FilterFacetValue[], nightType: NightType, nights: number): PriceOption[] =>
  values
    .filter(({ count = 0 }) => count > 0)
    .map(({ minPrice, maxPrice }) => {
      const [low, high] = toShown([minPrice ?? 0, maxPrice ?? 0], nightType, nights);
      const shown = { minPrice: minPrice && low, maxPrice: maxPrice && high };
      return { type: PRICE_BUCKETS, label: priceText(shown), minPrice, maxPrice, shown };
    });

/** A single option narrows nothing down. */
const realChoice = <Option>(options: Option[]) => (options.length > 1 ? options : []);

/** What the traveller can narrow the results to with one tap. A filter that is in force offers nothing more. */
export const getQuickFiltersOptions = (
  appliedFilters: FiltersState,
  availableFilters: FilterFacet[],
  nights: number,
): QuickFilterOption[] => {
  const hasStars = Boolean(appliedFilters[STARS]?.ids.length);
  const { price_min, price_max, nightType = 'total' } = appliedFilters[PRICE_BUCKETS] ?? {};
  const hasPrice = price_min != null || price_max != null;
  return [
    ...(hasStars ? [] : realChoice(starsOptions(valuesOf(STARS, availableFilters)))),
    ...(hasPrice
      ? []
      : realChoice(priceOptions(valuesOf(PRICE_BUCKETS, availableFilters), nightType, nights))),
  ];
};

/** The chips that stand for the option once it is in force. */
export const chipsOf = (option: QuickFilterOption): SelectedFilter[] => {
  if (option.type === STARS) {
    return option.id
      .split(',')
      .map(star => ({ type: STARS, id: star, label: translate(`hdb_stars_${star}`) }));
  }
  const { type, shown } = option;
  const { minPrice, maxPrice } = shown;
  // Two equal bounds stand for "this price and more".
  return [{ type, id: '', label: '', price_min: minPrice, price_max: maxPrice || minPrice }];
};

export const filterOf = (option: QuickFilterOption, appliedFilters: FiltersState): AppliedFilter =>
  option.type === STARS
    ? { type: STARS, ids: option.id.split(',') }
    : {
        ...(appliedFilters[PRICE_BUCKETS] ?? { type: PRICE_BUCKETS, ids: [] }),
        price_min: option.minPrice,
        price_max: option.maxPrice || null,
      };
