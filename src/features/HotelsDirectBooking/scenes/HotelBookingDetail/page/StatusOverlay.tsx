import { StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, setOpacity, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LiveText } from '@/shared/kit/LiveText';
import { type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors, tokens } from '@/shared/kit/tokens';

type StatusOverlayProps = {
  description: string;
  /** A spinner turns in its place where something still runs. */
  icon?: IconName;
};

/** Says how a change is going, and keeps touches from all that it lies over. */
export const StatusOverlay = ({ description, icon }: StatusOverlayProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    // A view that draws nothing would be left out on phones, and let all touches through.
    <View style={styles.layer} collapsable={false}>
      <View style={styles.box}>
        {icon ? (
          <View style={styles.badge}>
            <LmrIcon icon={icon} style={styles.icon} />
          </View>
        ) : (
          <LmrSpinner type="light" />
        )}
        <LiveText accessibilityRole="alert" weight="emphasized" style={styles.description}>
          {description}
        </LiveText>
      </View>
    </View>
  );
};

const BADGE = 9 * tokens.spacingSm;

const sheet = LmrDynamicStyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 4.5 * tokens.spacingXxl,
    alignItems: 'center',
    gap: tokens.spacingBase,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: {
      light: setOpacity(colors.colorBlackTint01, 0.8),
      dark: setOpacity(colors.colorBlackTint04, 0.8),
    },
  },
  badge: {
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: colors.colorWhite,
  },
  icon: { color: colors.colorFern },
  description: { color: colors.colorWhite, textAlign: 'center', lineHeight: tokens.lineHeightBase },
});
