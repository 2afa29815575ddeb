/*
 * Stacks what a booking consists of in one column: the stay, the contact details and, last, the
 * cost. The rate comes in as a prop and is handed down, while the contact card reads the store
 * itself. With a null rate, or one without a price, the breakdown is left out together with its
 * panel; the first card is rendered even then and has to cope with null.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Later } from '@/shared/kit/Later';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Rate } from '@/store/model/prices';
import { cugDealOf } from '../../../components/rates/cugDealOf';
import { PriceBreakdown } from '../../../components/rates/priceBreakdown/PriceBreakdown';
import { BookingDetailInformationCard } from './BookingDetailInformationCard';
import { SummaryPanel } from './SummaryPanel';
import { YourContactCard } from './YourContactCard';

/** What is being booked, for whom and for how much. It stands still while the booking goes on above it. */
export const BookingSummary = memo(({ rate }: { rate: Rate | null }) => (
  <View style={styles.panels}>
    <BookingDetailInformationCard rate={rate} />
    <Later>
      <YourContactCard />
      {rate?.price && (
        <SummaryPanel title={translate('hdb_bottom_sheet_price_breakdown')}>
          <PriceBreakdown
            prices={rate.price}
            cugInfo={cugDealOf(rate)}
            couponDeal={rate.couponDeal}
            partnerName={rate.partner?.name}
          />
        </SummaryPanel>
      )}
    </Later>
  </View>
));

const styles = StyleSheet.create({ panels: { gap: tokens.spacingBase } });
