/*
 * Shows small controls that need no data from a back end. Most are drawn straight from fixed
 * props. `SeeMore` and `Bubbles` are there because their controls need a hook: one keeps the state
 * of a button, the other asks for the colour scheme.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { getRatingBubblesImage } from '@/shared/ui/getRatingBubblesImage';
import { LazyImage } from '@/shared/ui/LazyImage';
import { LoadingImage } from '@/shared/ui/LoadingImage';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';
import { SeeMoreOrLessButton } from '@/shared/ui/SeeMoreOrLessButton';
import { SpinnerButton } from '@/shared/ui/SpinnerButton';
import { type GallerySection, Specimen } from '../Section';

/**
 * The button only shows the `isActive` it is given, so the state has to live here for a press to
 * change anything.
 */
const SeeMore = () => {
  const [isActive, setIsActive] = useState(false);
  return <SeeMoreOrLessButton isActive={isActive} onPress={() => setIsActive(!isActive)} />;
};

/**
 * The picture depends on the score and on whether the scheme is light. Where there is none for a
 * score, nothing is drawn in its place.
 */
const Bubbles = ({ score }: { score: string }) => {
  const picture = getRatingBubblesImage(score, useLmrColorScheme() === 'light');
  return picture && <LmrImage source={picture} alt={`${score} of 5`} style={{ width: 78, height: 14 }} />;
};

/**
 * Shared by the three picture boxes, so that they can be compared. `LazyImage` wants the height as
 * a prop besides the style.
 */
const size = { width: 150, height: 100 };

export const smallControls: GallerySection = {
  title: 'Small controls',
  // The scores run from the lowest to the highest and include halves. They are strings, as
  // `getRatingBubblesImage` takes them, and double as keys.
  Content: () => (
    <>
      <Specimen name="SpinnerButton, SeeMoreOrLessButton">
        <SpinnerButton isCustom={false} spinnerLocation="rateInfo" title="Select" onPress={() => {}} />
        <SeeMore />
      </Specimen>
      <Specimen name="PartnerLogoWrapper">
        <PartnerLogoWrapper>
          <LmrText weight="heavy" style={{ color: '#4B2A7B' }}>
            staylark
          </LmrText>
        </PartnerLogoWrapper>
      </Specimen>
      <Specimen name="getRatingBubblesImage">
        {['0.0', '2.5', '4.0', '4.5', '5.0'].map(score => (
          <Bubbles key={score} score={score} />
        ))}
      </Specimen>
      <Specimen name="LazyImage and LoadingImage without a picture, and with a wrong address" stacked>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd }}>
          <View>
            <LazyImage image="" alt="Hotel" height={size.height} style={size} rounded />
          </View>
          <LoadingImage style={size} rounded />
          <LoadingImage image="/nowhere.png" style={size} rounded />
        </View>
      </Specimen>
    </>
  ),
};
