/*
 * Lays out the small visual pieces of the shared kit side by side: spinners, images, a loading
 * placeholder, value bars, rules and a gradient. It is static, with no state or store, and one
 * bundled picture serves all the image samples.
 */
import { DashedRule } from '@/shared/kit/DashedRule';
import { GradientView } from '@/shared/kit/GradientView';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { LoadingPlaceholder } from '@/shared/kit/LoadingPlaceholder';
import { Rule } from '@/shared/kit/Rule';
import { colors, tokens } from '@/shared/kit/tokens';
import { ValueBar } from '@/shared/kit/ValueBar';
import { type GallerySection, Specimen } from '../Section';

/**
 * In React Native, require with a literal path lets the bundler find the asset and returns a
 * reference that can be passed straight to an image's source.
 */
const noImage = require('@/features/HotelsDirectBooking/assets/img/HotelNoImagePlaceholder.png');

export const pictures: GallerySection = {
  title: 'Pictures and progress',
  // Neighbouring samples vary one thing where they can: the two LmrImages share size and source
  // and differ in rounded. The first two ValueBars use a scale from 0 to 5, so 4.8 stands for 96
  // percent of the range and 3.9 for 78 percent. Both gradient stops have the same red, green and
  // blue, so just the opacity changes, from 0 to 0.8, behind a white title set at the bottom.
  Content: () => (
    <>
      <Specimen name="LmrSpinner">
        <LmrSpinner small />
        <LmrSpinner />
        <LmrSpinner large />
      </Specimen>
      <Specimen name="LmrImage, plain and rounded">
        <LmrImage alt="A hotel" source={noImage} style={{ width: 120, height: 80 }} />
        <LmrImage alt="A hotel" rounded source={noImage} style={{ width: 120, height: 80 }} />
      </Specimen>
      <Specimen name="LoadingPlaceholder" stacked>
        <LoadingPlaceholder placeHolderImage={noImage} width={160} />
      </Specimen>
      <Specimen name="ValueBar" stacked>
        <ValueBar accessibilityLabel="4.8" max={5} min={0} value={4.8} />
        <ValueBar
          accessibilityLabel="3.9"
          fillStyle={{ backgroundColor: colors.colorAmber }}
          max={5}
          min={0}
          value={3.9}
        />
        <ValueBar
          accessibilityLabel="0 of 100"
          max={100}
          min={0}
          style={{ width: tokens.spacingXxl }}
          value={40}
        />
      </Specimen>
      <Specimen name="Rule, DashedRule" stacked>
        <Rule />
        <DashedRule />
      </Specimen>
      <Specimen name="GradientView" stacked>
        <GradientView
          colors={['rgba(12,40,48,0)', 'rgba(12,40,48,0.8)']}
          style={{
            height: 88,
            justifyContent: 'flex-end',
            padding: tokens.spacingBase,
            borderRadius: tokens.borderRadiusSm,
          }}
        >
          <LmrText emphasize style={{ color: colors.colorWhite }}>
            Casa do Miradouro
          </LmrText>
        </GradientView>
      </Specimen>
    </>
  ),
};
