/*
 * Animates a floating figure, the logos of the partners around it and a line that names them in
 * turn. Each partner's index ties together its place on the card, its logo's fades and its name's
 * fades. Three clocks drive this: one for the figure and its shadow, one for the logos and one for
 * the names.
 */
import { memo } from 'react';
import { Animated, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { isMotionReduced } from '@/shared/kit/motion';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { PartnerLogoWrapper } from '@/shared/ui/PartnerLogoWrapper';
import { cycleOf, logoFadeSteps, nameFadeSteps, opacityByTime } from './fades';
import { partnerLogos } from './partnerLogos';
import type { SearchingProvider } from './searchingProviders';
import { useClock } from './useClock';

/**
 * At most six partners, one for each place below. The array should keep its identity between
 * renders, or `memo` has no effect.
 */
type SearchingCardProps = { providers: readonly SearchingProvider[] };

const figures = {
  light: require('@/features/HotelsDirectBooking/assets/img/traveller.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/travellerDark.png'),
};

/**
 * Card and logo places are measured in this unit, so they scale together.
 */
const unit = tokens.spacingBase;

/** One place for each partner, on either side of the figure. */
const logoSlotPositions = [
  { start: unit, top: 3 * unit },
  { end: unit, top: 3 * unit },
  { start: unit, top: unit },
  { end: unit, top: 5.5 * unit },
  { end: unit, top: unit },
  { start: unit, top: 5.5 * unit },
];

/**
 * Milliseconds for one movement down and up again.
 */
const BOB = 4000;
/**
 * Nine points, 500 ms apart, stand in for a curve, since interpolation runs straight between
 * points. From 0.6 to 1, the value is 0.6 at 0 ms, 0.8 at 1000, 1 at 2000, and 0.6 again at 4000.
 * Ending where it began, the cycle repeats without a jump.
 */
const BOB_FRAMES = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** There and back in one cycle, slowest where it turns. */
const bobBetween = (from: number, to: number) => ({
  inputRange: BOB_FRAMES.map(frame => (frame / 8) * BOB),
  outputRange: BOB_FRAMES.map(frame => from + ((to - from) * (1 - Math.cos((frame / 4) * Math.PI))) / 2),
});

/** A traveller among the partners that are being searched. Drawn once: every poll redraws what stands around it. */
export const SearchingCard = memo(({ providers }: SearchingCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const figure = useLmrDynamicValue(figures);
  // Shared by figure and shadow: the shadow is smallest when the figure is highest and full size
  // when it is lowest.
  const bobClock = useClock(BOB);
  // Logos and names need separate clocks because their cycles can differ: with five partners they
  // last 7200 and 6600 ms.
  const logoClock = useClock(cycleOf(logoFadeSteps, providers.length));
  const nameClock = useClock(cycleOf(nameFadeSteps, providers.length));
  // With reduced motion the logos all stay visible, while the names still take turns, as they
  // share one line and would overlap. The first name starts at opacity 1, so the line isn't empty
  // at the outset.
  const slots = providers.map((provider, slot) => ({
    ...provider,
    position: logoSlotPositions[slot],
    logoOpacity: isMotionReduced() ? 1 : logoClock.interpolate(opacityByTime(0, logoFadeSteps[slot] ?? [])),
    nameOpacity: nameClock.interpolate(opacityByTime(slot === 0 ? 1 : 0, nameFadeSteps[slot] ?? [])),
  }));

  // To a screen reader the card is a single element whose label names all partners at once,
  // instead of separate texts that fade in and out.
  return (
    <View
      accessible
      accessibilityLabel={translate(
        'hdb_dayview_searchingProvider_text',
        providers.map(({ name }) => name).join(', '),
      )}
      style={styles.card}
    >
      <Animated.View
        style={[
          styles.figure,
          { transform: [{ translateY: bobClock.interpolate(bobBetween(0, tokens.spacingMd)) }] },
        ]}
      >
        <LmrImage alt="" source={figure} style={styles.figurePicture} />
      </Animated.View>
      <Animated.View
        style={[styles.shadow, { transform: [{ scale: bobClock.interpolate(bobBetween(0.6, 1)) }] }]}
      />
      <View style={styles.names}>
        {slots.map(({ id, name, nameOpacity }) => (
          <Animated.View key={id} style={[styles.name, { opacity: nameOpacity }]}>
            <LmrText textStyle="xs" weight="emphasized" numberOfLines={1} style={styles.nameText}>
              {translate('hdb_dayview_searchingProvider_text', name)}
            </LmrText>
          </Animated.View>
        ))}
      </View>
      {slots.map(({ id, name, position, logoOpacity }) => (
        <Animated.View key={id} style={[styles.logo, position, { opacity: logoOpacity }]}>
          <PartnerLogoWrapper>
            <LmrImage alt={name} source={partnerLogos[id]} resizeMode="contain" style={styles.logoPicture} />
          </PartnerLogoWrapper>
        </Animated.View>
      ))}
    </View>
  );
});

/**
 * The names lie on top of each other in absolute position and give their row no height, so `names`
 * sets it to one line. `start` and `end` swap sides in right-to-left layouts, and the logo places
 * do the same.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: {
    width: 13.125 * unit,
    height: 12 * unit,
    alignItems: 'center',
    padding: unit,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint04 },
    boxShadow: tokens.cardShadow,
    opacity: 0.95,
  },
  figure: { margin: unit, marginBottom: tokens.spacingMd },
  figurePicture: { width: 54, height: 71 },
  shadow: {
    width: 47,
    height: 4,
    marginBottom: unit,
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint02 },
  },
  names: { alignSelf: 'stretch', height: tokens.lineHeightXs },
  name: { position: 'absolute', start: 0, end: 0 },
  nameText: { textAlign: 'center', lineHeight: tokens.lineHeightXs },
  logo: { position: 'absolute' },
  logoPicture: { width: 46, height: 18 },
});
