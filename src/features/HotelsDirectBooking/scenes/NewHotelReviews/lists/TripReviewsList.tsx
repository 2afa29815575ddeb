import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Later } from '@/shared/kit/Later';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';
import type { Review } from '@/store/model/reviews';
import { ListEndMarker } from './ListEndMarker';
import { PartnerTitle } from './PartnerTitle';
import { ReviewItems } from './ReviewItems';

const logo = require('@/features/HotelsDirectBooking/assets/img/trip_logo.png');

type TripReviewsListProps = {
  reviews: Review[];
  filters: ReactNode;
  /** Others are on their way, for other filters. */
  isReloading: boolean;
  /** Nothing more will come. */
  isFinished: boolean;
  /** The next ones didn't come. */
  hasFailed: boolean;
  askForMore: () => void;
};

const ListEnd = ({
  isFinished,
  hasFailed,
  askForMore,
}: Pick<TripReviewsListProps, 'isFinished' | 'hasFailed' | 'askForMore'>) => {
  if (isFinished) return <ListEndMarker />;
  if (!hasFailed) return <LmrSpinner style={styles.atEnd} />;
  return <LmrTextButton title={translate('hdb_try_again')} onPress={askForMore} style={styles.atEnd} />;
};

/** The reviews from Trip.com, below the filters that they can be narrowed by. */
export const TripReviewsList = ({ reviews, filters, isReloading, ...end }: TripReviewsListProps) => (
  <View>
    <PartnerTitle
      logo={
        <PartnerLogoWrapper>
          <LmrImage alt="Trip.com" source={logo} resizeMode="contain" style={styles.logo} />
        </PartnerLogoWrapper>
      }
    />
    {filters}
    <View>
      {/* Phones leave out a plain view until it turns pale, and would then build the photos anew. */}
      <View collapsable={false} style={isReloading && styles.outdated}>
        <ReviewItems reviews={reviews} />
      </View>
      {isReloading && <LmrSpinner style={styles.overList} />}
    </View>
    <Later>
      <ListEnd {...end} />
    </Later>
  </View>
);

const styles = StyleSheet.create({
  logo: { width: 78, height: 28 },
  outdated: { opacity: 0.4 },
  overList: { position: 'absolute', top: tokens.spacingXxl, start: 0, end: 0 },
  atEnd: { alignSelf: 'center', margin: tokens.spacingLg },
});
