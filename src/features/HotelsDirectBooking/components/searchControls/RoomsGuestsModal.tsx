import { useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { eventNameOn } from '@/analytics/screenEvents';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { Rule } from '@/shared/kit/Rule';
import { translate } from '@/shared/translations/translate';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import { panelColumn } from '../page/panelColumn';
import { ChildrenAgesPicker } from './ChildrenAgesPicker';
import type { CloseRequestObserver } from './CloseRequestObserverImpl';
import { rememberedAges, writeChildrenAges } from './guests/childrenAges';
import { TravellerCount } from './guests/TravellerCount';
import { SearchPanelHeader } from './SearchPanelHeader';
import { useCloseRequests } from './useCloseRequests';
import { waitForStorage } from './waitForStorage';

export type RoomsGuestsModalProps = {
  /** A hidden panel keeps what is chosen. */
  visible?: boolean;
  /** The adults searched for. */
  guests?: number;
  rooms?: number;
  /** Joined by commas; empty without children. */
  childrenAges?: string;
  /** The caller takes the numbers over and closes the panel. */
  onPressApply: (rooms: number, adults: number, childrenAges: string | undefined) => void;
  dismiss: () => void;
  closeRequestObserver?: CloseRequestObserver;
  /** The screen's word in event names, such as "DayView". */
  analyticsScreen: string;
};

/** The host can send the numbers as texts, and a link can leave them out. */
const countsOf = (guests?: number, rooms?: number) => ({
  guests: Number(guests) || 1,
  rooms: Number(rooms) || 1,
});

/** Where the traveller says who comes along and how many rooms that takes. */
export const RoomsGuestsModal = ({
  visible = true,
  guests,
  rooms,
  childrenAges,
  onPressApply,
  dismiss,
  closeRequestObserver,
  analyticsScreen,
}: RoomsGuestsModalProps) => {
  const [counts, setCounts] = useState(() => countsOf(guests, rooms));
  const [ages, setAges] = useState(childrenAges);
  const isApplying = useRef(false);

  useEffect(() => setCounts(countsOf(guests, rooms)), [guests, rooms]);

  const log = (deed: string) => logBackgroundEvent(eventNameOn(analyticsScreen, deed), {});

  // Every room needs an adult: one number takes the other along.
  const changeGuests = (number: number) => {
    setCounts({ guests: number, rooms: Math.min(counts.rooms, number) });
    log('RoomsGuestsModal_Guests_Changed');
  };

  const changeRooms = (number: number) => {
    setCounts({ guests: Math.max(counts.guests, number), rooms: number });
    log('RoomsGuestsModal_Rooms_Changed');
  };

  const changeAges = (changed: number[]) => {
    setAges(writeChildrenAges(changed));
    log('ChildrenModal_ChildrenAge_Changed');
  };

  const apply = async () => {
    if (isApplying.current) return;
    isApplying.current = true;
    if (ages) {
      log('RoomsGuestsChildrenAgesModal_Apply_Tapped');
      await waitForStorage(rememberedAges.write(ages));
    }
    // A cancel that came while the ages were written has closed the panel: the hand-back would open it again.
    if (!isApplying.current) return;
    isApplying.current = false;
    onPressApply(counts.rooms, counts.guests, ages);
    log('RoomsGuestsModal_Apply_Tapped');
  };

  const cancel = () => {
    isApplying.current = false;
    setCounts(countsOf(guests, rooms));
    dismiss();
    log('RoomsGuestsModal_Cancel_Tapped');
  };
  useCloseRequests(visible, cancel, closeRequestObserver);

  if (!visible) return null;
  return (
    <ScrollView contentContainerStyle={styles.panel} showsVerticalScrollIndicator={false}>
      <SearchPanelHeader
        applyTestID="RoomsGuestsSaveButton"
        onApply={apply}
        onCancel={cancel}
        title={translate('hdb_how_many_rooms_and_guests')}
      />
      <TravellerCount
        label={translate('hdb_adults')}
        max={10}
        min={1}
        onChange={changeGuests}
        value={counts.guests}
      />
      <Rule />
      <ChildrenAgesPicker childrenAges={ages} onChangeChildrenAges={changeAges} />
      <Rule />
      <TravellerCount
        label={translate('hdb_rooms')}
        max={5}
        min={1}
        onChange={changeRooms}
        value={counts.rooms}
      />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  panel: { ...panelColumn, paddingBottom: Platform.OS === 'ios' ? getStatusBarHeight() : 0 },
});
