/*
 * Explains in a picture, a title and a line of text how the partner takes the money. A deposit
 * decides all three: with one, the note speaks of the amount held on the card, and without one, of
 * what the partner charges. The picture also follows the light or dark appearance.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/**
 * The paths are written out in full because Metro resolves require at build time and can't follow
 * a computed path. The outer keys match the choice by deposit, the inner ones the colour scheme.
 */
const pictures = {
  debit: {
    light: require('@/features/HotelsDirectBooking/assets/img/PriceBreakDownPartner.png'),
    dark: require('@/features/HotelsDirectBooking/assets/img/PriceBreakDownPartnerDark.png'),
  },
  deposit: {
    light: require('@/features/HotelsDirectBooking/assets/img/PriceBreakDownPreAuth.png'),
    dark: require('@/features/HotelsDirectBooking/assets/img/PriceBreakDownPreAuthDark.png'),
  },
};

type PaymentNoteProps = {
  /** What the partner charges: nothing where all is paid at the hotel. */
  charged?: string;
  /**
   * Needed together with charged: the sentence about the charge names both, so it is left out if
   * either is missing.
   */
  partnerName?: string;
  /** The partner holds this amount on the card instead of charging it. */
  deposit?: string;
};

/** How the partner takes the money. */
export const PaymentNote = ({ charged, partnerName, deposit }: PaymentNoteProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  // An empty deposit counts as none, here and for the text and the picture. In the tests "£103"
  // gives "£103 is held on your card", and no deposit gives "We add no fee".
  const title = deposit
    ? translate('hotels_price_break_down_preauth_title', deposit)
    : translate('BC_quorvel_cut');
  // A deposit wins: charged isn't mentioned even if it is given. Without a deposit this may end up
  // undefined or an empty string, which Boolean(text) below turns into no line at all, leaving the
  // title alone.
  const text = deposit
    ? translate('hotels_price_break_down_preauth_desc', deposit)
    : charged && partnerName && translate('hotels_price_break_down_debited_by_2', charged, partnerName);

  return (
    <View style={styles.row}>
      <LmrImage
        alt=""
        resizeMode="contain"
        source={pictures[deposit ? 'deposit' : 'debit'][scheme]}
        style={[styles.picture, deposit ? styles.tall : styles.low]}
      />
      <View style={styles.texts}>
        <LmrText weight="emphasized" style={styles.title}>
          {title}
        </LmrText>
        {Boolean(text) && (
          <LmrText textStyle="sm" style={styles.text}>
            {text}
          </LmrText>
        )}
      </View>
    </View>
  );
};

/**
 * The picture's box has a fixed width and one of two heights, the deposit's twice the other;
 * "contain" fits the image inside without cropping it.
 */
const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', gap: tokens.spacingBase + tokens.spacingMd },
  picture: { width: 2 * tokens.spacingXl },
  low: { height: tokens.spacingXxl },
  tall: { height: 2 * tokens.spacingXxl },
  texts: { flex: 1, gap: tokens.spacingSm },
  title: { lineHeight: tokens.lineHeightBase },
  text: { lineHeight: tokens.lineHeightSm, color: colors.textSecondaryColor },
});
