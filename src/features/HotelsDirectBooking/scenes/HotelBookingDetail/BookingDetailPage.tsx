/*
 * Shows a booking in one of three forms: a placeholder while it loads, a retry view after a
 * failure, or the scrolling sections. The loading flags, the stage of the cancellation and the
 * retry callback come from the parent; the page itself holds no more than a handle to the sheet.
 * Sections open that one sheet through a callback and pass it their content. While a cancellation
 * is under way or has just succeeded, an overlay lies over whichever form is shown.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { BookingDetailsRequest } from '@/services/endpoints/bookingManagement';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { PageUnderSheet } from '@/shared/kit/PageUnderSheet';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import type { BookingDetails } from '@/store/model/bookingDetails';
import { backButton } from '../../components/page/backButton';
import { ContentSheet, type ContentSheetHandle, type SheetContent } from '../../components/page/ContentSheet';
import { LostConnectionView } from '../../components/page/LostConnectionView';
import { BookingDetailInfoCard } from './informationCard/BookingDetailInfoCard';
import { ManageBookingSection } from './manage/ManageBookingSection';
import type { Cancellation } from './manage/useCancellation';
import { BookingPlaceholder } from './page/BookingPlaceholder';
import { StatusOverlay } from './page/StatusOverlay';
import { BookingInfoSection } from './sections/BookingInfoSection';
import { ContactDetailsSection } from './sections/ContactDetailsSection';
import { GettingThereSection } from './sections/GettingThereSection';

type BookingDetailPageProps = {
  booking: BookingDetails;
  /** Names the booking to the back end and to the reports. */
  request: BookingDetailsRequest;
  /**
   * Takes precedence over a failure, so a retry shows the placeholder even if the earlier failure
   * is still recorded.
   */
  isLoading: boolean;
  hasFailed: boolean;
  /**
   * Three of its stages matter here: "sending" and "done" add an overlay, "lost" replaces the
   * sections with the retry view.
   */
  cancellation: Cancellation;
  onRetry: () => void;
};

export const BookingDetailPage = ({
  booking,
  request,
  isLoading,
  hasFailed,
  cancellation,
  onRetry,
}: BookingDetailPageProps) => {
  const styles = useLmrDynamicStyleSheet(sheetStyles);
  const sheet = useRef<ContentSheetHandle>(null);
  // The handle is empty until the sheet is mounted. A call before that does nothing.
  const openSheet = (content: SheetContent) => sheet.current?.open(content);
  const closeSheet = () => sheet.current?.close();

  const isCancelling = cancellation.stage === 'sending';

  const content = () => {
    if (isLoading) return <BookingPlaceholder />;
    // A lost reply counts as a failure even when a booking is at hand, since that booking may be
    // out of date. The retry therefore has to end the "lost" stage as well as load again, or this
    // view would stay.
    if (hasFailed || cancellation.stage === 'lost') return <LostConnectionView tryAgain={onRetry} />;
    return (
      <ScrollView
        // Screen readers press what they read, whatever lies over it: "Cancel booking" would ask again.
        accessibilityElementsHidden={isCancelling}
        importantForAccessibility={isCancelling ? 'no-hide-descendants' : 'auto'}
        contentContainerStyle={styles.sections}
      >
        <BookingDetailInfoCard booking={booking} request={request} openSheet={openSheet} />
        <GettingThereSection hotel={booking.hotelInfo} />
        <ContactDetailsSection traveller={booking.travelersInfo} />
        <BookingInfoSection booking={booking} openSheet={openSheet} />
        <ManageBookingSection
          booking={booking}
          request={request}
          cancellation={cancellation}
          openSheet={openSheet}
          closeSheet={closeSheet}
        />
      </ScrollView>
    );
  };

  return (
    <PageUnderSheet sheet={<ContentSheet ref={sheet} closesOutside={false} />} style={styles.page}>
      <HeaderBar leftButton={backButton} />
      <View style={styles.body}>
        {content()}
        {isCancelling && (
          <StatusOverlay description={translate('hdb_cancellation_Cancellation_request_sent')} />
        )}
        {cancellation.stage === 'done' && (
          <StatusOverlay icon="tick" description={translate('hdb_cancellation_Cancellation_successcul')} />
        )}
      </View>
    </PageUnderSheet>
  );
};

/**
 * The body fills what the header leaves free.
 */
const sheetStyles = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgroundColor },
  body: { flex: 1 },
  sections: { paddingTop: tokens.spacingBase, paddingBottom: tokens.spacingXxl },
});
