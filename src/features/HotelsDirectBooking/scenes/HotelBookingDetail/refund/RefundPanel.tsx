/*
 * Sums up a refund in a tinted panel: an icon, a title for success or progress, and optionally a
 * text and a link. It decides nothing about the refund itself; the values come ready from
 * refundStateOf, and a press on the link goes to the caller through onSeeSteps.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { RefundState } from './refundState';

type RefundPanelProps = RefundState & { onSeeSteps: () => void };

export const RefundPanel = ({ isSuccessful, text, hasSteps, onSeeSteps }: RefundPanelProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // One choice colours both the icon and the title, so the two can't disagree.
  const color = isSuccessful ? styles.successful : styles.inProgress;
  // `text` is absent once the refund counts as successful, and may be empty before that. The
  // ternary turns an empty string into null, since a bare string must not stand directly in a
  // View.
  return (
    <View style={styles.panel}>
      <LmrIcon icon="paid" style={[styles.icon, color]} />
      <View style={styles.texts}>
        <LmrText textStyle="lg" weight="emphasized" style={[styles.title, color]}>
          {translate(
            isSuccessful ? 'hdb_cancellation_Refund_successful' : 'hdb_cancellation_Refund_in_progress',
          )}
        </LmrText>
        {text ? <LmrText style={styles.text}>{text}</LmrText> : null}
        {hasSteps && (
          <LmrTextButton
            title={translate('hdb_cancellation_Check_refund')}
            onPress={onSeeSteps}
            style={styles.link}
          />
        )}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  panel: {
    flexDirection: 'row',
    gap: tokens.spacingMd,
    padding: tokens.spacingBase,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.softGroundColor,
  },
  icon: { lineHeight: tokens.lineHeightLg },
  texts: { flex: 1, gap: tokens.spacingSm },
  title: { lineHeight: tokens.lineHeightLg },
  text: { lineHeight: tokens.lineHeightBase },
  successful: { color: ink.colorFern },
  inProgress: { color: ink.colorZephGrayTint02 },
  link: { alignSelf: 'flex-end', marginTop: tokens.spacingMd },
});
