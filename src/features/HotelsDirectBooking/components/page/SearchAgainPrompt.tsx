/*
 * Shows a picture, a heading, a line of advice and a button, one below the other, and passes a
 * press of the button to the caller, who has to start the search. It is a plain view that neither
 * scrolls nor fills the page, so it can stand among other content. The hook inside the markup runs
 * on every render, as nothing returns before it.
 */
import { StyleSheet, View } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { lostConnectionPicture } from './lostConnectionPicture';

/** Stands in the place of the hotels or destinations that a search couldn't load. */
export const SearchAgainPrompt = ({ onSearchAgain }: { onSearchAgain: () => void }) => (
  <View style={styles.content}>
    <LmrImage
      alt=""
      resizeMode="contain"
      source={useLmrDynamicValue(lostConnectionPicture)}
      style={styles.picture}
    />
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
 * The picture's box is as wide as the content and 200 high; "contain" fits the whole picture into
 * it without cropping.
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
