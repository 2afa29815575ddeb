/*
 * Shows an alert about changed prices and carries out the traveller's answer. The props that
 * aren't picked out by name go on to useStaleReminder, which decides when the alert is open; the
 * others serve the two buttons. Either button logs its event and closes the alert before it calls
 * back to the screen for the search or the new time.
 */
import { memo } from 'react';
import { appsHotelEvents } from '@/analytics/events/appsHotelEvents';
import { createUuid } from '@/platform/uuid';
import { BUTTON_TYPE, DIALOG_TYPE, LmrDialog } from '@/shared/kit/LmrDialog';
import { translate } from '@/shared/translations/translate';
import type { StaleSearchReminderProps } from './StaleSearchReminder';
import { useStaleReminder } from './useStaleReminder';

type PriceChangeReminderProps = StaleSearchReminderProps & {
  /** Lets the prices on show count as fresh from now on. */
  updateDayviewSearchhCompletedTime: () => void;
  analyticsScreen: string;
  trafficSource?: string;
  impressionId?: string;
};

const Reminder = ({
  setSearchStartFinishCycleId,
  onRefreshAction,
  updateDayviewSearchhCompletedTime,
  analyticsScreen,
  trafficSource,
  impressionId,
  ...freshness
}: PriceChangeReminderProps) => {
  const { isOpen, close } = useStaleReminder(freshness);
  const origin = { trafficSource, impressionId, pageName: analyticsScreen };
  // The new cycle id is handed over first, ahead of the event and of the refresh that belongs to
  // that cycle.
  const refresh = () => {
    setSearchStartFinishCycleId(createUuid());
    appsHotelEvents.logRefreshSearchButtonClick(origin);
    close();
    onRefreshAction();
  };
  // Starts no search and leaves the cycle id alone. Closing only hides the alert; the new
  // completed time is what makes the present results count as fresh.
  const goBack = () => {
    appsHotelEvents.logBackToResultsButtonClick(origin);
    close();
    updateDayviewSearchhCompletedTime();
  };
  return (
    <LmrDialog
      dialogType={DIALOG_TYPE.alert}
      icon={{ iconId: 'exclamation-circle', iconColor: 'colorAmber' }}
      title={translate('hdb_priceChange_modal_title')}
      description={translate('hdb_priceChange_modal_description_refresh')}
      actions={[
        { text: translate('hdb_button_refreshSearch'), type: BUTTON_TYPE.primary, callback: refresh },
        {
          text: translate('hdb_priceAlerts_label_successButtonText'),
          type: BUTTON_TYPE.secondary,
          callback: goBack,
        },
      ]}
      scrimAction={{ enabled: true }}
      isOpen={isOpen}
    />
  );
};

/** Leaves the traveller the choice between fresh prices and the results as they are. */
export const PriceChangeReminder = memo(Reminder);
