/*
 * Shows the offers of all providers from the store, under a navigation bar that stays in every
 * state. It starts no request for prices: it reads what the details page puts there and renders
 * again as that changes. A press on a tile dispatches chooseOtaRate with the offer, its row and
 * the scroll position of the details page, which is needed to bring that page to its rooms after
 * this one closes.
 */
import { FlatList, View } from 'react-native';
import { reporterOf } from '@/analytics/screenEvents';
import { popPage } from '@/app/navigation';
import type { FromHotelDetails } from '@/app/payloads';
import { useNextMorning } from '@/app/useNextMorning';
import { hotelRatesPageKey } from '@/platform/screenKeys';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { HIGHEST_BAR } from '@/shared/ui/SafeArea';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getHotelName } from '@/store/selectors/hotelContent';
import { getFinishedHotelPrices, getOtaRates, getPolicyInfo } from '@/store/selectors/prices';
import { getCheckInDate } from '@/store/selectors/stayDates';
import { readingColumn } from '../../components/subPage/readingColumn';
import { chooseOtaRate } from './chooseOtaRate';
import { OtaRateTile } from './OtaRateTile';

const { eventName } = reporterOf(hotelRatesPageKey);

/** The offers of all providers, as the details page has loaded them or is about to. */
export const HotelRatesPage = ({ HDScrollPosition }: FromHotelDetails) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  const hotelName = useAppSelector(getHotelName);
  // The order matters beyond display: a tile's row number goes along with the press, and the
  // reports take row 0 for the lowest price.
  const rates = useAppSelector(getOtaRates);
  const policyInfo = useAppSelector(getPolicyInfo);
  // This flag tells an empty result from one that is still to come; the number of rates alone
  // cannot.
  const isFinished = useAppSelector(getFinishedHotelPrices);
  // The hotel's page asks for tonight's, and says so if none come.
  useNextMorning(useAppSelector(getCheckInDate), popPage);

  // The list shows once loading has finished or as soon as there is any rate. Three rates during a
  // reload stay on show; no rates during a load give the spinner; no rates after it give a list
  // with just the policy text. The row number is part of each key because a partner can appear
  // twice: in rows 0 and 3 its keys still differ.
  return (
    <View style={styles.page}>
      <NavigationBar
        fullScreen
        icon="back"
        titleText={hotelName}
        onPress={popPage}
        onPressEventName={`${eventName}_BackTapped`}
      />
      {/* Newer prices replace those on show once they are there. */}
      {isFinished || rates.length > 0 ? (
        <FlatList
          testID="OtaRatesView_MainView"
          data={rates}
          keyExtractor={({ partnerName }, index) => `${partnerName}-${index}`}
          renderItem={({ item, index }) => (
            <OtaRateTile
              rateItem={item}
              index={index}
              onPress={() => dispatch(chooseOtaRate(item, index, HDScrollPosition))}
            />
          )}
          ListHeaderComponent={
            <LmrText textStyle="xs" style={styles.policy}>
              {policyInfo}
            </LmrText>
          }
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.rates}
        />
      ) : (
        <View style={styles.waiting}>
          <LmrSpinner large />
        </View>
      )}
    </View>
  );
};

/**
 * The shared column is spread first, so the spacing given after it wins where both set the same
 * property. The bottom padding leaves room to scroll the last tile clear of a bar at the screen's
 * edge.
 */
const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack } },
  rates: {
    ...readingColumn,
    gap: tokens.spacingBase,
    paddingTop: tokens.spacingBase,
    paddingBottom: HIGHEST_BAR,
  },
  policy: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
