/*
 * Draws a centred picture with an explanation under it. With filters in force, a fixed text and
 * the bar of selected filters follow. Otherwise the message comes as a header, unless it is empty,
 * and below it either the text for a hotel searched by name or, without one, general advice.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { translate } from '@/shared/translations/translate';
import { SelectedFiltersBarContainer } from '../../../components/filters/SelectedFiltersBarContainer';
import { hotelsPicture } from '../../../components/page/hotelsPicture';

/**
 * The flag outranks both texts: while it is set, neither of them is drawn. A text left out becomes
 * an empty string through the defaults, so comparing with '' covers both cases.
 */
type NoResultsViewProps = {
  /** What happened. */
  message?: string;
  /** What helps when a hotel was searched by name. */
  searchForHotelText?: string;
  /** Filters are in force: removing them comes before everything else that could help. */
  showResetFilters: boolean;
};

/** Stands in the place of the hotels that a search didn't find. */
export const NoResultsView = ({
  message = '',
  searchForHotelText = '',
  showResetFilters,
}: NoResultsViewProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const picture = useLmrDynamicValue(hotelsPicture);
  // True just when the general advice is shown. The message has no say in it: a header above the
  // advice still leaves the picture in its lower position.
  const standsAlone = !showResetFilters && searchForHotelText === '';
  return (
    <View style={styles.column}>
      <LmrImage
        alt=""
        source={picture}
        resizeMode="contain"
        style={[styles.picture, standsAlone && styles.lowPicture]}
      />
      {showResetFilters ? (
        <>
          <LmrText textStyle="sm" style={[styles.text, styles.muted]}>
            {translate('hdb_searchPageError_label_filters_not_find_search_any')}
          </LmrText>
          <SelectedFiltersBarContainer isShowBelow />
        </>
      ) : (
        <>
          {message !== '' && (
            <LmrText
              accessibilityRole="header"
              textStyle="xl"
              weight="emphasized"
              style={[styles.text, styles.title]}
            >
              {message}
            </LmrText>
          )}
          {searchForHotelText === '' ? (
            <LmrText style={[styles.text, styles.advice]}>{translate('hdb_change_date_or_location')}</LmrText>
          ) : (
            <LmrText textStyle="sm" style={[styles.text, styles.muted]}>
              {searchForHotelText}
            </LmrText>
          )}
        </>
      )}
    </View>
  );
};

/**
 * The component above can use this constant because it reads it only when it renders, after the
 * module has loaded. Styles later in an array win, so a title or advice replaces the line height
 * of the basic text, while muted text keeps it. The low picture changes only the margins, which
 * outrank marginVertical, and retains the width and height.
 */
const sheet = LmrDynamicStyleSheet.create({
  column: { alignItems: 'center' },
  picture: { width: '100%', height: 25 * tokens.spacingSm, marginVertical: tokens.spacingLg },
  lowPicture: { marginTop: 15 * tokens.spacingSm, marginBottom: tokens.spacingMd },
  text: {
    maxWidth: widths.text,
    paddingHorizontal: tokens.spacingBase,
    textAlign: 'center',
    lineHeight: tokens.lineHeightSm,
  },
  title: { lineHeight: tokens.lineHeightXl, marginBottom: tokens.spacingBase },
  advice: { color: colors.textPrimaryColor, lineHeight: tokens.lineHeightBase },
  muted: { color: ink.colorZephGrayTint04 },
});
