/*
 * Shows the amenities in a full-screen picker with a Clear button above and an apply button below.
 * Presses in the columns go straight to the store, so the buttons for leaving differ only in what
 * happens next: back closes the picker alone, while apply closes it and then the filter modal
 * behind it.
 */
import { useState } from 'react';
import { translate } from '@/shared/translations/translate';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { AMENITIES } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AmenityColumns } from './AmenityColumns';
import { clearAmenities } from './amenityActions';
import type { AmenitiesGroup } from './amenityTables';
import { ClearButton } from './ClearButton';
import { FilterApplyFooter } from './FilterApplyFooter';
import { closingEvents, filterEvents } from './filterEvents';
import type { FilterSectionProps } from './sectionContract';
import { useSectionSignals } from './useSectionSignals';

/**
 * Subscribes to the search by itself, so the modal above needn't follow its progress.
 */
const Footer = ({ onPressApply }: { onPressApply: () => void }) => (
  <FilterApplyFooter
    hasFailed={useAppSelector(state => state.searchResults.error)}
    hotelsSearchPerformanceImprovement={useAppSelector(
      state => state.config.hotelsSearchPerformanceImprovement,
    )}
    onPressApply={onPressApply}
    searchResults={useAppSelector(state => state.searchResults.results)}
  />
);

type AmenitiesModalProps = FilterSectionProps & {
  visible: boolean;
  toggle: () => void;
};

/** All amenities on offer. Each press is written at once: leaving takes nothing back. */
export const AmenitiesModal = ({
  visible,
  toggle,
  facet,
  applied,
  filterModalApply,
  analyticsScreen,
}: AmenitiesModalProps) => {
  const dispatch = useAppDispatch();
  // While undefined, the columns show the first group on offer.
  const [openGroup, setOpenGroup] = useState<AmenitiesGroup>();
  // Tells onHidden which way the picker was left: only after apply may it go on to
  // filterModalApply.
  const [isApplying, setIsApplying] = useState(false);

  const clear = () => {
    setOpenGroup(undefined);
    dispatch(clearAmenities(analyticsScreen));
  };
  // Clearing the whole filter modal reaches this section too: in the modal's tests, one press
  // there also logs a Clear for the amenities.
  useSectionSignals({ clear });

  // Only asks the picker to close. The filter modal is told from onHidden, once the picker is
  // gone, so the two don't close at the same time.
  const apply = () => {
    filterEvents.applied(analyticsScreen, AMENITIES);
    setIsApplying(true);
    toggle();
  };

  return (
    <FullScreenModal
      isVisible={visible}
      onBackButtonPress={toggle}
      onHidden={() => isApplying && filterModalApply(true)}
    >
      <HeaderBar
        bottomLine
        leftButton={{ icon: 'back', eventName: closingEvents.amenities(analyticsScreen), onPress: toggle }}
        rightButtons={[{ key: 'clearButton', element: <ClearButton onPress={clear} /> }]}
        titleText={translate('hdb_amenities')}
      />
      <AmenityColumns
        amenities={facet.values}
        analyticsScreen={analyticsScreen}
        chosen={applied?.ids ?? []}
        onOpenGroup={setOpenGroup}
        openGroup={openGroup}
      />
      <Footer onPressApply={apply} />
    </FullScreenModal>
  );
};
