/*
 * Shows an alert that offers to repeat an outdated search. useStaleReminder decides from the
 * freshness props when it is open, and the one button hands out a new cycle id, closes the alert
 * and starts the search.
 */
import { memo } from 'react';
import { createUuid } from '@/platform/uuid';
import { BUTTON_TYPE, DIALOG_TYPE, LmrDialog } from '@/shared/kit/LmrDialog';
import { translate } from '@/shared/translations/translate';
import { type Freshness, useStaleReminder } from './useStaleReminder';

export type StaleSearchReminderProps = Freshness & {
  setSearchStartFinishCycleId: (id: string) => void;
  /** Searches again. */
  onRefreshAction: () => void;
};

/**
 * The two callbacks are taken out first, so that the hook receives the Freshness props alone.
 */
const Reminder = ({
  setSearchStartFinishCycleId,
  onRefreshAction,
  ...freshness
}: StaleSearchReminderProps) => {
  const { isOpen, close } = useStaleReminder(freshness);
  // The new id is handed over before onRefreshAction is called, so the repeated search is not
  // requested under the previous id.
  const refresh = () => {
    setSearchStartFinishCycleId(createUuid());
    close();
    onRefreshAction();
  };
  return (
    <LmrDialog
      dialogType={DIALOG_TYPE.alert}
      icon={{ iconId: 'exclamation-circle', iconColor: 'colorAmber' }}
      title={translate('hdb_welcome_back')}
      description={translate('hdb_search_expired_15_mins')}
      actions={[{ text: translate('hdb_refresh'), type: BUTTON_TYPE.primary, callback: refresh }]}
      isOpen={isOpen}
    />
  );
};

/** Asks the traveller to refresh a search that has grown old. */
export const StaleSearchReminder = memo(Reminder);
