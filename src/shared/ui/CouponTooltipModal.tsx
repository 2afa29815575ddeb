/*
 * Lays out the card that explains a discount: a close icon, a heading with the percentage, a
 * sentence with partner and remaining time, and a button to confirm. It keeps no state; visibility
 * comes from the caller. The sentence is filled in two steps: the partner's name here, the time in
 * `CountdownText`, which also renders the strong spans.
 */
import { StyleSheet } from 'react-native';
import { setOpacity } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { CountdownText } from './CountdownText';
import { PopUpCard } from './PopUpCard';

type CouponTooltipModalProps = {
  modalVisible: boolean;
  /**
   * Serves the backdrop, the back button, the icon and the confirm button alike. It flips rather
   * than closes, so it relies on being called while the card is open.
   */
  toggleModalState: () => void;
  couponDiscount: number;
  /**
   * Inserted by placeholder name, so the order of placeholders in the text doesn't matter, and
   * through a function, so a "$" stays literal.
   */
  partnerName: string;
  /**
   * Should stay the same while mounted: the countdown parses it once.
   */
  expirationDateTime: string;
};

/**
 * The colour carries the transparency itself, which is why the backdrop's own opacity is 1.
 */
const veil = setOpacity(colors.colorZephBlueShade03, 0.78);

/** Says what a discount is, who grants it and how long it lasts. */
export const CouponTooltipModal = ({
  modalVisible,
  toggleModalState,
  couponDiscount,
  partnerName,
  expirationDateTime,
}: CouponTooltipModalProps) => (
  <PopUpCard
    isVisible={modalVisible}
    animationIn="fadeIn"
    animationOut="fadeOut"
    backdropColor={veil}
    backdropOpacity={1}
    onBackdropPress={toggleModalState}
    onBackButtonPress={toggleModalState}
    button={
      <LmrButton
        large
        title={translate('hdb_reviews_got_it')}
        onPress={toggleModalState}
        testID="confirmButton"
      />
    }
  >
    <LmrTouchable
      style={styles.close}
      hitSlop={tokens.spacingBase}
      onPress={toggleModalState}
      accessibilityLabel={spokenName('close')}
      testID="closeButton"
    >
      <LmrIcon icon="close" small />
    </LmrTouchable>
    <LmrText textStyle="xl" weight="emphasized" accessibilityRole="header" style={styles.title}>
      {translate('hdb_directDiscount_badge_tooltipModal_header').replace(
        '{discount}',
        String(couponDiscount),
      )}
    </LmrText>
    <CountdownText
      style={styles.body}
      translationString={translate('hdb_directDiscount_badge_tooltipModal_content').replace(
        '{partnerName}',
        () => partnerName,
      )}
      timePlaceholder="{time}"
      expirationDateTime={expirationDateTime}
    />
  </PopUpCard>
);

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  title: { marginTop: tokens.spacingBase, lineHeight: tokens.lineHeightXl, textAlign: 'center' },
  body: { marginTop: tokens.spacingBase, lineHeight: tokens.lineHeightBase, textAlign: 'center' },
});
