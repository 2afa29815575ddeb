/*
 * Shows chips and badges in their variants: selectable, disabled, filled, and with icons before or
 * after the label. The star chips work as a single choice held in local state, while the other
 * chips keep a fixed look when pressed.
 */
import { useState } from 'react';
import { BADGE_TYPES, type BadgeType, LmrBadge, LmrBadgeIcons } from '@/shared/kit/LmrBadge';
import { CHIP_TYPES, LmrChip } from '@/shared/kit/LmrChip';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { colors } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const Stars = () => {
  // Holds one label, not a set, so choosing '5' deselects '4+' at once. Pressing the chosen chip
  // again changes nothing, so one of the three is selected at any time. The star is amber on the
  // unselected chips; on the selected one the style is false, which leaves the icon's own colour.
  const [chosen, setChosen] = useState('4+');
  return ['5', '4+', '3+'].map(stars => (
    <LmrChip
      key={stars}
      label={stars}
      onPress={() => setChosen(stars)}
      selected={stars === chosen}
      trailingAccessoryView={
        <LmrIcon icon="star" small style={stars !== chosen && { color: colors.colorAmber }} />
      }
    />
  ));
};

export const labels: GallerySection = {
  title: 'Chips and badges',
  // One badge per key of BADGE_TYPES, so a type added to the kit shows up by itself. The cast is
  // needed because Object.keys returns plain strings. The key props on the icons are there because
  // they are passed in an array.
  Content: () => (
    <>
      <Specimen name="LmrChip">
        <Stars />
        <LmrChip
          label="Free cancellation"
          onPress={() => {}}
          selected
          trailingAccessoryView={<LmrIcon icon="close" small />}
        />
        <LmrChip disabled label="Sold out" />
        <LmrChip label="Free cancellation" onPress={() => {}} type={CHIP_TYPES.fill} />
        <LmrChip
          label="Directions"
          leadingAccessoryView={<LmrIcon icon="navigation" small />}
          onPress={() => {}}
        />
      </Specimen>
      <Specimen name="LmrBadge">
        {(Object.keys(BADGE_TYPES) as BadgeType[]).map(type => (
          <LmrBadge key={type} message={type} type={type} />
        ))}
        <LmrBadge
          message="Members’ price"
          style={{ backgroundColor: colors.colorZephGray }}
          type="destructive"
        />
        <LmrBadge message="−12%" type="success" />
      </Specimen>
      <Specimen name="LmrBadge with LmrBadgeIcons">
        <LmrBadge
          accessoryView={<LmrBadgeIcons icons={[<LmrIcon icon="information-circle" key="information" />]} />}
          message="Policy updated"
          type="destructive"
        />
        <LmrBadge
          accessoryView={
            <LmrBadgeIcons
              icons={[<LmrIcon icon="mobile" key="mobile" />, <LmrIcon icon="account" key="account" />]}
              separator="+"
            />
          }
          message="Only here"
          type="success"
        />
      </Specimen>
    </>
  ),
};
