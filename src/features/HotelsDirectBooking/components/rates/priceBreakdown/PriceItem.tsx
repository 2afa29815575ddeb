import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';
import { AmountRow } from './AmountRow';

/** Cuts a name into text, tag, marked text, text, … */
const markedSpan = /\{([^{}/]+)\}(.*?)\{\/\1\}/;

export type PriceItemProps = {
  /** What stands between "{tag}" and "{/tag}", whatever the tag is called, is pointed out. */
  name: string;
  amount?: string;
};

/** One line of a price breakdown. */
export const PriceItem = ({ name, amount }: PriceItemProps) => {
  const scheme = useLmrColorScheme();
  const color = ink.colorZephGrayTint01[scheme];
  return (
    <AmountRow
      name={
        <LmrText textStyle="sm" style={{ color, lineHeight: tokens.lineHeightSm }}>
          {name.split(markedSpan).map((piece, index) => {
            if (index % 3 === 1) return null;
            if (index % 3 === 0) return piece;
            return (
              <LmrText key={index} textStyle="xs" style={{ color: ink.colorAmber[scheme] }}>
                {`  ${piece}`}
              </LmrText>
            );
          })}
        </LmrText>
      }
      amount={amount}
      color={color}
    />
  );
};
