/*
 * Shows up to three popular rates in a row under a heading, with a button to the full list where
 * the store asks for it. Rates and button come from two selectors, and the section vanishes when
 * there are no rates. A pressed card is first reported and then goes one of two ways: a rate with
 * a deeplink leaves for the partner, one without leads to the rooms that can be booked here.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RateItem } from '@/store/model/prices';
import { getMostPopularRates, getShowMostPopularSeeAll } from '@/store/selectors/prices';
import { goToPartner } from '../goToPartner';
import { PopularRateCard } from './PopularRateCard';
import { popularRatesEvents } from './popularRatesEvents';

/** The others stand on the page of all rates. */
const MAX_CARDS = 3;

type PopularRatesProps = { showAllRates: () => void; showBookableRooms: () => void };

/** What others ask for the stay, and the way to all of them. */
export const PopularRates = ({ showAllRates, showBookableRooms }: PopularRatesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { dispatch, getState } = useAppStore();
  const rates = useAppSelector(getMostPopularRates);
  // Asked of the store rather than worked out from MAX_CARDS, so the button doesn't depend on
  // whether slice cut anything off.
  const hasMore = useAppSelector(getShowMostPopularSeeAll);
  // Must stay below the hooks: React needs the same hooks in the same order on each render, and
  // the list can be empty on one render and filled on the next.
  if (rates.length === 0) return null;

  const pressAll = () => {
    popularRatesEvents.allRatesPressed(getState());
    showAllRates();
  };
  const pressRate = (rate: RateItem) => {
    popularRatesEvents.ratePressed(getState(), rate);
    // Without a deeplink there is no site to open, as goToPartner would be left with an empty
    // address. The return also keeps leftForPartner from being reported for a traveller who stays
    // in the app.
    if (!rate.deeplink) {
      showBookableRooms();
      return;
    }
    dispatch(goToPartner(rate));
    // getState is called again here, so this report sees the state after goToPartner's dispatch,
    // while ratePressed saw the one before it.
    popularRatesEvents.leftForPartner(getState(), rate);
  };

  return (
    <View style={styles.rates}>
      <View style={styles.heading}>
        <LmrText textStyle="sm" style={styles.title}>
          {translate('rate_label_morePopularChoices')}
        </LmrText>
        {hasMore && <LmrTextButton title={translate('hdb_see_all')} onPress={pressAll} />}
      </View>
      <View style={styles.cards}>
        {rates.slice(0, MAX_CARDS).map((rate, index) => (
          <PopularRateCard key={index} rate={rate} onPress={pressRate} />
        ))}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  rates: { gap: tokens.spacingMd },
  heading: { flexDirection: 'row', justifyContent: 'space-between', gap: tokens.spacingBase },
  title: { flexShrink: 1, color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  cards: { flexDirection: 'row', gap: tokens.spacingMd },
});
