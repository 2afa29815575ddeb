/*
 * Shows a text that opens and closes in place below its button. One flag in `Opening` drives the
 * button's words and chevron as well as the height, so they can't disagree.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedHeight } from '@/shared/kit/AnimatedHeight';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

const Opening = () => {
  // Starts closed. The text stays a child of `AnimatedHeight` in both states and only `open`
  // changes, which leaves the component something to animate in either direction.
  const [open, setOpen] = useState(false);
  return (
    <View>
      <LmrTextButton
        icon={open ? 'chevron-up' : 'chevron-down'}
        iconAlignment="trailing"
        onPress={() => setOpen(!open)}
        title={open ? 'See less' : 'See more'}
      />
      <AnimatedHeight open={open}>
        <LmrText style={{ lineHeight: tokens.lineHeightBase, paddingTop: tokens.spacingMd }}>
          The house stands above the river, five minutes from the tram. Its rooms look over the roofs of the
          old town.
        </LmrText>
      </AnimatedHeight>
    </View>
  );
};

export const behaviour: GallerySection = {
  title: 'Opening in place',
  Content: () => (
    <Specimen name="AnimatedHeight" stacked>
      <Opening />
    </Specimen>
  ),
};
