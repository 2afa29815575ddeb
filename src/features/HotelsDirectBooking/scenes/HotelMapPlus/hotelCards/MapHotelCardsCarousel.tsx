import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import { useScreenReader } from '@/shared/kit/useScreenReader';
import type { SearchResultHotel } from '@/store/model/search';
import { offsetFromLeft, offsetFromStart } from '../../../components/page/offsetFromStart';

const GAP = tokens.spacingBase;
/** On either side of the card in the middle: the next ones look in. */
const SIDE = tokens.spacingLg;
/** Cards drawn beside the one in the middle. */
const BESIDE = 2;

type MapHotelCardsCarouselProps = {
  hotels: readonly SearchResultHotel[];
  currentHotel?: SearchResultHotel;
  /** The traveller has swiped to a card. */
  onSwipe: (hotel: SearchResultHotel) => void;
  renderCard: (hotel: SearchResultHotel) => ReactNode;
};

/** A card for each hotel on the map. It follows the chosen pin at once, and chooses where a swipe comes to rest. */
export const MapHotelCardsCarousel = ({
  hotels,
  currentHotel,
  onSwipe,
  renderCard,
}: MapHotelCardsCarouselProps) => {
  const windowWidth = useWindowDimensions().width;
  const cardWidth = windowWidth - 2 * SIDE;
  const step = cardWidth + GAP;
  const contentWidth = windowWidth + (hotels.length - 1) * step;

  const placeOf = (hotel?: SearchResultHotel) =>
    Math.max(
      0,
      hotels.findIndex(({ hotelId }) => hotelId === hotel?.hotelId),
    );
  const [middle, setMiddle] = useState(() => placeOf(currentHotel));
  const scroll = useRef<ScrollView>(null);
  const isSwiped = useRef(false);
  const laidOutWidth = useRef(0);
  const isRead = useScreenReader();

  const scrollToCurrent = useEffectEvent(() => {
    const place = placeOf(currentHotel);
    setMiddle(place);
    scroll.current?.scrollTo({
      x: offsetFromLeft(place * step, contentWidth, windowWidth),
      animated: false,
    });
  });
  // Once their size is known, it’s too late: the first hotel’s card has flashed up.
  useLayoutEffect(() => scrollToCurrent(), []);
  const currentId = currentHotel?.hotelId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another hotel moves the cards
  useEffect(() => {
    if (currentId && placeOf(currentHotel) !== middle) scrollToCurrent();
  }, [currentId]);

  const placeInMiddle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    Math.max(0, Math.min(Math.round(offsetFromStart(nativeEvent) / step), hotels.length - 1));

  const rest = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const hotel = hotels[placeInMiddle(event)];
    if (isSwiped.current && hotel) onSwipe(hotel);
    isSwiped.current = false;
  };

  const first = isRead ? 0 : Math.max(0, middle - BESIDE);
  const drawn = isRead ? hotels : hotels.slice(first, middle + BESIDE + 1);
  return (
    <ScrollView
      ref={scroll}
      contentContainerStyle={{
        width: contentWidth,
        gap: GAP,
        paddingStart: SIDE + first * step,
        // Room for the shadow.
        paddingTop: GAP,
        paddingBottom: 2 * GAP,
      }}
      decelerationRate="fast"
      {...sidewaysRow}
      onContentSizeChange={width => {
        // At first, and when the phone has been turned.
        if (width !== laidOutWidth.current) scrollToCurrent();
        laidOutWidth.current = width;
      }}
      onMomentumScrollEnd={rest}
      onScroll={event => setMiddle(placeInMiddle(event))}
      onScrollEndDrag={() => {
        isSwiped.current = true;
      }}
      scrollEventThrottle={16}
      snapToInterval={step}
      testID="HotelMapPlus_HotelCards"
    >
      {drawn.map(hotel => (
        <View key={`hotel_map_card_${hotel.hotelId}`} style={{ width: cardWidth }}>
          {renderCard(hotel)}
        </View>
      ))}
    </ScrollView>
  );
};
