/*
 * Puts the hotel's page together and switches it by the loading state in the store: a placeholder
 * first, then the scrolling content, or an empty page with an alert if the load failed. One scroll
 * object and one operations object are made on the first render and handed down, so header and
 * content work on the same scroll. The operations reach the sheets through refs, the price notice
 * through a state setter and the room cards through the latest room choice.
 */
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { useAlertInFront } from '@/app/useAlertInFront';
import { linkOpener } from '@/platform/linkOpener';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { colors } from '@/shared/kit/tokens';
import { useLatest } from '@/shared/kit/useLatest';
import { translate } from '@/shared/translations/translate';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { ContentSheet, type ContentSheetHandle } from '../../components/page/ContentSheet';
import { MetaPriceConsistencyModal } from './components/MetaPriceConsistencyModal/MetaPriceConsistencyModal';
import { SaveHotelOnboarding } from './components/SaveHotelOnboarding';
import type { ViewedEventOrigin } from './detailsEvents';
import { createOperations } from './detailsOperations';
import { DetailsHeader } from './header/DetailsHeader';
import { BedTypeSheet, type BedTypeSheetHandle } from './rooms/BedTypeSheet';
import { RoomChoiceContext, useRoomChoice } from './rooms/useRoomChoice';
import { DetailsPlaceholder } from './scroll/DetailsPlaceholder';
import { DetailsScrollView } from './scroll/DetailsScrollView';
import { createPageScroll } from './scroll/pageScroll';

type HotelOverallDetailsViewProps = { leaveFor: (page: ViewedEventOrigin) => void };

/** The hotel's page: its long scrolling content, and the header, notices and sheets over it. */
export const HotelOverallDetailsView = ({ leaveFor }: HotelOverallDetailsViewProps) => {
  const styles = useLmrDynamicStyleSheet(sheetStyles);
  const store = useAppStore();
  const isLoaded = useAppSelector(state => state.hotelStatic.finishedLoading);
  // The sheets can wait until there is something to open them.
  const hasContent = useDeferredValue(isLoaded, false);
  const hasFailed = useAppSelector(state => state.hotelStatic.error);
  const config = useAppSelector(state => state.config);
  useFailureAlert(hasFailed);

  const choice = useRoomChoice();
  // The operations are made only once and would otherwise keep the choice of the first render.
  // Through this ref openCard reads the current one at the moment it is called.
  const latestChoice = useLatest(choice);
  // Both sheet refs are null until the deferred render after loading mounts the sheets, so code
  // that uses them has to allow for that.
  const sheet = useRef<ContentSheetHandle>(null);
  const bedTypeSheet = useRef<BedTypeSheetHandle>(null);
  const [hasPriceNotice, setMetaPriceConsistency] = useState(false);
  // The initializer runs on the first render only and the setter is dropped, so the object keeps
  // its identity for as long as the view is mounted. A plain call here would make a new scroll on
  // each render, and the parts would lose their common one.
  const [scroll] = useState(() => createPageScroll(store));
  const [operations] = useState(() =>
    createOperations({
      scroll,
      sheet,
      bedTypeSheet,
      setMetaPriceConsistency,
      // Only adds and never closes a card. The Set drops duplicates: with cards 1 and 2 open,
      // opening 2 leaves 1 and 2, and opening 3 gives 1, 2 and 3.
      openCard: roomTypeId => {
        const { expandedAvailableDeals, updateExpandedAvailableDeals } = latestChoice.current;
        updateExpandedAvailableDeals([...new Set([...expandedAvailableDeals, roomTypeId])]);
      },
      leaveFor,
    }),
  );

  // Has to stay below all the hooks: React needs the same hooks in the same order on each render,
  // and an earlier return would skip some once the load fails.
  if (hasFailed) return <View style={styles.page} />;
  const sheets = (
    <>
      {hasContent && <ContentSheet ref={sheet} />}
      {hasContent && <BedTypeSheet ref={bedTypeSheet} choice={choice} />}
    </>
  );
  return (
    <PageUnderSheet sheet={sheets} style={styles.page}>
      {/* First, so that a keyboard and a screen reader come to it before all that it lies above. */}
      <DetailsHeader scroll={scroll} isLoaded={isLoaded} onPressNavigator={operations.scrollToAnchor} />
      <RoomChoiceContext value={choice}>
        {isLoaded ? <DetailsScrollView scroll={scroll} operations={operations} /> : <DetailsPlaceholder />}
      </RoomChoiceContext>
      <SaveHotelOnboarding saveToListEnabled={Boolean(config.saveToListEnabled)} />
      <MetaPriceConsistencyModal
        isVisible={hasPriceNotice}
        newLegalDisclaimerEnable={Boolean(config.newLegalDisclaimerEnable)}
        closeMetaPriceConsistencyModal={() => setMetaPriceConsistency(false)}
        linkToHowQuorvelWorks={() =>
          linkOpener.openUrl(ensureHttps(config.hotelPartnersSortingLearnMoreLink ?? ''))
        }
      />
    </PageUnderSheet>
  );
};

/** When the hotel can't be loaded, this says so and closes the page. */
const useFailureAlert = (hasFailed: boolean) => {
  const alert = useAlertInFront();
  // An alert is a side effect, so it waits for the commit. It shows again only if hasFailed or the
  // alert function changes, not on each render of the page.
  useEffect(() => {
    if (!hasFailed) return;
    alert(translate('hdb_network_error_title'), translate('hdb_network_error_text'), [
      { text: translate('hdb_network_error_button'), onPress: popPage },
    ]);
  }, [hasFailed, alert]);
};

const sheetStyles = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
});
