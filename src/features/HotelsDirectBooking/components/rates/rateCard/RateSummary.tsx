/*
 * Draws the head of a rate's details: the room's name, beds and occupancy as icon lines, the
 * room's size, then smoking, windows and benefits as dotted texts. `pickFeatures` decides which
 * features appear and in what order, `useFeatureColor` which of them are coloured. Without a
 * `roomType` the rate's own room name is used.
 */
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import type { Rate, RoomType } from '@/store/model/prices';
import { DottedTexts } from './DottedTexts';
import { IconLine } from './IconLine';
import { pickFeatures, withExtraBed } from './rateFeatures';
import { useFeatureColor } from './useFeatureColor';

/** The room that a rate is for, above the rate's details. */
export const RateSummary = ({ rate, roomType }: { rate: Rate; roomType?: RoomType }) => {
  const colorOf = useFeatureColor();
  const features = pickFeatures(rate, 'summary');
  // Either part may be missing: "20 m²" alone stays "20 m²", and neither gives an empty string,
  // for which no line is drawn.
  const size = [roomType?.sizeString, roomType?.floors].filter(Boolean).join(' · ');
  return (
    <View style={styles.summary}>
      <LmrText weight="emphasized" accessibilityRole="header" style={styles.name}>
        {roomType?.name ?? rate.roomName}
      </LmrText>
      {features.map(feature => (
        <IconLine key={feature.key} icon={feature.icon} color={colorOf(feature)}>
          {withExtraBed(rate, feature)}
        </IconLine>
      ))}
      {features.length > 0 && size !== '' && <IconLine icon="expand">{size}</IconLine>}
      <DottedTexts
        texts={pickFeatures(rate, 'summaryRest').map(feature => ({
          text: feature.title,
          color: colorOf(feature),
        }))}
      />
      <DottedTexts texts={(rate.benefits ?? []).map(text => ({ text }))} />
    </View>
  );
};

const styles = StyleSheet.create({
  summary: { gap: tokens.spacingMd },
  name: { lineHeight: tokens.lineHeightBase },
});
