/*
 * Draws a panel with a tab for each kind of guest and the strip of hotels for the kind in view.
 * The kind is worked out anew on each draw from the remembered choice and the tabs that are there,
 * and it decides both the marked tab and the list of hotels. A press stores the choice first and
 * then tells the parent whether it was a different kind. Without tabs the header goes too, and
 * with it the close button.
 */
import { StyleSheet } from 'react-native';
import { dayViewScreenName } from '@/analytics/screenEvents';
import { setOpacity } from '@/shared/kit/appearance';
import { colors, tokens } from '@/shared/kit/tokens';
import type { GuestHotels, RecommendedHotel } from '@/store/model/recommendations';
import { HotelStrip } from '../../../../components/recommended/HotelStrip';
import { HotelTabs } from '../../../../components/recommended/HotelTabs';
import { withEnoughHotels } from '../../../../components/recommended/recommendedHotels';
import { InsertHeader } from '../InsertHeader';
import { InsertPanel } from '../InsertPanel';
import { useRowState } from '../rowMemory';

type RecommendGuestHotelsProps = {
  guestHotels: GuestHotels;
  nights: number;
  onPressHotel: (hotel: RecommendedHotel) => void;
  onPressTab: (isOther: boolean) => void;
  onClose: () => void;
};

/** Hotels that guests like this traveller chose; a tab for each kind of guest. */
export const RecommendGuestHotels = ({
  guestHotels,
  nights,
  onPressHotel,
  onPressTab,
  onClose,
}: RecommendGuestHotelsProps) => {
  // Undefined means that nothing was chosen yet, in which case the tab marked as selected in the
  // data is shown.
  const { value: chosenType, setValue: setChosenType } = useRowState<string | undefined>(
    'kind of guest',
    undefined,
  );
  // The defaults let the searches below run on empty lists when a field is absent.
  const { guestHotelsTitle = '', guestHotelsTabs = [], guestHotelsList = [] } = withEnoughHotels(guestHotels);

  // Recommendations that arrive later may leave out the kind that was chosen.
  const shownTab =
    guestHotelsTabs.find(({ type }) => type === chosenType) ??
    guestHotelsTabs.findLast(({ selected }) => selected);
  const shownType = shownTab?.type;
  // Hotels are matched to the tab by type, not by place, so the two lists may differ in order. Of
  // several entries with one type the last wins.
  const hotels = guestHotelsList.findLast(({ type }) => type === shownType)?.hotels;

  return (
    <InsertPanel ground={ground}>
      {guestHotelsTabs.length > 0 && (
        <>
          <InsertHeader title={guestHotelsTitle} onClose={onClose} />
          <HotelTabs
            tabs={guestHotelsTabs.map(({ type, title }) => ({ type, tabName: title }))}
            selectedType={shownType}
            onSelect={type => {
              setChosenType(type);
              // Still compares with the kind shown when this was drawn, since setting the choice
              // does not change shownType here. Pressing the tab already in view therefore reports
              // false.
              onPressTab(type !== shownType);
            }}
            // The first two stand side by side in any case.
            passedBy={place => (place === 1 ? 0 : place)}
            style={styles.tabs}
          />
        </>
      )}
      {hotels && (
        <HotelStrip
          // Another kind of guest is another strip, which starts at its first hotel.
          key={shownType}
          hotels={hotels}
          nights={nights}
          analyticsScreen={dayViewScreenName}
          photoHeight={132}
          distanceLines={1}
          reviewLineOf={hotel => hotel.guestReviewCount}
          onPress={onPressHotel}
        />
      )}
    </InsertPanel>
  );
};

const ground = {
  light: setOpacity(colors.colorWhite, 0.6),
  dark: setOpacity(colors.colorBlackTint02, 0.6),
};

const styles = StyleSheet.create({ tabs: { marginTop: tokens.spacingSm } });
