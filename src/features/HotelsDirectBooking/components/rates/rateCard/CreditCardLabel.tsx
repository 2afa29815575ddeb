/*
 * Draws a pill with an icon and a text over a picture of a card. The picture is placed absolutely
 * and comes first among the children, so the pill, drawn after it, covers the part where they
 * overlap. Picture and gradient are picked by the colour scheme.
 */
import { View } from 'react-native';
import {
  LmrDynamicStyleSheet,
  setOpacity,
  useLmrColorScheme,
  useLmrDynamicStyleSheet,
} from '@/shared/kit/appearance';
import { alongLine, GradientView } from '@/shared/kit/GradientView';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';

const pictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/creditCardImage.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/creditCardImageDark.png'),
};

/**
 * Some of these stops let through what is behind them. The pill's backgroundColor lies there;
 * without it the card would show through the gradient.
 */
const grounds = {
  light: [setOpacity(colors.colorJade, 0.1), colors.colorJade],
  dark: [setOpacity(colors.colorFern, 0.1), setOpacity(colors.colorFern, 0.7)],
};

/** What the traveller gains by paying with a certain card. A picture of a card shows behind the label. */
export const CreditCardLabel = ({ text }: { text: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  return (
    <View style={styles.label}>
      <LmrImage alt="" source={pictures[scheme]} style={styles.card} />
      <GradientView colors={grounds[scheme]} {...alongLine} style={styles.pill}>
        <LmrIcon icon="thumbs-up" small style={styles.icon} />
        <LmrText textStyle="xs" style={styles.text}>
          {text}
        </LmrText>
      </GradientView>
    </View>
  );
};

/**
 * Also sets how far the card rises: top is minus half of it, -16 for 32, so the upper half stands
 * out above the label at another height too.
 */
const cardHeight = 32;

/**
 * The label is as wide as its content, up to its parent's width; text may shrink, so a long one
 * wraps beside the icon.
 */
const sheet = LmrDynamicStyleSheet.create({
  label: { alignSelf: 'flex-end', maxWidth: '100%', marginTop: tokens.spacingBase },
  card: {
    position: 'absolute',
    top: -cardHeight / 2,
    end: tokens.spacingBase,
    width: 44,
    height: cardHeight,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingSm,
    paddingHorizontal: tokens.spacingMd,
    paddingVertical: tokens.spacingSm,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: colors.backgroundColor,
  },
  icon: { color: ink.colorFern },
  text: { flexShrink: 1, lineHeight: tokens.lineHeightXs },
});
