import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, photoTextShadow, tokens } from '@/shared/kit/tokens';

type HotelCardNameProps = {
  name?: string;
  stars?: number;
  isOnPhoto?: boolean;
  /** Where a long name leaves them no room the stars stand below it. Otherwise the name is cut off for them. */
  canWrap?: boolean;
};

/** A hotel's name in one line, and its stars. */
export const HotelCardName = ({
  name,
  stars = 0,
  isOnPhoto = false,
  canWrap = false,
}: HotelCardNameProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!name) return null;
  return (
    <View style={[styles.row, canWrap && styles.wrapping]}>
      <LmrText weight="emphasized" numberOfLines={1} style={[styles.name, isOnPhoto && styles.onPhoto]}>
        {name}
      </LmrText>
      {stars > 0 && (
        <LmrIcon icon="star" small count={stars} style={[styles.stars, isOnPhoto && styles.onPhoto]} />
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 1.5 * tokens.spacingSm },
  wrapping: { flexWrap: 'wrap' },
  name: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
  stars: { fontSize: tokens.fontSizeXs, letterSpacing: tokens.spacingSm / 2, color: colors.colorAmber },
  onPhoto: { color: colors.colorWhite, ...photoTextShadow },
});
