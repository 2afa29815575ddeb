/*
 * Lists a hotel's policies and fetches the translation of a notice when its link is pressed. The
 * policies arrive as properties, while the translation travels through the store: a press
 * dispatches the request, the reply lands in the state, and the list receives it beside the
 * originals. The store is shared with the details page, so this page clears the translation when
 * it goes.
 */
import { useEffect, useRef } from 'react';
import { reporterOf } from '@/analytics/screenEvents';
import type { FromHotelDetails, HotelPoliciesNavigation } from '@/app/payloads';
import { requestCulture } from '@/platform/culture';
import { hotelPoliciesPageKey } from '@/platform/screenKeys';
import { getHotelPolicyTranslation } from '@/services/actions/translations';
import { cleanHotelPolicyTranslation } from '@/store/actions/reviews';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { HotelPolicy } from '@/store/model/hotel';
import { HotelPolicyList } from '../../components/hotelContent/HotelPolicyList';
import { DetailSubPageLayout } from '../../components/subPage/DetailSubPageLayout';
import { readingColumn } from '../../components/subPage/readingColumn';
import { SubPageTitle } from '../../components/subPage/SubPageTitle';

const { eventName } = reporterOf(hotelPoliciesPageKey);

type HotelPoliciesPageProps = Partial<HotelPoliciesNavigation> & FromHotelDetails;

export const HotelPoliciesPage = ({ hotelPolicies, HDScrollPosition }: HotelPoliciesPageProps) => {
  const dispatch = useAppDispatch();
  const hotelId = useAppSelector(state => state.queryParameters.hotelId ?? '');
  const policyTranslation = useAppSelector(state => state.policyTranslation);

  // The details page below shows the same policies in the hotel's own words.
  useEffect(
    () => () => {
      // Returned as the cleanup, this runs on unmount and not on opening.
      dispatch(cleanHotelPolicyTranslation());
    },
    [dispatch],
  );

  /** Its link can still be pressed while the translation is on its way. */
  const pending = useRef<string>(undefined);
  // A repeated press on the same notice is dropped while its request runs, but a press on another
  // notice goes through and takes over the pending key.
  const tryGetTranslation = async ({ key, locale }: HotelPolicy) => {
    if (pending.current === key) return;
    pending.current = key;
    // A notice without a locale is sent as if written in the traveller's own, so the request
    // always names an original language.
    await dispatch(
      getHotelPolicyTranslation({
        ...requestCulture,
        originalLocale: locale || requestCulture.locale,
        hotelId,
        policyType: key,
      }),
    );
    // Suppose A is pressed, then B before A is answered. When A ends, the pending key is B and
    // must stay, or B could be asked for twice.
    if (pending.current === key) pending.current = undefined;
  };

  return (
    <DetailSubPageLayout
      titleText={hotelPolicies?.title}
      eventPrefix={eventName}
      HDScrollPosition={HDScrollPosition}
      contentContainerStyle={readingColumn}
    >
      <SubPageTitle>{hotelPolicies?.title}</SubPageTitle>
      <HotelPolicyList
        policies={hotelPolicies?.content}
        policyTranslation={policyTranslation}
        tryGetTranslation={tryGetTranslation}
      />
    </DetailSubPageLayout>
  );
};
