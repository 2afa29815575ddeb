import { StyleSheet, View } from 'react-native';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { translate } from '@/shared/translations/translate';

type SeeAllButtonProps = {
  title?: string;
  /** Where it stands, for the event of its press. */
  source: 'hotelAmenities' | 'hotelDetailReview' | 'GoodToKnow';
  onPress?: () => void;
};

/** Leads from a part of the hotel's details to a page with all of it. */
export const SeeAllButton = ({ title, source, onPress }: SeeAllButtonProps) => (
  <View style={styles.row}>
    <LmrTextButton
      title={title || translate('hdb_see_all')}
      onPress={() => {
        reporterOf(hotelDetailsPageKey).log('SeeAllButton_Tapped', { source });
        onPress?.();
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
