/*
 * Draws a centred picture, a heading, a line of advice and a button, and keeps no state of its
 * own. A press only calls `onSearchAgain`, so what is loaded again is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/**
 * Both pictures are bundled, as `require` needs a fixed path. The hook picks one of the pair each
 * time that the component is drawn.
 */
const picture = {
  light: require('@/features/HotelsDirectBooking/assets/img/LostConnection.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/LostConnectionDark.png'),
};

/** Stands in the place of what couldn’t be loaded. */
export const LostConnection = ({ onSearchAgain }: { onSearchAgain: () => void }) => (
  <View style={styles.content}>
    <LmrImage alt="" resizeMode="contain" source={useLmrDynamicValue(picture)} style={styles.picture} />
    <LmrText accessibilityRole="header" style={styles.title} weight="emphasized">
      {translate('hdb_looks_like_connection_dropped')}
    </LmrText>
    <LmrText style={styles.advice} textStyle="xs">
      {translate('hdb_want_to_search_again')}
    </LmrText>
    <LmrButton onPress={onSearchAgain} title={translate('hdb_go_for_it')} type="secondary" />
  </View>
);

/**
 * With `contain` the picture is scaled to fit and never cropped: a square one in a width of 320 is
 * drawn 200 by 200.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: tokens.spacingLg },
  picture: { width: '100%', height: 200 },
  title: { lineHeight: tokens.lineHeightBase, marginTop: tokens.spacingLg, textAlign: 'center' },
  advice: {
    lineHeight: tokens.lineHeightXs,
    marginTop: tokens.spacingSm,
    marginBottom: tokens.spacingLg,
    textAlign: 'center',
  },
});
