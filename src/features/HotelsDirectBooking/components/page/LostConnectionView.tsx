/*
 * Lays out a centred page that scrolls: a picture, a heading, advice and a button, with a link
 * below them if the caller passes `cancel`. It loads nothing and keeps no record of attempts; both
 * presses go straight to the caller's callbacks. In a low window the picture is left out, so that
 * the text and the button get its room.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { useLowWindow } from '@/shared/kit/useLowWindow';
import { translate } from '@/shared/translations/translate';
import { lostConnectionPicture } from './lostConnectionPicture';

type LostConnectionViewProps = {
  tryAgain: () => void;
  /** Where the page has no other way out. */
  cancel?: () => void;
};

/** Fills a page that couldn't be loaded. */
export const LostConnectionView = ({ tryAgain, cancel }: LostConnectionViewProps) => {
  // Looked up even when the picture isn't drawn, since a hook must run on every render.
  const picture = useLmrDynamicValue(lostConnectionPicture);
  const isLow = useLowWindow();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {!isLow && <LmrImage alt="" resizeMode="contain" source={picture} style={styles.picture} />}
      <LiveText accessibilityRole="header" weight="emphasized" style={styles.title}>
        {translate('hdb_sorry_lost_you')}
      </LiveText>
      <LmrText textStyle="sm" style={styles.advice}>
        {translate('hdb_internet_connection_not_working')}
      </LmrText>
      <LmrButton
        large
        title={translate('hdb_try_again')}
        onPress={tryAgain}
        testID="RoomsRatesErrorTryAgainButton"
      />
      {cancel && (
        <LmrTextButton title={translate('LABEL_COMMON_Cancel')} onPress={cancel} style={styles.cancel} />
      )}
    </ScrollView>
  );
};

/**
 * `flexGrow` stretches the content to the height of the scroll view, without which
 * `justifyContent` would have no spare room to centre in. Content that is taller still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: tokens.spacingBase },
  picture: { width: '100%', height: 150 },
  title: { marginTop: tokens.spacingLg, textAlign: 'center', lineHeight: tokens.lineHeightBase },
  advice: {
    marginTop: tokens.spacingSm,
    marginBottom: tokens.spacingLg,
    textAlign: 'center',
    lineHeight: tokens.lineHeightSm,
  },
  cancel: { marginTop: tokens.spacingLg },
});
