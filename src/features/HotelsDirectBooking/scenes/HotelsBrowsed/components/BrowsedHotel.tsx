/*
 * Draws one row of the hotels viewed: the city's name where it is due, then the hotel's card in a
 * row that can be swiped, or a placeholder while the store has no entry for the hotel. The outer
 * component watches only whether that entry exists. The card inside is mounted once it does, reads
 * the entry itself and joins it with the search, sort order and filters that the page was opened
 * with.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { memo } from 'react';
import { View } from 'react-native';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { useAppSelector } from '@/store/hooks';
import { getMultiHotelsMapping } from '@/store/slices/multiHotels';
import { getSearchId } from '@/store/slices/searchId';
import { forOtherCity } from '../../../components/filters/forOtherCity';
import { HotelCardContainer } from '../../../components/hotelCard/HotelCardContainer';
import { HotelCardPlaceholder } from '../../../components/hotelCard/HotelCardPlaceholder';
import { queryOfCard } from '../../../components/hotelCard/hotelDetailsHandOver';
import type { BrowsedHotelInfo } from '../browsedHotels';
import { BrowsedHotelSwipeRow } from './BrowsedHotelSwipeRow';

type BrowsedHotelProps = {
  info: BrowsedHotelInfo;
  /** The city's name stands above its first hotel of the day. */
  isFirstOfCity: boolean;
  opening: HotelsBrowsedNavigation;
  /**
   * Gets the function that closes this row, so that the list can close it when another one opens.
   * Like `onDelete`, it should stay the same function between drawings, or `memo` can't spare the
   * row.
   */
  onOpen: (close: () => void) => void;
  /**
   * Takes the whole row, as the hotel's id alone wouldn't tell which day's view is meant.
   */
  onDelete: (info: BrowsedHotelInfo) => void;
};

/** A hotel that was viewed, or a placeholder of its size until its price is known. */
export const BrowsedHotel = memo(({ info, isFirstOfCity, opening, onOpen, onDelete }: BrowsedHotelProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Only that it is there: the card alone is drawn again when the price comes.
  const isKnown = useAppSelector(state => info.hotelId in getMultiHotelsMapping(state));
  // The city's block is there for the first hotel even when `cityText` is empty: the spacing stays
  // and only the text is left out.
  return (
    <View>
      {isFirstOfCity && (
        <View style={styles.city}>
          {info.cityText !== '' && (
            <LmrText accessibilityRole="header" textStyle="sm" style={styles.cityText}>
              {info.cityText}
            </LmrText>
          )}
        </View>
      )}
      {isKnown ? (
        <BrowsedHotelSwipeRow onOpen={onOpen} onDelete={() => onDelete(info)}>
          <BrowsedHotelCard info={info} opening={opening} />
        </BrowsedHotelSwipeRow>
      ) : (
        <HotelCardPlaceholder style={styles.placeholder} />
      )}
    </View>
  );
});

type BrowsedHotelCardProps = Pick<BrowsedHotelProps, 'info' | 'opening'>;

const BrowsedHotelCard = ({ info, opening }: BrowsedHotelCardProps) => {
  // The `!` rests on the parent, which mounts this card only while the mapping has the hotel's id.
  // What remains in `offer` goes to the card as it is, and the props written after it win over
  // fields of the same name.
  const { hotelId, name, status, ...offer } = useAppSelector(
    state => getMultiHotelsMapping(state)[info.hotelId]!,
  );
  const searchId = useAppSelector(getSearchId);
  const hasCoupon = useAppSelector(state => state.hasCoupon);
  // A link brings neither filters nor a city: then the hotel's page asks for prices by the filters that this list was
  // priced with.
  const filters = useAppSelector(state => state.filters);
  const { searchParameters, selectedSortType, searchingCityInfo } = opening;
  // The later spread wins: `{ a: 1, b: 2 }` from the store and `{ b: 3 }` from the opening give `{
  // a: 1, b: 3 }`. If the opening has no filters, the store's stay as they are.
  const appliedFilters = { ...filters, ...opening.appliedFilters };
  // Compared as strings, so that 42 and '42' count as the same city. Without a searched city the
  // left side becomes 'undefined', which matches no real id, and every filter then goes through
  // `forOtherCity`.
  const isInSearchedCity = String(searchingCityInfo?.entity_id) === String(info.cityId);
  // The query is for this one hotel: `entityId` is set after the spread, so that the hotel's id
  // replaces the one searched for. Missing children's ages become an empty string.
  return (
    <HotelCardContainer
      {...offer}
      hotelName={name}
      index={0}
      isDayview={false}
      isBrowseDayView
      queryParameters={queryOfCard(hotelId, {
        searchParameters: {
          ...searchParameters,
          entityId: hotelId,
          childrenAges: searchParameters.childrenAges ?? '',
        },
        filterSortType: selectedSortType,
        sortingVersion: searchParameters.sortingVersion,
      })}
      searchId={searchId}
      searchCompleted={status === 'COMPLETED'}
      requestId=""
      gatewayServedBy={opening.gatewayServedBy}
      selectedSortType={selectedSortType}
      appliedFilters={isInSearchedCity ? appliedFilters : mapValues(appliedFilters, forOtherCity)}
      hasCoupon={hasCoupon}
    />
  );
};

const sheet = LmrDynamicStyleSheet.create({
  city: {
    paddingTop: tokens.spacingSm,
    paddingBottom: tokens.spacingSm + tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
  },
  cityText: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  placeholder: { marginBottom: tokens.spacingBase },
});
