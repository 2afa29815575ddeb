/*
 * Shows a hotel's picture, name and description in a card, with the text cut to a few lines until
 * it is expanded. The text is either the original or the translation from the store, which is
 * requested when the traveller switches to it. An invisible copy of the text is laid out in full,
 * and its height decides whether the button for more is needed at all.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { requestCulture } from '@/platform/culture';
import { getHotelDescriptionTranslation } from '@/services/actions/translations';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrCard } from '@/shared/kit/LmrCard';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { SeeMoreOrLessButton } from '@/shared/ui/SeeMoreOrLessButton';
import { useNoImagePicture } from '@/shared/ui/useNoImagePicture';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { HotelDescription as Description } from '@/store/model/hotel';
import { TranslationToggle } from '../../../components/hotelContent/TranslationToggle';
import { useTranslationSwitch } from '../../../components/hotelContent/useTranslationSwitch';

type HotelDescriptionProps = {
  hotelDescription: Description;
  hotelId: string;
  hotelName: string;
};

/** The lines that are shown until the traveller wants to see the whole text. */
const LINES = 4;
/**
 * Used both for the text's style and for the height limit in measure. The two have to agree, or
 * the limit no longer matches the number of lines.
 */
const LINE_HEIGHT = tokens.lineHeightSm;

/** The description in the traveller's language, once they ask for it. */
const useTranslation = ({ locale }: Description, hotelId: string) => {
  const dispatch = useAppDispatch();
  const { data, error, finishedLoading } = useAppSelector(state => state.descriptionTranslation);
  // The first argument tells whether a translation is at hand: the store has one and the last
  // request brought no error. The callback is what asks for it.
  const [isShown, switchTranslation] = useTranslationSwitch(data.translated && !error, () => {
    // While a request is running another press sends no second one. This also means that
    // finishedLoading must be true before the first request, or none could start from here.
    if (!finishedLoading) return;
    // Read when the request is made, not while rendering, so it uses the culture of that moment.
    const { market, locale: targetLocale, currency } = requestCulture;
    dispatch(
      getHotelDescriptionTranslation({
        entityId: hotelId,
        targetLocale,
        originalLocale: locale ?? '',
        market,
        currency,
      }),
    );
  });
  return { isShown, switchTranslation, finishedLoading, translation: data.content };
};

/** The hotel about itself. */
export const HotelDescription = ({ hotelDescription, hotelId, hotelName }: HotelDescriptionProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const noImage = useNoImagePicture();
  const { content, image, needTranslation, translated } = hotelDescription;
  const { isShown, switchTranslation, finishedLoading, translation } = useTranslation(
    hotelDescription,
    hotelId,
  );
  // Either text can be missing, and the fallback keeps replace from running on undefined. The
  // pattern takes a line break with all white space after it: two breaks in a row become one, and
  // an indent at the start of a line goes too. Once expanded, the text is shown with its own
  // spacing again.
  const text = (isShown ? translation : content) ?? '';
  // Blank lines would waste the few that are shown.
  const denseText = text.replace(/\n\s+/g, '\n');

  // Starts as false, so the button comes only after the first measurement.
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  // The limit is four and a half lines, so that small rounding in the layout doesn't matter. If a
  // line were 20 high, the limit would be 90: four lines make 80 and fit, five make 100 and bring
  // the button. The measured copy is never cut, so expanding the visible text doesn't change the
  // result and the button stays to fold it again.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setIsLong(nativeEvent.layout.height > (LINES + 0.5) * LINE_HEIGHT);

  return (
    <LmrCard style={styles.card} innerStyle={styles.content}>
      <LmrImage
        alt=""
        source={image ? { uri: ensureHttps(image) } : noImage}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.words}>
        <LmrText weight="emphasized" style={styles.name}>
          {hotelName}
        </LmrText>
        <View>
          <LmrText textStyle="sm" numberOfLines={isExpanded ? undefined : LINES} style={styles.text}>
            {isExpanded ? text : denseText}
          </LmrText>
          {/* Invisible: measures the whole text, so that the visible one needn't be shown long first and then cut. */}
          <LmrText aria-hidden textStyle="sm" onLayout={measure} style={[styles.text, styles.whole]}>
            {denseText}
          </LmrText>
        </View>
        <View style={styles.links}>
          {needTranslation && (
            <TranslationToggle
              isDerectionReverse
              isTranslationShown={isShown}
              tryGetTranslation={switchTranslation}
              translationFinishedLoading={finishedLoading}
              googleLogoVisible={isShown || translated}
            />
          )}
          {isLong && (
            <SeeMoreOrLessButton
              source="hotelDescription"
              isActive={isExpanded}
              onPress={() => setIsExpanded(!isExpanded)}
              style={styles.more}
            />
          )}
        </View>
      </View>
    </LmrCard>
  );
};

/**
 * The whole style lays the measured copy over the visible text: absolute, so it takes no room, and
 * held at both sides, so it has the same width and wraps alike. The card's content has no padding,
 * which lets the picture reach the edges, and words brings its own. The automatic margin in more
 * pushes that button to the end of the row, with or without the translation toggle.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: { backgroundColor: { light: colors.colorWhite, dark: colors.colorBlackTint03 } },
  content: { padding: 0 },
  picture: {
    width: '100%',
    height: 4 * tokens.spacingXxl,
    // In the dark the card itself has the soft ground.
    backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlackTint04 },
  },
  words: { gap: tokens.spacingMd, padding: tokens.spacingBase },
  name: { lineHeight: tokens.lineHeightBase },
  text: { lineHeight: LINE_HEIGHT },
  whole: { position: 'absolute', top: 0, start: 0, end: 0, opacity: 0 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
  more: { marginStart: 'auto' },
});
