/*
 * Wraps the content of a gallery page in a black, full-height layout with a close button. The
 * button pops the page, and its event name is built from `analyticsScreen`; swipes are left to the
 * pages inside, which report them themselves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { popPage } from '@/app/navigation';
import { LmrAppearanceProvider } from '@/shared/kit/appearance';
import { colors } from '@/shared/kit/tokens';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { SafeArea } from '@/shared/ui/SafeArea';
import { closeEventName } from './galleryEvents';

type GalleryFrameProps = { analyticsScreen: string; children: ReactNode };

/** The dark ground that photos stand on in both appearances, and the way back. A phone on its side has to scroll. */
export const GalleryFrame = ({ analyticsScreen, children }: GalleryFrameProps) => (
  <LmrAppearanceProvider colorScheme="dark">
    <View style={styles.page}>
      <NavigationBar
        icon="close"
        onPress={popPage}
        onPressEventName={closeEventName(analyticsScreen)}
        backgroundColor="transparent"
        tintColor={colors.colorWhite}
        shadow={false}
        fullScreen
      />
      <SafeArea style={styles.body}>
        <ScrollView alwaysBounceVertical={false}>{children}</ScrollView>
      </SafeArea>
    </View>
  </LmrAppearanceProvider>
);

/**
 * `body` takes the height left in `page`, which bounds the `ScrollView`: without a bound it would
 * grow with its content and not scroll.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  page: { flex: 1, backgroundColor: colors.colorBlack },
});
