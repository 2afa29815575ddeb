/*
 * Turns an outcome into a dialog with its texts and buttons, and takes the traveller out of the
 * checkout on request. The outcome's status decides the texts and whether going on is offered; its
 * level decides between one page back and the results. Nothing is remembered here: the owner opens
 * and closes the dialog and stores the prices.
 */
import { Platform } from 'react-native';
import { FULL_SCREEN_HORIZONTAL, popPage, popToPage } from '@/app/navigation';
import { hotelDayViewPageKey } from '@/platform/screenKeys';
import type { LmrDialogAction } from '@/shared/kit/LmrDialog';
import { translate } from '@/shared/translations/translate';
import { useAppStore } from '@/store/hooks';
import { CheckoutDialog } from '../CheckoutDialog';
import { CHECK_LEVEL, type Outcome, TEST_STATUS } from './testOutcome';

const goToResults = (openedFromHotelsDayView: boolean) => {
  // On Android one page back is enough, whatever page the hotel was opened from.
  if (Platform.OS === 'android') return popPage();
  if (openedFromHotelsDayView) return popToPage(hotelDayViewPageKey);
  popToPage('', {
    selectTab: 'search',
    pageOptions: { name: hotelDayViewPageKey, options: { navigationMode: FULL_SCREEN_HORIZONTAL } },
  });
};

/**
 * A status other than a price increase reads as a loss, so a price drop mustn't be passed in.
 */
const textsOf = ({ status, level }: Outcome) => {
  if (status === TEST_STATUS.PRICE_INCREASED)
    return { title: 'hdb_rate_increase_error_title', text: 'hdb_room_rate_increased' };
  return level === CHECK_LEVEL.HOTEL
    ? { title: 'hdb_hotel_no_longer_available', text: 'hdb_hotel_was_popular_choose_another' }
    : { title: 'hdb_rates_unavailable_error_title', text: 'hdb_rates_unavailable_error_text' };
};

type ChangeDialogProps = {
  outcome: Outcome;
  isOpen: boolean;
  onContinue?: () => void;
  /** The traveller leaves the checkout for another room or hotel. */
  onChooseAnother: () => void;
};

/** Tells of a higher price or a lost room before the traveller pays. */
export const ChangeDialog = ({ outcome, isOpen, onContinue, onChooseAnother }: ChangeDialogProps) => {
  const store = useAppStore();
  const leave = () => {
    // Runs before the navigation: the owner closes the dialog and stores the new prices while the
    // checkout is still in place.
    onChooseAnother();
    if (outcome.level === CHECK_LEVEL.HOTEL) goToResults(store.getState().openedFromHotelsDayView === true);
    else popPage();
  };
  const chooseAnother = translate('hdb_choose_another');
  const actions: LmrDialogAction[] =
    outcome.status === TEST_STATUS.PRICE_INCREASED
      ? [
          { text: translate('hdb_continue_booking'), type: 'primary', callback: onContinue },
          { text: chooseAnother, type: 'secondary', callback: leave },
        ]
      : [{ text: chooseAnother, type: 'primary', callback: leave }];
  return <CheckoutDialog actions={actions} isOpen={isOpen} {...textsOf(outcome)} />;
};
