import { DeviceFacts } from '@/platform/host/DeviceFacts';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { DirectedIcon, type IconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';

type SummaryLinkRowProps = {
  prefixIcon: IconName;
  /** Without it there is no row. */
  summaryText?: string;
  numberOfLines?: number;
  /** Grey, for a row that stands alone among other content. */
  isQuiet?: boolean;
  /** Opens a map. On a device without maps the row can't be pressed. */
  onPress?: () => void;
};

/** One fact about the hotel's location, which leads to the map. */
export const SummaryLinkRow = ({
  prefixIcon,
  summaryText,
  numberOfLines,
  isQuiet = false,
  onPress,
}: SummaryLinkRowProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!summaryText) return null;
  const open = DeviceFacts.is_maps_available ? onPress : undefined;
  return (
    <LmrTouchable
      accessibilityRole={open && 'link'}
      hitSlop={reachAround(tokens.lineHeightSm)}
      onPress={open}
      style={styles.row}
    >
      <LmrIcon icon={prefixIcon} small style={styles.quiet} />
      <LmrText
        textStyle="sm"
        numberOfLines={open && numberOfLines}
        style={[styles.text, isQuiet && styles.quiet]}
      >
        {summaryText}
      </LmrText>
      {open && <DirectedIcon icon="chevron-right" small style={styles.chevron} />}
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  text: { flex: 1, lineHeight: tokens.lineHeightSm },
  quiet: { color: ink.colorZephGrayTint02 },
  chevron: { color: ink.colorZephGrayTint03 },
});
