import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { nameInCrashReports } from '@/app/crashReport';
import { popPage } from '@/app/navigation';
import type { HotelsBrowsedNavigation } from '@/app/payloads';
import { useNextMorning } from '@/app/useNextMorning';
import { hotelsBrowsedKey } from '@/platform/screenKeys';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { fromTonight } from '../../components/searchControls/readStay';
import { BrowsedEmptyView } from './components/BrowsedEmptyView';
import { ClearHistoryModal } from './components/ClearHistoryModal';
import { HotelsBrowsedSectionList } from './components/HotelsBrowsedSectionList';
import { LateSpinner } from './components/LateSpinner';
import { hotelsBrowsedEvents } from './hotelsBrowsedEvents';
import { type HistoryKeeper, useBrowsedHotels } from './useBrowsedHotels';
import { useFailure } from './useFailure';
import { usePricePages } from './usePricePages';

type HotelsBrowsedProps = HotelsBrowsedNavigation & {
  keeper: HistoryKeeper;
  /** False hides what is kept; undefined as long as nobody knows. */
  isListed: boolean | undefined;
};

/** Without hotels or any price the page stays blank: an alert says why, and leads back. */
const contentOf = (
  { reading }: Pick<ReturnType<typeof useBrowsedHotels>, 'reading'>,
  { failure, endReached, shown }: ReturnType<typeof usePricePages>,
  isListed: boolean | undefined,
) => {
  if (failure !== undefined || reading === 'failed') return 'nothing';
  if (reading === 'underWay' || isListed === undefined) return 'waiting';
  const isEmpty = endReached && shown.length === 0;
  return isListed && !isEmpty ? 'list' : 'noHotels';
};

/** The hotels viewed before, with their prices for the current search. */
export const HotelsBrowsed = ({ keeper, isListed, ...navigation }: HotelsBrowsedProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [opening, setOpening] = useState(navigation);
  const { searchParameters } = opening;
  useNextMorning(searchParameters.checkin, () =>
    setOpening({ ...opening, searchParameters: fromTonight(searchParameters) }),
  );
  const handleError = useFailure(searchParameters);
  const history = useBrowsedHotels(keeper, handleError);
  const prices = usePricePages(history.hotels, searchParameters);
  const [isClearing, setIsClearing] = useState(false);

  useEffect(() => hotelsBrowsedEvents.pageLoaded(searchParameters), [searchParameters]);
  useEffect(() => {
    if (prices.failure !== undefined) handleError(prices.failure);
  }, [prices.failure, handleError]);

  const toggleClearModal = () => {
    setIsClearing(!isClearing);
    hotelsBrowsedEvents.clearDialogToggled(searchParameters);
  };

  const content = contentOf(history, prices, isListed);

  return (
    <View style={styles.page}>
      <NavigationBar
        icon="back"
        titleText={translate('hdb_hotelsbrowsed_page_title')}
        fullScreen
        onPress={popPage}
        onPressEventName={hotelsBrowsedKey}
        trailingButton={
          content === 'list' && (
            <LmrTextButton
              icon="trash"
              title={translate('hdb_clear')}
              textProps={{ textStyle: 'base' }}
              onPress={toggleClearModal}
            />
          )
        }
      />
      {content === 'waiting' && <LateSpinner />}
      {content === 'list' && (
        <HotelsBrowsedSectionList
          opening={opening}
          hotels={prices.shown}
          isLoading={prices.isLoading}
          hasFailed={prices.hasFailed}
          endReached={prices.endReached}
          tryGetMoreHotels={prices.tryGetMoreHotels}
          tryAgain={prices.tryAgain}
          deleteSpecificBrowsedHistory={history.deleteSpecificBrowsedHistory}
        />
      )}
      {content === 'noHotels' && <BrowsedEmptyView searchParameters={searchParameters} />}
      <ClearHistoryModal
        visible={isClearing}
        clearBrowsedHistory={history.clearBrowsedHistory}
        toggleClearModal={toggleClearModal}
        searchParameters={searchParameters}
      />
    </View>
  );
};
nameInCrashReports('HotelsBrowsed', HotelsBrowsed);

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack } },
});
