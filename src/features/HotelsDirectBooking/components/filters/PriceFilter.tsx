import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { culture } from '@/platform/culture';
import { getSymbol } from '@/platform/money';
import { LmrSelectField } from '@/shared/kit/LmrSelectField';
import { clearOfEdges, LmrSlider, type SliderValues } from '@/shared/kit/LmrSlider';
import { LmrText } from '@/shared/kit/LmrText';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';
import { setFilter } from '@/store/actions/filters';
import { PRICE_BUCKETS } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { isUnchanged } from '@/store/keepUnchanged';
import type { NightType } from '@/store/model/filters';
import { reportFilterUse, setRangeChip } from './filterActions';
import { filterEvents } from './filterEvents';
import { OptionsSemiModal } from './OptionsSemiModal';
import {
  appliedPrices,
  type ChosenPrices,
  type PriceRange,
  priceChipOf,
  priceScaleOf,
  pricesAt,
  thumbsOf,
  toShown,
  withPrices,
} from './priceRange';
import { SectionFrame } from './SectionFrame';
import type { FilterSectionProps } from './sectionContract';
import { useSectionSignals } from './useSectionSignals';

const nightTypes = (): { type: NightType; optionName: string }[] => [
  { type: 'total', optionName: translate('hdb_total_stay') },
  { type: 'per', optionName: translate('hdb_nights_1_per_night') },
];

type PriceRangeFilterProps = Omit<FilterSectionProps, 'facet'> & { offeredScale: PriceRange };

/**
 * Until a thumb is moved, the prices are shown and written as they are applied, on the scale of the last reply. From
 * then on the thumbs decide, on the scale that they were moved on: a new one would take them away from what was chosen.
 * Only a thumb moved to the end of the scale says "and more"; an upper price applied there stays one.
 */
const PriceRangeFilter = ({
  offeredScale,
  applied,
  nights,
  filterModalApply,
  analyticsScreen,
}: PriceRangeFilterProps) => {
  const dispatch = useAppDispatch();
  const searchParameters = useAppSelector(state => state.searchParameters);
  const [moved, setMoved] = useState<{ prices: ChosenPrices; scale: PriceRange }>();
  const [nightType, setNightType] = useState(applied?.nightType ?? 'total');
  const [isChoosingType, setIsChoosingType] = useState(false);

  const prices = moved?.prices ?? appliedPrices(applied);
  const scale = moved?.scale ?? withPrices(offeredScale, prices);
  const thumbs = thumbsOf(prices, scale, nightType, nights);
  const [lowest, highest] = toShown(scale, nightType, nights);
  const priceText = (price: number) => {
    const andMore = price === highest && prices[1] === null ? '+' : '';
    return keepLeftToRight(`${getSymbol(culture.currencyCode)}${price}${andMore}`);
  };

  const chosenBy = ([low, high = low]: SliderValues) =>
    pricesAt([low, high], prices, scale, nightType, nights);

  const letGo = (values: SliderValues) => {
    const [low, high] = chosenBy(values);
    // Thumbs that meet say "this price and more", as their chip does.
    const chosen = [low, values[0] === values[1] ? null : high] as const;
    setMoved({ prices: chosen, scale });
    filterEvents.touched(analyticsScreen, { type: PRICE_BUCKETS });
    dispatch(reportFilterUse(PRICE_BUCKETS, 'PriceFilter'));
    dispatch(setRangeChip(PRICE_BUCKETS, priceChipOf(chosen, nightType, nights)));
    filterModalApply();
  };

  const chooseType = (type: NightType) => {
    if (type === nightType) return;
    setNightType(type);
    setIsChoosingType(false);
    dispatch(setRangeChip(PRICE_BUCKETS, priceChipOf(prices, type, nights)));
    filterEvents.priceTypeChanged(analyticsScreen, searchParameters, type, nights);
    filterModalApply();
  };

  useSectionSignals({
    apply: () => {
      filterEvents.priceWritten(analyticsScreen, nightType);
      const [price_min, price_max] = prices;
      dispatch(setFilter({ type: PRICE_BUCKETS, ids: [], price_min, price_max, nightType }));
    },
    clear: () => {
      setMoved(undefined);
      // As the emptied store has it, or the section would show other prices than the results.
      setNightType(applied?.nightType ?? 'total');
    },
  });

  const title = translate('hotel_filter_price');
  const options = nightTypes();
  const toggleOptions = () => setIsChoosingType(isOpen => !isOpen);
  return (
    <SectionFrame title={title}>
      {nights > 1 && (
        <LmrSelectField
          label={options.find(({ type }) => type === nightType)?.optionName}
          onPress={toggleOptions}
        />
      )}
      <View style={clearOfEdges}>
        <View style={styles.prices}>
          <LmrText textStyle="sm">{priceText(thumbs[0])}</LmrText>
          <LmrText textStyle="sm">{priceText(thumbs[1])}</LmrText>
        </View>
        <LmrSlider
          accessibilityLabels={[title, title]}
          describeValue={priceText}
          max={highest}
          min={lowest}
          onChange={values => setMoved({ prices: chosenBy(values), scale })}
          onChangeEnd={letGo}
          values={thumbs}
        />
      </View>
      <OptionsSemiModal
        actionLeftButtonLabel=""
        actionTitle={title}
        isVisible={isChoosingType}
        onBackdropPress={toggleOptions}
        onSortOptionSelected={chooseType}
        selectedSortType={nightType}
        sortOptions={options}
      />
    </SectionFrame>
  );
};

/**
 * A range of prices, for the whole stay or for a night. Comes with the first prices, and stays while a new search has
 * none yet.
 */
export const PriceFilter = ({ facet, ...shared }: FilterSectionProps) => {
  const offered = priceScaleOf(facet.values);
  const [held, hold] = useState(offered);
  const scale = offered[1] > 0 ? offered : held;
  if (!isUnchanged(held, scale)) hold(scale);
  return scale[1] > 0 && <PriceRangeFilter offeredScale={scale} {...shared} />;
};

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', justifyContent: 'space-between' },
});
