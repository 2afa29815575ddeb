/*
 * Puts the taxi card together: hotel name and address to show or copy, a button for directions,
 * and a small map that opens a large one. The installed map applications are looked up once here
 * and go two ways, to the directions started from this page and to the large map. The sheet for
 * choosing an application is handed to the page wrapper, while the large map lies in a modal of
 * its own. Copying and showing the map each change local state and then report it.
 */
import { type ReactElement, useCallback, useState } from 'react';
import { Clipboard, ScrollView, StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { Later } from '@/shared/kit/Later';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ModalWrapper } from '@/shared/kit/ModalWrapper';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { SafeArea } from '@/shared/ui/SafeArea';
import { inHeader, Toast } from '@/shared/ui/Toast';
import { HotelMap } from '../../components/maps/HotelMap';
import { readingColumn } from '../../components/subPage/readingColumn';
import { HotelInfoItem } from './HotelInfoItem';
import { TaxiBackground } from './TaxiBackground';
import { TaxiNavigationMap } from './TaxiNavigationMap';
import type { TaxiCard } from './taxiCard';
import { type CopiedInfo, taxiHelperEvents } from './taxiHelperEvents';
import { useDirections } from './useDirections';
import { useMapApplications } from './useMapApplications';

/**
 * The keys are the kinds of copied information, so the state below can look up its message
 * directly.
 */
const copiedTexts = {
  hotels: 'hotel_taxi_helper_home_copied_hotel_name',
  location: 'hotel_taxi_helper_home_copied_hotel_address',
} as const;

type TaxiCardViewProps = { card: TaxiCard; hotelId: string; header: ReactElement };

/** What a traveller shows to the driver, with a map and directions. */
export const TaxiCardView = ({ card, hotelId, header }: TaxiCardViewProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Whether directions are possible at all is a separate answer from the list of installed
  // applications, and it alone decides if the button appears.
  const { installed, isAnyPossible } = useMapApplications(card);
  const directions = useDirections(installed, 'page');
  const [isMapOpen, setIsMapOpen] = useState(false);
  // Holds what was copied last and doubles as the toast's visibility: undefined means no toast.
  const [copied, setCopied] = useState<CopiedInfo>();
  // Kept stable across renders, so a toast on show is not handed a new callback each time the page
  // renders.
  const closeToast = useCallback(() => setCopied(undefined), []);

  // Copying the address while the name's toast is showing swaps the message. Copying the same text
  // again leaves the state as it is, but is still reported.
  const copy = (text: string, kind: CopiedInfo) => {
    Clipboard.setString(text);
    setCopied(kind);
    taxiHelperEvents.copied(kind, hotelId);
  };
  // Used for opening and for every way of closing, the back button included, so the reports get
  // both ends of a visit to the map.
  const showMap = (isVisible: boolean) => {
    setIsMapOpen(isVisible);
    taxiHelperEvents.mapShown(isVisible);
  };

  // A card without a position gets neither the small map nor the modal. The small map takes no
  // touches and is hidden from screen readers: the touchable around it receives the press and
  // carries the label. The toast comes last, so that it is drawn over the page.
  return (
    <PageUnderSheet sheet={directions.sheet}>
      <TaxiBackground picture={card.picture} />
      {header}
      <SafeArea style={styles.body}>
        <ScrollView contentContainerStyle={styles.content}>
          <HotelInfoItem kind="hotels" texts={card.name} onCopy={copy} />
          <HotelInfoItem kind="location" texts={card.address} onCopy={copy} />
          {isAnyPossible && (
            <LmrButton
              type="secondary"
              large
              icon="navigation"
              title={translate('hotel_taxi_helper_home_button_directions_to_hotel')}
              onPress={directions.start}
            />
          )}
          {card.position && (
            <LmrTouchable
              accessibilityLabel={translate('HOTELS_LABEL_DETAIL_Section_Location')}
              onPress={() => showMap(true)}
              style={styles.map}
            >
              <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
                <Later>
                  <HotelMap still position={card.position} style={StyleSheet.absoluteFill} />
                </Later>
              </View>
            </LmrTouchable>
          )}
        </ScrollView>
      </SafeArea>
      {card.position && (
        <ModalWrapper isVisible={isMapOpen} onBackButtonPress={() => showMap(false)}>
          <TaxiNavigationMap
            position={card.position}
            applications={installed}
            onClose={() => showMap(false)}
          />
        </ModalWrapper>
      )}
      {copied && (
        <Toast
          message={translate(copiedTexts[copied])}
          onClose={closeToast}
          customStyle={{ container: inHeader }}
        />
      )}
    </PageUnderSheet>
  );
};

/**
 * Content and map both grow, so on a tall screen the map takes the height left below the texts.
 * With less than 200 points left it keeps 200 and the page scrolls. Its hidden overflow clips the
 * map to the rounded corners, and the tinted ground shows until the map is drawn.
 */
const sheet = LmrDynamicStyleSheet.create({
  body: { flex: 1 },
  content: { ...readingColumn, flexGrow: 1, gap: tokens.spacingLg, paddingVertical: tokens.spacingBase },
  map: {
    flexGrow: 1,
    minHeight: 200,
    overflow: 'hidden',
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: setOpacity(colors.colorZephGrayTint05, 0.5),
  },
});
