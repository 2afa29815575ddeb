import { StyleSheet } from 'react-native';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText, type LmrTextProps } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { keepInFront } from '@/shared/kit/writingDirection';
import { translate } from '@/shared/translations/translate';

type NameWithStarsProps = Omit<LmrTextProps, 'children' | 'weight'> & {
  name: string;
  /** Half a star isn't shown. */
  hotelStars?: number | string;
};

/** A hotel's whole name. Its stars stand inside the text: they follow the last word, whatever line that is in. */
export const NameWithStars = ({ name, hotelStars, ...text }: NameWithStarsProps) => {
  const stars = Math.floor(Number(hotelStars)) || 0;
  return (
    <LmrText
      // The stars are characters of the icon font: a screen reader can't say them.
      accessibilityLabel={stars > 0 ? `${name}. ${translate(`hdb_stars_${stars}`)}` : name}
      weight="emphasized"
      {...text}
    >
      {keepInFront(name)}
      {stars > 0 && '  '}
      {stars > 0 && (
        <LmrIcon
          icon="star"
          small
          count={stars}
          style={[styles.stars, text.textStyle !== 'xl' && styles.besideText]}
        />
      )}
    </LmrText>
  );
};

const styles = StyleSheet.create({
  stars: { color: colors.colorAmber },
  /** They stand on the line of writing: as large as beside a page's title, they would rise above the letters. */
  besideText: { fontSize: tokens.fontSizeXs, letterSpacing: tokens.spacingSm / 2 },
});
