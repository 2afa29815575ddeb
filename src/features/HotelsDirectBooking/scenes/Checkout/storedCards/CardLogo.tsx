/*
 * Shows the picture of a card's brand in a small box, or a general payment-card icon where
 * creditCardImages has none for the key.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrImage } from '@/shared/kit/LmrImage';
import { ink } from '@/shared/kit/tokens';
import { creditCardImages } from '../../../payment/cards/creditCardImages';

type CardLogoProps = {
  /** Key of the card's brand; any card's icon stands for one without a logo. */
  brand: string;
  /** Faded, for a card that can't pay. */
  isDisabled?: boolean;
};

export const CardLogo = ({ brand, isDisabled = false }: CardLogoProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A key that the table doesn't know gives undefined, which leads to the icon below and not to an
  // empty image.
  const logo = creditCardImages[brand];
  return (
    <View style={[styles.place, isDisabled && styles.disabled]}>
      {logo ? (
        <LmrImage alt="" source={logo} style={styles.logo} />
      ) : (
        <LmrIcon icon="payment-card" style={styles.icon} />
      )}
    </View>
  );
};

/**
 * The box has a fixed size and both contents are centred in it, so the texts beside it start at
 * the same place with a picture or an icon.
 */
const sheet = LmrDynamicStyleSheet.create({
  place: { width: 42, height: 27, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  logo: { width: '100%', height: '100%', resizeMode: 'contain' },
  icon: { color: ink.colorZephGrayTint03 },
});
