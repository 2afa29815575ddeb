import { View } from 'react-native';
import { LmrBannerAlert } from '@/shared/kit/LmrBannerAlert';
import { translate } from '@/shared/translations/translate';
import { useAppSelector } from '@/store/hooks';
import { wasCardRefused } from '../../../payment/booking/bookingErrors';
import { getPaymentErrorReasonType } from '../../../payment/paymentErrorReason';

/** Why the card wasn't charged, unless that is told at one of its fields. */
export const PaymentFailureBanner = () => {
  const hasFailed = useAppSelector(wasCardRefused);
  const { display_option, key } = useAppSelector(getPaymentErrorReasonType);
  if (!hasFailed || display_option === 'INLINE') return null;
  return (
    <View testID="CheckoutFormContainer_LmrBannerAlert_paymentError">
      <LmrBannerAlert message={key || translate('hdb_payment_error_mock')} type="error" />
    </View>
  );
};
