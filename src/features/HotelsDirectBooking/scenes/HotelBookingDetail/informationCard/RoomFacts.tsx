/*
 * Lists the facts that roomFactsOf has gathered under the name of the room. A fact is an icon
 * beside its title and detail lines; the order and the choice of facts are settled before they get
 * here, so this only lays them out.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import type { RoomFact } from './roomFactsOf';

type RoomFactsProps = { roomName?: string; facts: RoomFact[] };

export const RoomFacts = ({ roomName, facts }: RoomFactsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The icon serves as key, which holds as long as no two facts share one; roomFactsOf gives its
  // facts different icons. A cancellation policy may come without a short title, and then only its
  // details are drawn. Marking a fact as accessible has it read out as one piece.
  return (
    <View style={styles.list}>
      {roomName ? (
        <LmrText weight="emphasized" accessibilityRole="header" style={styles.name}>
          {roomName}
        </LmrText>
      ) : null}
      {facts.map(({ icon, title, details }) => (
        <View key={icon} accessible style={styles.fact}>
          <LmrIcon icon={icon} small style={styles.icon} />
          <View style={styles.texts}>
            {Boolean(title) && (
              <LmrText textStyle="sm" weight="emphasized" style={styles.text}>
                {title}
              </LmrText>
            )}
            {details.map((detail, line) => (
              <LmrText key={line} textStyle="sm" style={[styles.text, styles.detail]}>
                {detail}
              </LmrText>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * The texts take the width beside the icon, so long policies wrap there and not beneath it.
 */
const sheet = LmrDynamicStyleSheet.create({
  list: { gap: tokens.spacingBase },
  name: { lineHeight: tokens.lineHeightBase },
  fact: { flexDirection: 'row', gap: tokens.spacingMd },
  icon: { lineHeight: tokens.lineHeightSm, color: ink.colorZephGrayTint03 },
  texts: { flex: 1, gap: tokens.spacingSm },
  text: { lineHeight: tokens.lineHeightSm },
  detail: { color: colors.textSecondaryColor },
});
