/*
 * Joins the attributes of a rate into one running text with marks between them. They are nested
 * texts and not separate views, so the line wraps like a sentence.
 */
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import type { RateAttribute } from '@/store/model/prices';

const freeCancellation = ['refundable', 'free_cancellation'];

/**
 * A positive `baselineDelta` is enough for any attribute. Without it only a cancellation policy
 * can count: `refundable` under another key stays uncoloured.
 */
const isGoodNews = ({ key, value, baselineDelta }: RateAttribute) =>
  baselineDelta === 'positive' || (key === 'cancellationPolicy' && freeCancellation.includes(value));

/** The no-break space keeps the mark at the end of a line: none begins with it. */
const separatorBefore = ({ key }: RateAttribute) => (key === 'bedType' ? '\u00A0| ' : '\u00A0· ');

type RateAttributesProps = { attributes: RateAttribute[]; isColored: boolean };

/** What the offer includes, in one line. */
export const RateAttributes = ({ attributes, isColored }: RateAttributesProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Nothing at all, since even an empty text would take up a line and a gap under the price. The
  // hook stays above this return, as hooks must run in every render.
  if (attributes.length === 0) return null;
  return (
    <LmrText textStyle="xs" style={[styles.line, !isColored && styles.plain]}>
      {attributes.map((attribute, index) => (
        <LmrText key={index} textStyle="inherit">
          {index > 0 && separatorBefore(attribute)}
          <LmrText textStyle="inherit" style={isColored && isGoodNews(attribute) && styles.good}>
            {attribute.title}
          </LmrText>
        </LmrText>
      ))}
    </LmrText>
  );
};

/**
 * `plain` follows `line` in the style list and so replaces its colour.
 */
const sheet = LmrDynamicStyleSheet.create({
  line: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs, textAlign: 'right' },
  plain: { color: colors.textPrimaryColor },
  good: { color: ink.colorFern },
});
