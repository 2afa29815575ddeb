/*
 * Renders a name and an amount as one AmountRow, with the name cut into spans by splitMarkedSpans.
 * Unmarked spans stay plain strings inside the outer LmrText and take its colour, while marked
 * ones become nested amber texts in a smaller style, set off by two leading spaces.
 */
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';
import { splitMarkedSpans } from '@/shared/translations/styledText';
import { AmountRow } from './AmountRow';

type PriceItemProps = {
  /** What stands between "{tag}" and "{/tag}", whatever the tag is called, is pointed out. */
  name?: string;
  amount?: string;
};

/** One line of a price breakdown. */
export const PriceItem = ({ name, amount }: PriceItemProps) => {
  const scheme = useLmrColorScheme();
  // Goes to the name and the amount alike, so both follow the scheme.
  const color = ink.colorZephGrayTint01[scheme];
  return (
    <AmountRow
      isReadAsOne
      name={
        <LmrText textStyle="sm" style={{ color, lineHeight: tokens.lineHeightSm }}>
          {splitMarkedSpans(name).map(({ text, isMarked }, index) =>
            isMarked ? (
              <LmrText key={index} textStyle="xs" style={{ color: ink.colorAmber[scheme] }}>
                {`  ${text}`}
              </LmrText>
            ) : (
              text
            ),
          )}
        </LmrText>
      }
      amount={amount}
      color={color}
    />
  );
};
