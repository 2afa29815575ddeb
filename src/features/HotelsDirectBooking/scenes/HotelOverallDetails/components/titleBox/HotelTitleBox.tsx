import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import type { QueryParameters } from '@/store/slices/queryParameters';
import { spokenHotelName } from '../../../../components/hotelCard/hotelCardLabel';
import { SearchSummaryLink } from './SearchSummaryLink';

type HotelTitleBoxProps = {
  hotelName: string;
  hotelStars?: number | string;
  /** The stay on show. */
  query: QueryParameters;
};

/** The hotel's name with its stars, and the stay whose prices are shown. */
export const HotelTitleBox = ({ hotelName, hotelStars = 0, query }: HotelTitleBoxProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const stars = Math.floor(Number(hotelStars)) || 0;
  return (
    <View style={styles.box}>
      <LmrText
        accessibilityLabel={spokenHotelName(hotelName, stars)}
        textStyle="xl"
        weight="emphasized"
        accessibilityRole="header"
        style={styles.name}
      >
        {/* Inside the text: the stars follow the name's last word. */}
        {`${hotelName}  `}
        {stars > 0 && <LmrIcon icon="star" small count={stars} style={styles.stars} />}
      </LmrText>
      <SearchSummaryLink query={query} />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  box: { alignItems: 'flex-start', gap: tokens.spacingSm },
  // As wide as the page, or a long word would push it past the edge.
  name: { alignSelf: 'stretch', lineHeight: tokens.lineHeightXl, color: ink.colorZephGray },
  stars: { color: colors.colorAmber },
});
