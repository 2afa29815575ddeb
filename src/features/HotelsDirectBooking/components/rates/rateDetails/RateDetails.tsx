/*
 * Lays out the sections of one rate from top to bottom: photos, summary, policies, what the price
 * includes, amenities, children and extra beds, and the partner. The offer type decides how much
 * is shown: anything but 'dbook' keeps only the policies and the partner. Each condition stands
 * here and not inside a section, because Divided drops false and null but counts every element,
 * even one that would draw nothing. The height comes from the scroll view, which needs a parent
 * that leaves it room.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import type { ChildrenAndExtraBed as ChildrenAndExtraBedContent } from '@/store/model/hotel';
import type { Rate, RoomType } from '@/store/model/prices';
import { SimpleGallery } from '../../galleries';
import { RateSummary } from '../rateCard/RateSummary';
import { pickFeatures } from '../rateCard/rateFeatures';
import { useRoomPhotoHeight } from '../useRoomPhotoHeight';
import { ChildrenAndExtraBed } from './ChildrenAndExtraBed';
import { PartnerProvides } from './PartnerProvides';
import { PolicyItem } from './PolicyItem';
import { PriceIncludes } from './PriceIncludes';
import { RoomAmenities } from './RoomAmenities';
import { SheetScrollView } from './SheetScrollView';

type RateDetailsProps = {
  /**
   * Its own photos fill the gallery here, not those of the room type.
   */
  rate: Rate;
  /** Missing when newer prices lack it. */
  roomType?: RoomType;
  /**
   * Its section needs at least one entry in content. The length is made a boolean first, since a
   * bare 0 would pass through Children.toArray and be drawn as text outside a text element.
   */
  childrenAndExtraBed?: ChildrenAndExtraBedContent;
  /** What the checkout found about the cancellation policy since the traveller saw it. */
  policyChanged?: string;
};

/** Everything about one rate, in a scroll view that fills what its sheet leaves. */
export const RateDetails = ({ rate, roomType, childrenAndExtraBed, policyChanged }: RateDetailsProps) => {
  const photoHeight = useRoomPhotoHeight();
  const backgroundColor = useLmrDynamicValue(colors.softGroundColor);
  // The defaults stand in for undefined only, so that the length checks below work on a rate
  // without photos or inclusions.
  const { photos = [], partner, showDirect, priceIncludes = [], offerType } = rate;
  // Without a room type the amenities are an empty list, and their section is left out like that
  // of a room that has none.
  const { amenities = [] } = roomType ?? {};
  /** Of a room at a partner's site only the terms are known. */
  const isBookedHere = offerType === 'dbook';

  return (
    <SheetScrollView>
      {isBookedHere && photos.length > 0 && (
        <SimpleGallery
          urls={photos.map(({ url = '' }) => url)}
          photoPartners={photos.map(({ fromPartner = '' }) => fromPartner)}
          height={photoHeight}
          countLabelBottom={tokens.spacingMd}
          countLabelRightMargin={tokens.spacingMd}
          resizeMode="cover"
          style={[styles.gallery, { backgroundColor }]}
        />
      )}
      <Divided>
        {isBookedHere && <RateSummary rate={rate} roomType={roomType} />}
        {pickFeatures(rate, 'policies').map(feature => (
          <PolicyItem
            key={feature.key}
            policyItem={feature}
            partner={partner}
            showDirect={showDirect}
            policyChanged={policyChanged}
          />
        ))}
        {isBookedHere && priceIncludes.length > 0 && <PriceIncludes priceIncludes={priceIncludes} />}
        {isBookedHere && amenities.length > 0 && <RoomAmenities amenities={amenities} />}
        {isBookedHere && !!childrenAndExtraBed?.content?.length && (
          <ChildrenAndExtraBed childrenAndExtraBed={childrenAndExtraBed} />
        )}
        {partner && <PartnerProvides partner={partner} offerType={offerType} showDirect={showDirect} />}
      </Divided>
    </SheetScrollView>
  );
};

/** Draws a line between any two sections that are there. */
const Divided = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).map((section, index) => (
    <Fragment key={index}>
      {index > 0 && <Rule style={styles.line} />}
      {section}
    </Fragment>
  ));

/**
 * The rule carries the space between sections, half above and half below it, so a section needs no
 * outer margin. The gallery stands outside Divided and brings its own bottom margin; hiding the
 * overflow clips the photos to its rounded corners.
 */
const styles = StyleSheet.create({
  gallery: { marginBottom: tokens.spacingBase, borderRadius: tokens.borderRadiusSm, overflow: 'hidden' },
  line: { marginVertical: tokens.spacingBase },
});
