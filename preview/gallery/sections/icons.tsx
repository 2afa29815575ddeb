import { View } from 'react-native';
import { icons as iconNames, LmrIcon, withRtlSupport } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const Icon = withRtlSupport(LmrIcon);

export const icons: GallerySection = {
  title: 'Icons',
  Content: () => (
    <Specimen name="LmrIcon, withRtlSupport">
      {Object.values(iconNames).map(name => (
        <View key={name} style={{ width: 80, alignItems: 'center', gap: tokens.spacingSm, height: 72 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm }}>
            <Icon icon={name} />
            <Icon icon={name} small />
          </View>
          <LmrText numberOfLines={3} style={{ textAlign: 'center' }} textStyle="caps">
            {name}
          </LmrText>
        </View>
      ))}
    </Specimen>
  ),
};
