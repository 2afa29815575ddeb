/*
 * Feeds the form from the store and turns its two ways out into actions: saving reports an event,
 * dispatches the new stay and closes; closing only reports and closes.
 */
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { culture, requestCulture } from '@/platform/culture';
import { getHolidays } from '@/services/actions/calendarPrices';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeStay } from '../../../../components/rates/changeStay';
import { detailsEvents } from '../../detailsEvents';
import { EditDetailsModal } from './EditDetailsModal';
import { type EditedStay, editableStay } from './editedStay';

export const EditDetailsModalContainer = ({ close }: { close: () => void }) => {
  const dispatch = useAppDispatch();
  const query = useAppSelector(state => state.queryParameters);
  const holidays = useAppSelector(state => state.holidays);
  const { entityId } = query;

  // Asks for holidays on Android alone, when the form opens and again if `entityId` changes. The
  // calendar gets whatever the store holds by then.
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    dispatch(getHolidays({ ...requestCulture, locale: culture.locale, entityId }));
  }, [dispatch, entityId]);

  // Calls `close` directly and not the form's `onClose`, so a saved edit isn't reported as a
  // closed one too.
  const save = (stay: EditedStay) => {
    detailsEvents.editSaved();
    dispatch(changeStay(stay));
    close();
  };

  return (
    <EditDetailsModal
      stay={editableStay(query)}
      holidays={holidays}
      onSave={save}
      onClose={() => {
        detailsEvents.editClosed();
        close();
      }}
    />
  );
};
