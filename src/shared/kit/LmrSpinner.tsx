/*
 * Wraps the platform's activity indicator with the kit's colours and sizes. The colour comes from
 * the theme or the fixed table and is then resolved for the current appearance, while the size
 * depends on the platform. The exported component gets its `theme` through `withTheme`.
 */
import { ActivityIndicator, type ActivityIndicatorProps, Platform } from 'react-native';
import { useLmrDynamicValue } from './appearance';
import { getThemeAttributes, type LmrTheme, withTheme } from './theme';
import { colors } from './tokens';

const SPINNER_TYPES = { primary: 'primary', light: 'light', dark: 'dark' } as const;

type LmrSpinnerProps = Omit<ActivityIndicatorProps, 'size' | 'color'> & {
  type?: keyof typeof SPINNER_TYPES;
  small?: boolean;
  large?: boolean;
  theme?: LmrTheme;
};

const spinnerColors = {
  primary: colors.primaryColor,
  light: colors.colorWhite,
  dark: colors.colorZephGray,
};

/** iOS knows two sizes, the other platforms any. */
const sizeOf = (small: boolean, large: boolean) => {
  // If both flags are set, `large` wins on iOS and `small` wins elsewhere.
  if (Platform.OS === 'ios') return large ? 'large' : 'small';
  if (small) return 20;
  return large ? 40 : 28;
};

const LmrSpinnerWithoutTheme = ({
  type = 'primary',
  small = false,
  large = false,
  theme,
  ...rest
}: LmrSpinnerProps) => {
  // Only the primary type can be coloured by the theme; light and dark keep their fixed colours,
  // as does primary when the theme names none.
  const themed = type === 'primary' ? getThemeAttributes(['spinnerPrimaryColor'], theme) : undefined;
  const color = useLmrDynamicValue(themed?.spinnerPrimaryColor ?? spinnerColors[type]);
  return (
    <ActivityIndicator accessibilityRole="progressbar" color={color} size={sizeOf(small, large)} {...rest} />
  );
};

export const LmrSpinner = withTheme(LmrSpinnerWithoutTheme);
