/*
 * Sums up the stay in one panel: the partner as subtitle, then a photo of the room, the hotel with
 * its address, the facts of the stay and the room itself. The hotel's data come from the store,
 * while partner, photo and room hang on `rate`. With a null rate those three are left out, and the
 * rest is still drawn.
 */
import { useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { Later } from '@/shared/kit/Later';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { getHotelAddress, getHotelName, getHotelStars } from '@/store/selectors/hotelContent';
import { selectPartnerLogo } from '@/store/selectors/rates';
import { NameWithStars } from '../../../components/hotelContent/NameWithStars';
import { PartnerSentence } from '../../../components/rates/rateDetails/PartnerSentence';
import { BookedRoom } from './BookedRoom';
import { StayFacts } from './StayFacts';
import { SummaryPanel } from './SummaryPanel';

/** The stay itself: where, when and for how many. */
export const BookingDetailInformationCard = ({ rate }: { rate: Rate | null }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const hotelName = useAppSelector(getHotelName) ?? '';
  const stars = useAppSelector(getHotelStars);
  const address = useAppSelector(getHotelAddress);
  // Only the first photo is used. When there is one, `rate` can't be null, which is why the
  // photo's `alt` below may read `rate.roomDetail` directly.
  const photo = rate?.roomDetail?.photos?.[0]?.url;

  return (
    <SummaryPanel title={translate('hdb_booking_details_label_title')} subtitle={<Partner rate={rate} />}>
      {photo && <RoomPhoto template={photo} alt={rate.roomDetail?.name} />}
      <View style={styles.hotel}>
        <NameWithStars name={hotelName} hotelStars={stars} style={styles.name} />
        {Boolean(address) && (
          <View style={styles.address}>
            <LmrIcon icon="location" small style={styles.pin} />
            <LmrText textStyle="sm" style={styles.addressText}>
              {address}
            </LmrText>
          </View>
        )}
      </View>
      <StayFacts />
      <Later>{rate && <BookedRoom rate={rate} />}</Later>
    </SummaryPanel>
  );
};

/**
 * Names the partner, with its logo set into the translated sentence in place of `{partner_name}`.
 * Without a rate or a partner it draws nothing, but the hooks come first, as they have to run on
 * every render.
 */
const Partner = ({ rate }: { rate: Rate | null }) => {
  const logo = useAppSelector(state => selectPartnerLogo(state, rate));
  const color = colors.textSecondaryColor[useLmrColorScheme()];
  // The logo from the store goes into a copy of the partner, so the rate's own object stays
  // unchanged, and it replaces a `logo` that the partner may already carry.
  return (
    rate?.partner && (
      <PartnerSentence
        partner={{ ...rate.partner, logo }}
        withLogo={picture => translate('hbd_booking_details_partner', '{partner_name}', picture)}
        color={color}
      />
    )
  );
};

const RoomPhoto = ({ template, alt }: { template: string; alt?: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The width to ask the picture for: the window's, capped at `widths.text`, less four base
  // spacings. If the spacing were 16 and the cap didn't apply, a window 390 wide would give 390 -
  // 64 = 326, and a height of 163.
  const width = Math.min(useWindowDimensions().width, widths.text) - 4 * tokens.spacingBase;
  return (
    <View testID="selectedRoomImages">
      <LoadingImage
        image={pictureAddress(template, width, width / 2)}
        alt={alt}
        resizeMode="cover"
        style={styles.photo}
      />
    </View>
  );
};

/**
 * The photo's `aspectRatio` of 2 matches the `width / 2` in the requested picture; change both
 * together, or `cover` will crop more of it.
 */
const sheet = LmrDynamicStyleSheet.create({
  photo: {
    width: '100%',
    aspectRatio: 2,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  hotel: { gap: tokens.spacingSm },
  name: { lineHeight: tokens.lineHeightBase },
  address: { flexDirection: 'row', gap: tokens.spacingMd },
  pin: { color: ink.colorZephGrayTint02, lineHeight: tokens.lineHeightSm },
  addressText: { flexShrink: 1, color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});
