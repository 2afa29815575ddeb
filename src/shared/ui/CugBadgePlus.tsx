import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { type BadgeType, LmrBadge } from '@/shared/kit/LmrBadge';
import { colors, tokens } from '@/shared/kit/tokens';

export const CugBadgePlusAlign = { left: 'left', right: 'right' } as const;

type CugBadgePlusProps = {
  /** The reason for the price, such as "Members' price". */
  description?: string | null;
  discount?: string | null;
  align?: keyof typeof CugBadgePlusAlign;
  primaryStyle?: StyleProp<ViewStyle>;
  secondaryStyle?: StyleProp<ViewStyle>;
};

/** Only for the colour of their writing: the badges bring grounds of their own. */
const types: Record<'light' | 'dark', [first: BadgeType, second: BadgeType]> = {
  light: ['destructive', 'success'],
  dark: ['success', 'destructive'],
};

/** A price for a closed group of travellers: the reason first, then the size of the deal. */
export const CugBadgePlus = ({
  description,
  discount,
  align = 'right',
  primaryStyle,
  secondaryStyle,
}: CugBadgePlusProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [firstType, secondType] = types[useLmrColorScheme()];
  const [first, second] = [description, discount].filter(message => !!message);
  if (!first) return null;

  return (
    <View style={[styles.row, align === 'right' && styles.atEnd]}>
      <LmrBadge type={firstType} message={first} style={[styles.badge, styles.first, primaryStyle]} />
      {second && (
        <LmrBadge type={secondType} message={second} style={[styles.badge, styles.second, secondaryStyle]} />
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: { flexShrink: 1, maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingSm },
  atEnd: { justifyContent: 'flex-end' },
  badge: { height: tokens.spacingLg, maxWidth: '100%' },
  first: { backgroundColor: { light: colors.colorZephGray, dark: colors.colorWhite } },
  second: { backgroundColor: colors.backgroundSecondaryColor },
});
