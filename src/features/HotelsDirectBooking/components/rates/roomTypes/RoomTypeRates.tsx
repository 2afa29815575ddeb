/*
 * Fills an open room type card: its photos, then one bookable card for each group that has a rate.
 * Rates chosen here and in the modal both go through select, which dispatches the booking with the
 * room type's id. The cards here use the page's sheet, while the modal brings its own.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { detailsScreenName } from '@/analytics/screenEvents';
import { goToGallery } from '@/app/navigation';
import { Rule } from '@/shared/kit/Rule';
import { tokens } from '@/shared/kit/tokens';
import { HOTEL_ROOM_MAPPING_IMAGE_DATA_SOURCE_NAME } from '@/store/constants';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import type { Rate, RateGroup, RoomType } from '@/store/model/prices';
import { roomEvents, type SelectClickArea } from '../choosing/roomEvents';
import { startDBook } from '../choosing/startDBook';
import { BookableRate, type SheetHost } from './BookableRate';
import { MoreOptionsModal } from './MoreOptionsModal';
import { RoomPhotos } from './RoomPhotos';

/** The photos of a room type, and the first rate of each group: the others wait behind "more options". */
export const RoomTypeRates = ({ roomType, ...sheetHost }: SheetHost & { roomType: RoomType }) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  // Kept after the modal closes, because the modal must stay mounted to report that it is hidden
  // and start the booking. It also serves as the fallback when newer prices have no group with its
  // flag.
  const [moreOptions, setMoreOptions] = useState<RateGroup>();
  // Separate from the group, so that closing hides the modal without removing what it shows.
  const [areMoreOptionsShown, showMoreOptions] = useState(false);

  // A group is keyed by its flag where it has one, so its card keeps its state when newer prices
  // change the order of the groups.
  const groups = roomType.rateGroups ?? [];
  const select = (rate: Rate, clickArea: SelectClickArea) =>
    dispatch(startDBook(roomType.id, rate, clickArea));

  // The images are built from the same list as those in RoomPhotos, blanks included, so the
  // pressed index opens the same photo.
  const openGallery = (initialRenderIndex: number) => {
    roomEvents.photoPressed();
    goToGallery({
      analyticsScreen: detailsScreenName,
      images: (roomType.photos ?? []).map(({ url = '' }) => url),
      imageSource: HOTEL_ROOM_MAPPING_IMAGE_DATA_SOURCE_NAME,
      initialRenderIndex,
      navigationStartTimestamp: Date.now(),
    });
  };

  // The group and the visibility are set in one handler, and React renders them together: the
  // modal appears with the new group and not with the previous one.
  const openMoreOptions = (group: RateGroup) => {
    roomEvents.moreOptionsOpened(store.getState(), roomType.id, group);
    setMoreOptions(group);
    showMoreOptions(true);
  };

  return (
    <>
      <RoomPhotos roomType={roomType} group={groups[0]} onPress={openGallery} />
      {groups.map(
        (group, index) =>
          group.rates[0] && (
            <Fragment key={group.commendatoryFlag ?? index}>
              {index > 0 && <Rule style={styles.line} />}
              <BookableRate
                {...sheetHost}
                rate={group.rates[0]}
                roomType={roomType}
                group={group}
                goToDBook={select}
                toggleShowMoreOptionsModal={openMoreOptions}
              />
            </Fragment>
          ),
      )}
      {moreOptions && (
        <MoreOptionsModal
          roomType={roomType}
          group={groups.find(hasFlagOf(moreOptions)) ?? moreOptions}
          isVisible={areMoreOptionsShown}
          onClose={() => showMoreOptions(false)}
          goToDBook={select}
        />
      )}
    </>
  );
};

/** Newer prices bring a new record of the group, with the same flag. */
const hasFlagOf =
  ({ commendatoryFlag }: RateGroup) =>
  (group: RateGroup) =>
    group.commendatoryFlag === commendatoryFlag;

const styles = StyleSheet.create({
  line: { marginHorizontal: tokens.spacingBase },
});
