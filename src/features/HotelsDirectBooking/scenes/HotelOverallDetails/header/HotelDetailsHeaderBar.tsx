import { memo } from 'react';
import { View } from 'react-native';
import { popPage } from '@/app/navigation';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrHorizontalNav } from '@/shared/kit/LmrHorizontalNav';
import { LmrHorizontalNavItem } from '@/shared/kit/LmrHorizontalNavItem';
import { colors, tokens } from '@/shared/kit/tokens';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import { detailsEvents } from '../detailsEvents';
import { type HeaderGround, headerInk } from './headerColors';
import { SaveHotelButtonContainer } from './SaveHotelButtonContainer';
import { ShareButtonContainer } from './ShareButtonContainer';

/** A tab that leads to a part of the page. */
export interface AnchorTab {
  name: string;
  anchorName: ScrollAnchor;
}

type HotelDetailsHeaderBarProps = {
  hotelName: string;
  ground: HeaderGround;
  /** Empty while the tabs are hidden. */
  navigators: AnchorTab[];
  /** The `name` of the tab whose part is in view. */
  selectedNavItem: string;
  onPressNavigator: (anchorName: ScrollAnchor) => void;
};

const goBack = () => {
  detailsEvents.backPressed();
  popPage();
};

const DrawnHeaderBar = ({
  hotelName,
  ground,
  navigators,
  selectedNavItem,
  onPressNavigator,
}: HotelDetailsHeaderBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const fontColor = useLmrDynamicValue(headerInk(ground));
  const circleColor = useLmrDynamicValue(colors.backgroundElevation01Color);
  const hasGround = ground === 'bar';
  return (
    <View pointerEvents={hasGround ? 'auto' : 'box-none'} style={[styles.header, hasGround && styles.ground]}>
      <HeaderBar
        leftButton={{ icon: 'back', onPress: goBack }}
        // Over a photo the name stands below it, for screen readers too.
        titleText={hasGround ? hotelName : null}
        theme={{ backgroundColor: 'transparent', fontColor }}
        iconCirclesColor={ground === 'circles' ? circleColor : undefined}
        rightButtons={[
          { key: 'saveHotelButton', element: <SaveHotelButtonContainer ground={ground} /> },
          { key: 'shareButton', element: <ShareButtonContainer ground={ground} /> },
        ]}
      />
      {navigators.length > 0 && (
        <LmrHorizontalNav spaceAround selectedId={selectedNavItem}>
          {navigators.map(({ name, anchorName }) => (
            <LmrHorizontalNavItem
              key={name}
              id={name}
              title={name}
              onPress={() => onPressNavigator(anchorName)}
            />
          ))}
        </LmrHorizontalNav>
      )}
    </View>
  );
};

/**
 * Lies over the top of the page: what can be done with the hotel and, from the prices on, tabs to the parts below. The
 * page is drawn anew, and gets further parts, several times while it fills in: the header stays as it is.
 */
export const HotelDetailsHeaderBar = memo(DrawnHeaderBar);

const sheet = LmrDynamicStyleSheet.create({
  header: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  ground: {
    backgroundColor: colors.backgroundElevation01Color,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
  },
});
