/*
 * Shows the hotel's name in a bar with a back button. What going back means is up to the caller;
 * the analytics event is named by the store's prefix plus `_BackTapped`.
 */
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { useAppSelector } from '@/store/hooks';
import { getHotelName } from '@/store/selectors/hotelContent';
import { getAnalyticsEventPrefix } from './checkoutEvents';

/** The hotel's name, and the way back. */
export const CheckoutHeader = ({ onBack }: { onBack: () => void }) => {
  const eventName = `${useAppSelector(getAnalyticsEventPrefix)}_BackTapped`;
  return (
    <HeaderBar
      bottomLine
      leftButton={{ icon: 'back', onPress: onBack, eventName }}
      titleText={useAppSelector(getHotelName)}
    />
  );
};
