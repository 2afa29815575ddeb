import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { ink, tokens } from '@/shared/kit/tokens';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { NameWithStars } from '../../../../components/hotelContent/NameWithStars';
import { SearchSummaryLink } from './SearchSummaryLink';

type HotelTitleBoxProps = {
  hotelName: string;
  hotelStars?: number | string;
  /** The stay on show. */
  query: QueryParameters;
};

/** The hotel's name with its stars, and the stay whose prices are shown. */
export const HotelTitleBox = ({ hotelName, hotelStars, query }: HotelTitleBoxProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.box}>
      <NameWithStars
        name={hotelName}
        hotelStars={hotelStars}
        textStyle="xl"
        accessibilityRole="header"
        style={styles.name}
      />
      <SearchSummaryLink query={query} />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  box: { alignItems: 'flex-start', gap: tokens.spacingSm },
  // As wide as the page, or a long word would push it past the edge.
  name: { alignSelf: 'stretch', lineHeight: tokens.lineHeightXl, color: ink.colorZephGray },
});
