/*
 * Joins the visit of the details page to its view. What the list already knew of the price is
 * handed to the visit and, through a context, to the components below.
 */
import { useMemo } from 'react';
import { nameInCrashReports } from '@/app/crashReport';
import type { ModuleVisibilityProperties } from '@/app/ModuleVisibility';
import type { HotelDetailsNavigation } from '@/app/payloads';
import { KnownFromList } from '../../components/rates/knownFromList';
import { HotelOverallDetailsView } from './HotelOverallDetailsView';
import { useDetailsVisit } from './visit/useDetailsVisit';

type HotelDetailsContainerProps = Partial<HotelDetailsNavigation & ModuleVisibilityProperties>;

export const HotelDetailsContainer = ({
  prevState: { dayViewPrice, dayViewCheapestOfferPartnerId } = {},
  screenIsInForeground = true,
}: HotelDetailsContainerProps) => {
  // Without word from the host, the page counts as being in front.
  const { leaveFor } = useDetailsVisit(screenIsInForeground, dayViewPrice);
  // A new object on each render would make all readers of the context render again.
  const known = useMemo(
    () => ({ dayViewPrice, dayViewCheapestOfferPartnerId }),
    [dayViewPrice, dayViewCheapestOfferPartnerId],
  );
  return (
    <KnownFromList value={known}>
      <HotelOverallDetailsView leaveFor={leaveFor} />
    </KnownFromList>
  );
};
nameInCrashReports('HotelsDetailsContainer', HotelDetailsContainer);
