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
  const [trailingWidth, setTrailingWidth] = useState(TOUCH_SIZE);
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
        <View style={styles.leading}>{leadingButton}</View>
        <View style={styles.middle}>
          {/* The title stands in the middle of the bar, unless it is too long for that. */}
          <View style={{ flexGrow: 1, maxWidth: trailingWidth - TOUCH_SIZE }} />
          <LmrText
            weight="emphasized"
            numberOfLines={1}
            accessibilityRole={title ? 'header' : undefined}
            style={[styles.title, { color: theme.navigationBarTintColor }]}
          >
            {title}
          </LmrText>
        </View>
        <View
          onLayout={({ nativeEvent }) => setTrailingWidth(nativeEvent.layout.width)}
          style={[styles.trailing, trailingButton && styles.trailingButton]}
        >
          {trailingButton}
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
  leading: { width: TOUCH_SIZE },
  middle: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  title: { flexShrink: 1, marginHorizontal: tokens.spacingSm },
  trailing: { minWidth: TOUCH_SIZE },
  trailingButton: { paddingStart: tokens.spacingMd, paddingEnd: tokens.spacingSm + tokens.spacingMd },
});
