import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { culture } from '@/platform/culture';
import { getSymbol } from '@/platform/money';
import { LmrSelectField } from '@/shared/kit/LmrSelectField';
import { LmrSlider, type SliderValues } from '@/shared/kit/LmrSlider';
import { LmrText } from '@/shared/kit/LmrText';
import { keepLeftToRight } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';
import { setFilter } from '@/store/actions/filters';
import { PRICE_BUCKETS } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { NightType } from '@/store/model/filters';
import { reportFilterUse, setRangeChip } from './filterActions';
import { filterEvents } from './filterEvents';
import { OptionsSemiModal } from './OptionsSemiModal';
import {
  appliedRange,
  fromShown,
  type PriceScale,
  priceChipOf,
  priceFilterOf,
  priceScaleOf,
  toShown,
} from './priceRange';
import { SectionFrame } from './SectionFrame';
import type { FilterSectionProps } from './sectionContract';
import { useSectionSignals } from './useSectionSignals';

const nightTypes = (): { type: NightType; optionName: string }[] => [
  { type: 'total', optionName: translate('hdb_total_stay') },
  { type: 'per', optionName: translate('hdb_nights_1_per_night') },
];

type PriceRangeFilterProps = Omit<FilterSectionProps, 'facet'> & { scale: PriceScale };

const PriceRangeFilter = ({
  scale,
  applied,
  nights,
  filterModalApply,
  analyticsScreen,
}: PriceRangeFilterProps) => {
  const dispatch = useAppDispatch();
  const searchParameters = useAppSelector(state => state.searchParameters);
  const [range, setRange] = useState(() => appliedRange(applied, scale));
  const [nightType, setNightType] = useState(applied?.nightType ?? 'total');
  const [isChoosingType, setIsChoosingType] = useState(false);

  const shown = toShown(range, nightType, nights);
  const [lowest, highest] = toShown(scale.ends, nightType, nights);
  const priceText = (price: number) =>
    keepLeftToRight(`${getSymbol(culture.currencyCode)}${price}${price === highest ? '+' : ''}`);

  const move = ([low, high = low]: SliderValues) =>
    setRange(fromShown([low, high], nightType, nights, scale));

  const letGo = ([low, high]: SliderValues) => {
    // Thumbs that meet say "this price and more", as their chip does.
    const chosen = [low, high === undefined || high === low ? highest : high] as const;
    move(chosen);
    filterEvents.touched(analyticsScreen, { type: PRICE_BUCKETS });
    dispatch(reportFilterUse(PRICE_BUCKETS, 'PriceFilter'));
    dispatch(setRangeChip(PRICE_BUCKETS, priceChipOf(chosen, [lowest, highest])));
    filterModalApply();
  };

  const chooseType = (type: NightType) => {
    if (type === nightType) return;
    setNightType(type);
    setIsChoosingType(false);
    const chip = priceChipOf(toShown(range, type, nights), toShown(scale.ends, type, nights));
    dispatch(setRangeChip(PRICE_BUCKETS, chip));
    filterEvents.priceTypeChanged(analyticsScreen, searchParameters, type, nights);
    filterModalApply();
  };

  useSectionSignals({
    apply: () => {
      filterEvents.priceWritten(analyticsScreen, nightType);
      dispatch(setFilter(priceFilterOf(range, scale, nightType)));
    },
    clear: () => {
      setRange(scale.ends);
      // As the emptied store has it, or the section would tell other prices than the results.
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
      <View>
        <View style={styles.prices}>
          <LmrText textStyle="sm">{priceText(shown[0])}</LmrText>
          <LmrText textStyle="sm">{priceText(shown[1])}</LmrText>
        </View>
        <LmrSlider
          accessibilityLabels={[title, title]}
          describeValue={priceText}
          max={highest}
          min={lowest}
          onChange={move}
          onChangeEnd={letGo}
          values={shown}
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
 * A range of prices, for the whole stay or for a night. Comes with the first prices. Their scale stays: a new one would
 * move the thumbs away from what was chosen.
 */
export const PriceFilter = ({ facet, ...shared }: FilterSectionProps) => {
  const [held, hold] = useState<PriceScale>();
  const scale = held ?? priceScaleOf(facet.values);
  if (scale.ends[1] === 0) return null;
  if (!held) hold(scale);
  return <PriceRangeFilter scale={scale} {...shared} />;
};

const styles = StyleSheet.create({
  prices: { flexDirection: 'row', justifyContent: 'space-between' },
});
