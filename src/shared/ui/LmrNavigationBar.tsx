import type { ReactElement } from 'react';
import { type ColorValue, StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { headerBarHeight } from './commonStyles';
import { SafeArea, topInset } from './SafeArea';

export type NavigationBarTheme = {
  navigationBarBackgroundColor: ColorValue;
  navigationBarTintColor: ColorValue;
  navigationBarShadowColor?: ColorValue;
  navigationBarStatusBarStyle?: 'light-content' | 'dark-content';
  navigationBarStatusBarColor?: string;
};

type LmrNavigationBarProps = {
  leadingButton: ReactElement;
  title?: string;
  theme: NavigationBarTheme;
  style?: StyleProp<ViewStyle>;
  /** The page reaches under the status bar, so the bar begins below it. */
  fullscreen?: boolean;
};

export const LmrNavigationBar = ({
  leadingButton,
  title = '',
  theme,
  style,
  fullscreen = false,
}: LmrNavigationBarProps) => {
  const Container = fullscreen ? SafeArea : View;
  const line = theme.navigationBarShadowColor !== undefined && {
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: theme.navigationBarShadowColor,
  };
  // Light signs can be read on a photo only, not on the ground of an ordinary bar.
  const coversPhoto = fullscreen && theme.navigationBarBackgroundColor === 'transparent';

  return (
    <Container
      style={[
        fullscreen && styles.belowStatusBar,
        { backgroundColor: theme.navigationBarBackgroundColor },
        line,
        style,
      ]}
    >
      {coversPhoto && theme.navigationBarStatusBarStyle && (
        <StatusBar
          barStyle={theme.navigationBarStatusBarStyle}
          backgroundColor={theme.navigationBarStatusBarColor}
          translucent
        />
      )}
      <View style={styles.bar}>
        {leadingButton}
        <LmrText
          weight="emphasized"
          numberOfLines={1}
          accessibilityRole={title ? 'header' : undefined}
          style={[styles.title, { color: theme.navigationBarTintColor }]}
        >
          {title}
        </LmrText>
        <View style={styles.balance} />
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
  title: { flex: 1, textAlign: 'center', marginHorizontal: tokens.spacingSm },
  /** As wide as the button, so that the title stands in the middle. */
  balance: { width: 44 },
});
