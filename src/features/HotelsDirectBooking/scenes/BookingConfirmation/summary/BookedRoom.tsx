/*
 * Shows the room's name, the features of its rate and the short cancellation terms, one below the
 * other. All of it comes from `rate`, and features or terms that the rate lacks take up no space.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { alongLine, GradientView } from '@/shared/kit/GradientView';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens, washes } from '@/shared/kit/tokens';
import type { Rate } from '@/store/model/prices';
import { IconLine } from '../../../components/rates/rateCard/IconLine';
import { useFeatureColor } from '../../../components/rates/rateCard/useFeatureColor';

/** The room, with all that its rate brings. */
export const BookedRoom = ({ rate }: { rate: Rate }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  // The hook returns a function, so that a colour can be picked for each feature inside the loop,
  // where a hook itself must not be called.
  const colorOf = useFeatureColor();
  // The default stands in for a missing list, so that `length` and `map` below can be used without
  // a check.
  const { roomDetail, roomName, rateFeatures = [], cancellationPolicyShortDescription } = rate;
  // The detail's name comes first, and `roomName` steps in when that is missing or empty. The
  // features' box has padding and a ground of its own, so an empty list has to skip the box as
  // well, or a blank panel would remain.
  return (
    <View style={styles.room}>
      <LmrText textStyle="sm" weight="emphasized" style={styles.name}>
        {roomDetail?.name || roomName}
      </LmrText>
      {rateFeatures.length > 0 && (
        <View style={styles.features}>
          {rateFeatures.map(feature => (
            <IconLine key={feature.key} icon={feature.icon} color={colorOf(feature)} textStyle="base">
              {feature.title}
            </IconLine>
          ))}
        </View>
      )}
      {cancellationPolicyShortDescription && (
        <GradientView colors={[washes.green[scheme], 'transparent']} {...alongLine} style={styles.band}>
          <IconLine icon="tick-circle" color={ink.colorFern[scheme]}>
            {cancellationPolicyShortDescription}
          </IconLine>
        </GradientView>
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  room: { gap: tokens.spacingMd },
  name: { lineHeight: tokens.lineHeightSm },
  features: {
    gap: tokens.spacingMd,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusXs,
    backgroundColor: colors.softGroundColor,
  },
  band: { padding: tokens.spacingMd + tokens.spacingSm, borderRadius: tokens.borderRadiusXs },
});
