/*
 * Renders a label with an information icon that, when pressed, asks the caller to open a sheet.
 * The sheet belongs to the caller: this code hands over a height and the content, Explanation,
 * which brings a header of its own.
 */
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { SheetContent } from '../../page/ContentSheet';
import { SheetScrollView } from '../rateDetails/SheetScrollView';

export type DirectLabelProps = {
  /**
   * Where it is missing or empty, the icon stands alone and the translated title becomes the
   * accessibility label, so a screen reader still has words for it.
   */
  label?: string;
  /** For the sheet that explains the label. */
  openBottomSheet?: (sheet: SheetContent) => void;
};

/** Stands in place of a partner's logo where the hotel itself sells the room. */
export const DirectLabel = ({ label, openBottomSheet }: DirectLabelProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Without openBottomSheet a press does nothing. The element is made at the press and rendered by
  // whoever owns the sheet.
  const explain = () => openBottomSheet?.({ height: '25%', content: <Explanation />, title: '' });
  return (
    <LmrTouchable
      accessibilityLabel={label || translate('hdb_direct_title')}
      hitSlop={reachAround(tokens.lineHeightSm)}
      onPress={explain}
      style={styles.label}
    >
      {Boolean(label) && (
        <LmrText textStyle="sm" style={styles.labelText}>
          {label}
        </LmrText>
      )}
      <LmrIcon icon="information-circle" small style={styles.labelText} />
    </LmrTouchable>
  );
};

/**
 * Takes no props and calls the style hook itself, as it is not rendered inside DirectLabel.
 */
const Explanation = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <SheetScrollView>
      <LmrText weight="emphasized" accessibilityRole="header" style={styles.title}>
        {translate('hdb_direct_title')}
      </LmrText>
      <LmrText textStyle="sm" style={styles.text}>
        {translate('hdb_direct_content')}
      </LmrText>
    </SheetScrollView>
  );
};

/**
 * Both components use it. It may stand below them because they read it when they render, after the
 * module has run to its end.
 */
const sheet = LmrDynamicStyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  labelText: { color: ink.colorZephGrayTint03, lineHeight: tokens.lineHeightSm },
  title: { marginBottom: tokens.spacingBase, lineHeight: tokens.lineHeightBase },
  text: { lineHeight: tokens.lineHeightSm, color: colors.textSecondaryColor },
});
