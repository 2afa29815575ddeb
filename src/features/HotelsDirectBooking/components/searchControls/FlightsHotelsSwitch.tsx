/*
 * Draws a two-entry switch above the hotel results. A press on flights logs the event and has the
 * host push its page of flights with the current search; a press on hotels only moves the
 * selection. The selection is local state that starts at hotels. The platform decides the titles,
 * the size of the entries and the colours.
 */
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { LmrHorizontalNav } from '@/shared/kit/LmrHorizontalNav';
import { LmrThemeProvider, useLmrTheme } from '@/shared/kit/theme';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { SearchParameters } from '@/store/model/search';
import { CrosslinkNavItem } from './CrosslinkNavItem';
import { searchControlsEvents } from './searchControlsEvents';

/** The host's page of flights. */
const FLIGHTS_RESULTS = 'dayview';

/**
 * The search is spread after the flag, so a field of the same name in it would win.
 */
const openFlights = (search: SearchParameters) => {
  searchControlsEvents.flightsPressed();
  NavigationBridge.push(FLIGHTS_RESULTS, { hotelsDayViewParameters: true, ...search }, {});
};

/**
 * Read once when the module loads, since the platform can't change while the app runs.
 */
const onIos = Platform.OS === 'ios';
const titles = onIos
  ? { flights: 'MODULES_VerticalSelector_FlightsAppName', hotels: 'MODULES_VerticalSelector_HotelsAppName' }
  : { flights: 'HOME_flight', hotels: 'HOME_hotels' };

/** Leads from the hotels found to flights for the same journey. */
export const FlightsHotelsSwitch = ({ searchParameters }: { searchParameters: SearchParameters }) => {
  // The theme around the switch is spread below, so that only the colour of the selected text
  // differs.
  const theme = useLmrTheme();
  const [selectedId, setSelectedId] = useState<'flights' | 'hotels'>('hotels');
  // Shared by both entries. Off iOS they are small, which also keeps CrosslinkNavItem from giving
  // them its extra height.
  const item = { small: !onIos, textStyle: styles.label };
  return (
    // Plain fern is hard to read on the header's dark ground.
    <LmrThemeProvider theme={{ ...theme, horizontalNavSelectedTextColor: ink.colorFern.dark }}>
      <LmrHorizontalNav
        selectedId={selectedId}
        selectedIndicatorStyle={styles.indicator}
        spaceAround
        style={styles.nav}
      >
        <CrosslinkNavItem
          {...item}
          id="flights"
          onPress={() => {
            setSelectedId('flights');
            openFlights(searchParameters);
          }}
          title={translate(titles.flights)}
        />
        <CrosslinkNavItem
          {...item}
          id="hotels"
          onPress={() => setSelectedId('hotels')}
          title={translate(titles.hotels)}
        />
      </LmrHorizontalNav>
    </LmrThemeProvider>
  );
};

/**
 * The label colour shows only on the entry that isn't selected, because CrosslinkNavItem drops the
 * text style of a selected one.
 */
const styles = StyleSheet.create({
  nav: { flexGrow: 1, flexShrink: 1 },
  label: { color: onIos ? colors.textPrimaryDarkColor : colors.textSecondaryDarkColor },
  indicator: { height: onIos ? tokens.borderSizeXl : tokens.borderSizeLg },
});
