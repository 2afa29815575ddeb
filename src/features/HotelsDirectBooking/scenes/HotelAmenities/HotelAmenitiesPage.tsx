/*
 * Lays out the amenities of a hotel as a sub-page: a title, then one section for each group that
 * is left after filtering and sorting, with a rule between neighbours. The groups arrive as
 * properties and nothing is loaded here.
 */
import { Fragment } from 'react';
import { reporterOf } from '@/analytics/screenEvents';
import type { FromHotelDetails, HotelAmenitiesNavigation } from '@/app/payloads';
import { hotelAmenitiesPageKey } from '@/platform/screenKeys';
import { Rule } from '@/shared/kit/Rule';
import { translate } from '@/shared/translations/translate';
import { DetailSubPageLayout } from '../../components/subPage/DetailSubPageLayout';
import { readingColumn } from '../../components/subPage/readingColumn';
import { SubPageTitle } from '../../components/subPage/SubPageTitle';
import { AmenityGroupSection } from './AmenityGroupSection';
import { shownAmenities } from './shownAmenities';

const { eventName } = reporterOf(hotelAmenitiesPageKey);

/**
 * The amenities may be missing. The filter then starts from an empty list, and the page shows its
 * title without sections.
 */
type HotelAmenitiesPageProps = Partial<HotelAmenitiesNavigation> & FromHotelDetails;

export const HotelAmenitiesPage = ({ amenities, HDScrollPosition }: HotelAmenitiesPageProps) => (
  <DetailSubPageLayout
    titleText={translate('hdb_amenities')}
    eventPrefix={eventName}
    backIcon="chevron-left"
    HDScrollPosition={HDScrollPosition}
    contentContainerStyle={readingColumn}
  >
    <SubPageTitle textStyle="xl">{translate('hdb_amenities')}</SubPageTitle>
    {shownAmenities(amenities).map((group, index) => (
      <Fragment key={`${group.id}-${index}`}>
        {index > 0 && <Rule />}
        <AmenityGroupSection {...group} />
      </Fragment>
    ))}
  </DetailSubPageLayout>
);
