/*
 * Shows a small card picture that points out the security code, in a light or a dark version. The
 * brand comes from the caller or, failing that, from the card number in the form's state.
 */
import { Image, StyleSheet } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { useAppSelector } from '@/store/hooks';
import { getCardType } from '../../../payment/cards/getCardType';

const onBack = {
  light: require('@/shared/assets/images/cards/securityCode.png'),
  dark: require('@/shared/assets/images/cards/securityCodeDark.png'),
};
const onFront = {
  light: require('@/shared/assets/images/cards/securityCodeAmex.png'),
  dark: require('@/shared/assets/images/cards/securityCodeAmexDark.png'),
};

/** Where the code stands on a card of this brand; without one, on the card whose number was typed. */
export const SecurityCodePicture = ({ brand }: { brand?: string }) => {
  const typedBrand = useAppSelector(({ form }) => getCardType(form.payment?.cardToken as string | undefined));
  // Only American Express gets the front picture; an unknown or still missing brand falls to the
  // back.
  const picture = useLmrDynamicValue((brand ?? typedBrand) === 'american-express' ? onFront : onBack);
  return <Image source={picture} style={styles.picture} />;
};

const styles = StyleSheet.create({ picture: { width: 50, height: 32, resizeMode: 'contain' } });
