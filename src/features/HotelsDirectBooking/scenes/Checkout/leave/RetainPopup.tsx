/*
 * Shows a modal with two answers: the large button stays in the checkout, the text button leaves
 * it through `navigateBack`. Whether it is open is the parent's state, which comes in as
 * `isRetainPopupOpen` and is changed through `setRetainPopup`. Both answers close the popup and
 * log an event. A press on the backdrop closes it too, but logs nothing.
 */
import { ScrollView } from 'react-native';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, tokens } from '@/shared/kit/tokens';
import { useLowWindow } from '@/shared/kit/useLowWindow';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import { SemiModal } from '@/shared/ui/SemiModal';

/**
 * Indexed by the current colour scheme, so a key is needed for each scheme. The paths are literals
 * because the React Native bundler resolves `require` at build time.
 */
const pictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/confidence_message.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/confidence_messageDark.png'),
};

type RetainPopupProps = {
  isRetainPopupOpen: boolean;
  /**
   * Called here only with false; opening the popup is up to the parent.
   */
  setRetainPopup: (isOpen: boolean) => void;
  /** Leaves the checkout. */
  navigateBack: () => void;
  /**
   * Put before the event name: the prefix 'X' gives 'X_RetainPopupContinue'.
   */
  analyticsEventPrefix: string;
};

/** Asks once whether the traveller means to leave. */
export const RetainPopup = ({
  isRetainPopupOpen,
  setRetainPopup,
  navigateBack,
  analyticsEventPrefix,
}: RetainPopupProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  // A low window leaves out the picture, so that the question itself has room.
  const isLow = useLowWindow();
  const goOn = () => {
    setRetainPopup(false);
    logBackgroundEvent(`${analyticsEventPrefix}_RetainPopupContinue`, {});
  };
  // Closes the popup before navigating, so the parent's state isn't left open behind the
  // traveller. The event says `Cancel` because the booking is given up; `Continue` is the one for
  // staying.
  const leave = () => {
    setRetainPopup(false);
    navigateBack();
    logBackgroundEvent(`${analyticsEventPrefix}_RetainPopupCancel`, {});
  };

  return (
    <SemiModal
      visible={isRetainPopupOpen}
      animationIn="fadeIn"
      onBackdropPress={() => setRetainPopup(false)}
      containerStyle={styles.card}
    >
      <ScrollView contentContainerStyle={styles.content} style={styles.scroll}>
        {!isLow && (
          <LmrImage
            alt=""
            testID="retain"
            source={pictures[scheme]}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
        <LmrText textStyle="lg" weight="emphasized" accessibilityRole="header" style={styles.title}>
          {translate('hdb_confident_message_title')}
        </LmrText>
        <LmrText textStyle="sm" style={styles.text}>
          {translate('hdb_confident_message_body')}
        </LmrText>
      </ScrollView>
      <LmrButton
        large
        title={translate('hdb_confident_message_continue')}
        onPress={goOn}
        style={styles.button}
      />
      <LmrTextButton
        title={translate('Confident_message_body_leave_booking')}
        onPress={leave}
        style={styles.leave}
      />
    </SemiModal>
  );
};

/**
 * The card grows to the window's height at most. Since `scroll` may shrink but not grow, it is as
 * high as its content while there is room and scrolls when there isn't. The two buttons stand
 * outside it and so aren't scrolled away.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: {
    maxHeight: '100%',
    paddingTop: tokens.spacingLg,
    paddingHorizontal: tokens.spacingBase,
    gap: tokens.spacingBase,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: tokens.spacingMd },
  picture: { width: '100%', height: 129, marginBottom: tokens.spacingMd },
  title: { lineHeight: tokens.lineHeightLg, textAlign: 'center' },
  text: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm, textAlign: 'center' },
  button: { width: '100%', maxWidth: widths.form, alignSelf: 'center' },
  leave: { alignSelf: 'center' },
});
