import { Fragment } from 'react';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import type { HotelRateFeature } from '@/store/model/search';
import { inkByName } from '../rates/inkByName';

/** A line ends after the dot between two features, never within one. */
const SEPARATOR = '\u00A0\u00A0•  ';
const onOneLine = (text: string) => text.replaceAll(' ', '\u00A0');

type HotelCardRateFeaturesProps = { features?: HotelRateFeature[] };

/** What the cheapest offer includes, each in the colour that the back end gives it. */
export const HotelCardRateFeatures = ({ features = [] }: HotelCardRateFeaturesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  const named = features.filter(({ text }) => text);
  if (named.length === 0) return null;
  return (
    <LmrText textStyle="xs" style={styles.line}>
      {named.map(({ key, text, color }, index) => (
        <Fragment key={key}>
          {index > 0 && SEPARATOR}
          <LmrText textStyle="inherit" style={{ color: inkByName(color, scheme) }}>
            {onOneLine(text)}
          </LmrText>
        </Fragment>
      ))}
    </LmrText>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  line: {
    // Off the large price above, within the room that the card leaves below.
    top: tokens.spacingSm / 2,
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightXs,
    textAlign: 'right',
  },
});
