/*
 * Tells that card data is encrypted and offers a button that opens the certificate in a modal.
 * `showModal` is the only state: the button, the system's back button, the backdrop and the close
 * icon all change it through `toggleModal`. The window's width decides whether the sentence and
 * the button stand side by side with a divider, or one below the other without it.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ModalWrapper } from '@/shared/kit/ModalWrapper';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';

/** In a narrower window, long words would break in the middle if the two stood beside each other. */
const WIDTH_FOR_ROW = 360;

/** Says that card data is encrypted, and shows the certificate of who says so. */
export const SecurePaymentNotice = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Follows the window, so turning the device or splitting the screen changes the layout at once.
  // The limit itself counts as wide: 360 gives a row, 359 a column.
  const isRow = useWindowDimensions().width >= WIDTH_FOR_ROW;
  const [showModal, setShowModal] = useState(false);
  // Opens and closes alike. It negates the value of the render it was made in, so two calls before
  // the next render set the same value and don't cancel each other.
  const toggleModal = () => setShowModal(!showModal);
  // Used three times: as the button's visible text, as its accessibility label and as the
  // alternative text of the certificate.
  const securePayment = translate('hdb_checkout_label_securePayment');
  return (
    <View style={isRow ? styles.row : styles.column}>
      <LmrText style={styles.text} textStyle="sm">
        {translate('hdb_chekcout_cardInformationEncrypted')}
      </LmrText>
      {isRow && <View style={styles.divider} />}
      <LmrTouchable
        accessibilityLabel={securePayment}
        accessibilityRole="button"
        hitSlop={reachAround(tokens.lineHeightSm)}
        onPress={toggleModal}
        style={[styles.button, isRow && styles.buttonInRow]}
        testID="securePayment"
      >
        <LmrIcon icon="lock" small style={styles.link} />
        <LmrText style={[styles.buttonText, styles.link]} textStyle="sm" weight="emphasized">
          {securePayment}
        </LmrText>
      </LmrTouchable>
      <ModalWrapper
        backdropOpacity={1}
        isVisible={showModal}
        onBackButtonPress={toggleModal}
        onBackdropPress={toggleModal}
      >
        {/* A press on the certificate goes through to the backdrop. */}
        <View pointerEvents="none">
          <LmrImage
            alt={securePayment}
            source={require('@/features/HotelsDirectBooking/assets/img/PciDssCertificate2023.png')}
            style={styles.certificate}
          />
        </View>
        <View style={[styles.header, { top: getStatusBarHeight() }]}>
          <LmrIconButton
            accessibilityLabel={spokenName('close')}
            icon="close"
            iconStyle={styles.close}
            onPress={toggleModal}
            small
          />
        </View>
      </ModalWrapper>
    </View>
  );
};

/**
 * In `certificate` the height is left undefined so that `aspectRatio` derives it from the width:
 * 360 wide gives 500 high. In a low window `maxHeight` caps it, and `contain` then shows the whole
 * picture without cropping. `header` is taken out of the flow and lies over the picture; its `top`
 * is added when rendering, so that the close button clears the status bar. `buttonInRow` limits
 * the button to 60% of the row, which leaves the sentence some width even if the button's
 * translation is long.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  column: { alignItems: 'flex-start', gap: tokens.spacingMd },
  text: { flexShrink: 1, color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  divider: { width: tokens.borderSizeSm, height: tokens.spacingBase, backgroundColor: colors.lineColor },
  button: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  buttonInRow: { maxWidth: '60%' },
  buttonText: { flexShrink: 1, lineHeight: tokens.lineHeightSm },
  link: { color: ink.colorZephBlue },
  certificate: {
    width: '100%',
    height: undefined,
    aspectRatio: 360 / 500,
    maxHeight: '100%',
    resizeMode: 'contain',
  },
  header: { position: 'absolute', start: 0, end: 0, flexDirection: 'row' },
  close: { color: colors.colorWhite },
});
