/*
 * Shows the text styles of the kit as a list and inside a running paragraph. `Sizes` goes through
 * `TEXT_STYLES` itself, so a style added there appears here without a change.
 */
import { View } from 'react-native';
import { LmrText, TEXT_STYLES, type TextStyleName } from '@/shared/kit/LmrText';
import { LmrTextLink } from '@/shared/kit/LmrTextLink';
import { tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

/**
 * `Object.keys` is typed as plain strings, hence the cast. The heavy weight is shown for `base`
 * and `xxl` only.
 */
const Sizes = () => (
  <>
    {(Object.keys(TEXT_STYLES) as TextStyleName[]).map(name => (
      <View
        key={name}
        style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: tokens.spacingBase }}
      >
        <LmrText textStyle={name}>{name} €148</LmrText>
        <LmrText textStyle={name} weight="emphasized">
          bold €148
        </LmrText>
        {(name === 'base' || name === 'xxl') && (
          <LmrText textStyle={name} weight="heavy">
            heavy
          </LmrText>
        )}
      </View>
    ))}
  </>
);

export const type: GallerySection = {
  title: 'Type',
  // `inherit` lets the bold words take their size from the paragraph around them. The explicit `{'
  // '}` is needed as JSX drops a space at the end of a line.
  Content: () => (
    <>
      <Specimen name="LmrText" stacked>
        <Sizes />
      </Specimen>
      <Specimen name="A paragraph with a link" stacked>
        <LmrText style={{ lineHeight: tokens.lineHeightBase }}>
          Breakfast is served on the terrace until eleven, and{' '}
          <LmrText emphasize textStyle="inherit">
            children eat free
          </LmrText>
          . <LmrTextLink onPress={() => {}}>What else is included</LmrTextLink>
        </LmrText>
      </Specimen>
    </>
  ),
};
