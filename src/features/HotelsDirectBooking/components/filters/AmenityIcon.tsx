/*
 * Draws the icon that the table assigns to an amenity, or a long right arrow where the table has
 * no usable icon name.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { DirectedIcon, isIconName } from '@/shared/kit/LmrIcon';
import { AmenitiesIconsMapping } from './amenityTables';

type AmenityIconProps = { amenityId: string; style?: StyleProp<TextStyle> };

export const AmenityIcon = ({ amenityId, style }: AmenityIconProps) => {
  const icon = AmenitiesIconsMapping[amenityId];
  return <DirectedIcon icon={isIconName(icon) ? icon : 'long-arrow-right'} small style={style} />;
};
