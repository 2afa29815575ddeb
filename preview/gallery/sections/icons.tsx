/*
 * Draws the icons of the kit, each in normal and small size above its name. The names come from
 * the values of the icon table, so a new entry there appears here without a change. The fixed 80
 * by 72 cell keeps the grid even, whether a name takes one line or three.
 */
import { View } from 'react-native';
import { icons as iconNames } from '@/shared/kit/icons';
import { DirectedIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

export const icons: GallerySection = {
  title: 'Icons',
  Content: () => (
    <Specimen name="DirectedIcon">
      {Object.values(iconNames).map(name => (
        <View key={name} style={{ width: 80, alignItems: 'center', gap: tokens.spacingSm, height: 72 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm }}>
            <DirectedIcon icon={name} />
            <DirectedIcon icon={name} small />
          </View>
          <LmrText numberOfLines={3} style={{ textAlign: 'center' }} textStyle="caps">
            {name}
          </LmrText>
        </View>
      ))}
    </Specimen>
  ),
};
