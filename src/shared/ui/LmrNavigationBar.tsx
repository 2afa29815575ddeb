import { type ReactElement, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { TOUCH_SIZE } from '@/shared/kit/touchSize';
import { headerBarHeight } from './commonStyles';
import { SafeArea, topInset } from './SafeArea';

type NavigationBarTheme = {
  navigationBarBackgroundColor: ColorValue;
  navigationBarTintColor: ColorValue;
  navigationBarShadowColor?: ColorValue;
  /**
   * These two aren't drawn: the host sets the status bar, as the page's options ask. The framework would go back to
   * values of its own afterwards, and leave white signs on a white page.
   */
  navigationBarStatusBarStyle?: 'light-content' | 'dark-content';
  navigationBarStatusBarColor?: string;
};

type LmrNavigationBarProps = {
  leadingButton: ReactElement;
  /** What can be done on the page. */
  trailingButton?: ReactElement | false;
  title?: string;
  theme: NavigationBarTheme;
  style?: StyleProp<ViewStyle>;
  /** The page reaches under the status bar, so the bar begins below it. */
  fullscreen?: boolean;
};

export const LmrNavigationBar = ({
  leadingButton,
  trailingButton,
  title = '',
  theme,
  style,
  fullscreen = false,
}: LmrNavigationBarProps) => {
  // A button with a text is as wide as the text is in the traveller's language.
  const [trailingWidth, setTrailingWidth] = useState(0);
  const Container = fullscreen ? SafeArea : View;
  const line = theme.navigationBarShadowColor !== undefined && {
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: theme.navigationBarShadowColor,
  };

  return (
    <Container
      style={[
        fullscreen && styles.belowStatusBar,
        { backgroundColor: theme.navigationBarBackgroundColor },
        line,
        style,
      ]}
    >
      <View style={styles.bar}>
        {/* Both sides share what the title leaves: it stands in the middle of the bar, unless it is too long for that. */}
        <View style={styles.side}>{leadingButton}</View>
        <LmrText
          weight="emphasized"
          numberOfLines={1}
          accessibilityRole={title ? 'header' : undefined}
          style={[styles.title, { color: theme.navigationBarTintColor }]}
        >
          {title}
        </LmrText>
        <View style={[styles.side, trailingButton && { minWidth: trailingWidth }]}>
          {trailingButton && (
            <View
              onLayout={({ nativeEvent }) => setTrailingWidth(nativeEvent.layout.width)}
              style={styles.trailing}
            >
              {trailingButton}
            </View>
          )}
        </View>
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({
  belowStatusBar: { paddingTop: topInset },
  bar: {
    height: headerBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: tokens.spacingSm,
  },
  side: { flexGrow: 1, flexBasis: 0, minWidth: TOUCH_SIZE, alignItems: 'flex-start' },
  title: { flexShrink: 1, marginHorizontal: tokens.spacingSm },
  trailing: {
    alignSelf: 'flex-end',
    paddingStart: tokens.spacingMd,
    paddingEnd: tokens.spacingSm + tokens.spacingMd,
  },
});
