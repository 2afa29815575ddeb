import { View } from 'react-native';
import { LmrBannerAlert } from '@/shared/kit/LmrBannerAlert';
import { useAppSelector } from '@/store/hooks';
import { getRefusal } from '../../../payment/refusal';

/** Why the card wasn't charged, unless that is shown at one of its fields. */
export const PaymentFailureBanner = () => {
  const refusal = useAppSelector(getRefusal);
  if (!refusal || refusal.field) return null;
  return (
    <View testID="CheckoutFormContainer_LmrBannerAlert_paymentError">
      <LmrBannerAlert message={refusal.reason} type="error" />
    </View>
  );
};
