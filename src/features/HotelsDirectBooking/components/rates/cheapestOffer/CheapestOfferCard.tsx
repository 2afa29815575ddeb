/*
 * Picks what to show by the stage of the prices: the offer, a note that none is to be had, or a
 * spinner. An offer with a price wins over loading and failure, so it stays while newer prices are
 * fetched.
 */
import { StyleSheet, View } from 'react-native';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { RatesUnavailable } from '../RatesUnavailable';
import { offerStage } from './bestOffer';
import { CheapestOffer } from './CheapestOffer';
import { useFirstPriceReports } from './useFirstPriceReports';
import { usePricesFailure } from './usePricesFailure';

type CheapestOfferCardProps = {
  hotelName: string;
  /** Brings the page to the rooms that are booked in the app. */
  showBookableRooms: () => void;
};

/** What the hotel costs at best, as soon as that is known. */
export const CheapestOfferCard = (props: CheapestOfferCardProps) => {
  const stage = useAppSelector(offerStage);
  // Both hooks run before the switch and thus in every stage. Inside `CheapestOffer` they would
  // miss a failure that comes while the first prices are still awaited.
  usePricesFailure();
  useFirstPriceReports();
  switch (stage) {
    case 'offer':
      return <CheapestOffer {...props} />;
    case 'soldOut':
      return <RatesUnavailable />;
    case 'awaited':
      return (
        <View style={styles.awaited}>
          <LmrSpinner />
          <LmrText textStyle="sm" style={styles.text}>
            {translate('hdb_label_findingBestDeals')}
          </LmrText>
        </View>
      );
  }
};

const styles = StyleSheet.create({
  awaited: { alignItems: 'center', gap: tokens.spacingMd, paddingVertical: tokens.spacingLg },
  text: { textAlign: 'center', lineHeight: tokens.lineHeightSm },
});
