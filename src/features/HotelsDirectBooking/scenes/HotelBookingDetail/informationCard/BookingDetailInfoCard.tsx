/*
 * Draws the main card of a booking: name and stars, status, refund, dates, photos, room facts,
 * amenities and a button to the hotel. The booking arrives as a prop and its parts are handed down
 * to the sections, while the photos are read from the store. Parts with nothing to show are left
 * out. Pressing the button or a photo navigates away, and the amenities open in a sheet that the
 * caller owns.
 */
import { View } from 'react-native';
import { screenEventNames } from '@/analytics/screenEvents';
import { goToGallery, goToHotelDetails } from '@/app/navigation';
import { hotelBookingDetailPageKey } from '@/platform/screenKeys';
import type { BookingDetailsRequest } from '@/services/endpoints/bookingManagement';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { Later } from '@/shared/kit/Later';
import { BADGE_TYPES, type BadgeType, LmrBadge, LmrBadgeIcons } from '@/shared/kit/LmrBadge';
import { LmrButton } from '@/shared/kit/LmrButton';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { BOOKING_DETAILS_IMAGE_DATA_SOURCE_NAME } from '@/store/constants';
import { useAppSelector } from '@/store/hooks';
import type { BookingDetails } from '@/store/model/bookingDetails';
import { getBookingDetailImageGallery } from '@/store/selectors/bookingDetails';
import { SimpleGallery } from '../../../components/galleries';
import { NameWithStars } from '../../../components/hotelContent/NameWithStars';
import type { SheetContent } from '../../../components/page/ContentSheet';
import { bookingDetailEvents } from '../bookingDetailEvents';
import { BookingDetailSection } from '../page/BookingDetailSection';
import { RefundSection } from '../refund/RefundSection';
import { hotelPageOf } from './hotelPage';
import { RoomAmenitiesRow } from './RoomAmenitiesRow';
import { RoomFacts } from './RoomFacts';
import { roomFactsOf } from './roomFactsOf';
import { StayDates } from './StayDates';

/**
 * The card itself makes no use of request; it passes it on to RefundSection.
 */
type BookingDetailInfoCardProps = {
  booking: BookingDetails;
  request: BookingDetailsRequest;
  openSheet: (sheet: SheetContent) => void;
};

/** What was booked, for when, and how it stands. */
export const BookingDetailInfoCard = ({ booking, request, openSheet }: BookingDetailInfoCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { hotelInfo, bookingInfo, cancellationInfo, statusInfo } = booking;
  // The empty defaults let the reads of room and rate fields below work for a booking without
  // them. They cover undefined, not null.
  const { name, stars, hotelId, roomInfo = {}, rateInfo = {} } = hotelInfo;

  // hotelPageOf runs at the press, not at render, because the dates it picks depend on the clock.
  // The move comes before the report, so it doesn't wait for analytics.
  const openHotel = () => {
    goToHotelDetails(hotelPageOf(booking));
    bookingDetailEvents.hotelOpened();
  };

  return (
    <BookingDetailSection>
      <View style={styles.card}>
        {name ? (
          <NameWithStars
            name={name}
            hotelStars={stars}
            textStyle="xl"
            accessibilityRole="header"
            style={styles.name}
          />
        ) : null}
        <StatusChip {...statusInfo} />
        <RefundSection booking={booking} request={request} />
        <StayDates {...bookingInfo} />
        <PhotoStrip />
        <RoomFacts
          roomName={roomInfo.name}
          facts={roomFactsOf(roomInfo, rateInfo, cancellationInfo.cancelPolicy ?? {})}
        />
        <RoomAmenitiesRow amenities={roomInfo.amenities ?? []} openSheet={openSheet} />
        {hotelId ? (
          <LmrButton
            type="secondary"
            title={translate('hdb_cancellation_View_hotel')}
            onPress={openHotel}
            style={styles.button}
          />
        ) : null}
      </View>
    </BookingDetailSection>
  );
};

/**
 * The icon's name comes with the booking, so it is checked before LmrIcon gets it; an unknown one
 * leaves the chip with its text alone. The cast of iconType checks nothing: a value without an
 * entry in BADGE_TYPES gives an undefined type.
 */
const StatusChip = ({ statusText, icon, iconType }: BookingDetails['statusInfo']) =>
  statusText ? (
    <LmrBadge
      message={statusText}
      type={BADGE_TYPES[iconType as BadgeType]}
      accessoryView={
        isIconName(icon) ? <LmrBadgeIcons icons={[<LmrIcon key={icon} icon={icon} />]} /> : undefined
      }
    />
  ) : null;

/**
 * Hands the gallery the name of an image source and not the addresses themselves, along with the
 * index that SimpleGallery passes to onPress.
 */
const openGallery = (initialRenderIndex: number) =>
  goToGallery({
    initialRenderIndex,
    analyticsScreen: screenEventNames[hotelBookingDetailPageKey],
    imageSource: BOOKING_DETAILS_IMAGE_DATA_SOURCE_NAME,
  });

/** Has its room from the start; the photos come when the words around them stand. */
const PhotoStrip = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const images = useAppSelector(getBookingDetailImageGallery);
  // The outer box has the full photo height before Later shows its content, so the facts below
  // don't jump when the gallery comes. With no images there is no press handler, and an empty
  // gallery can't be opened.
  return (
    <View style={styles.photos}>
      <Later>
        <SimpleGallery
          urls={images}
          height={PHOTO_HEIGHT}
          resizeMode="cover"
          countLabelBottom={tokens.spacingMd}
          countLabelRightMargin={tokens.spacingMd}
          onPress={images.length > 0 ? openGallery : undefined}
        />
      </Later>
    </View>
  );
};

/**
 * Must stay above the sheet, which reads it while the module loads. PhotoStrip may stand higher
 * up, since it reads the value only when it renders. The box and the gallery inside share it and
 * have to agree.
 */
const PHOTO_HEIGHT = 3 * tokens.spacingXxl;

/**
 * The hidden overflow is what cuts the photos to the rounded corners of their box.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: { gap: tokens.spacingLg },
  name: { lineHeight: tokens.lineHeightXl },
  photos: {
    height: PHOTO_HEIGHT,
    overflow: 'hidden',
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.softGroundColor,
  },
  button: { alignSelf: 'flex-end' },
});
