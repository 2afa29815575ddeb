import { LmrHorizontalNavItem, type LmrHorizontalNavItemProps } from '@/shared/kit/LmrHorizontalNavItem';
import { tokens } from '@/shared/kit/tokens';

/** No line stands above the switch: there is a little more room than in the kit's rows. */
const tall = { height: tokens.spacingXl + tokens.spacingSm - tokens.borderSizeLg };

/** A way to the results of another kind of search. Chosen or disabled, it has the kit's colours instead of its own. */
export const CrosslinkNavItem = ({ style, textStyle, ...item }: LmrHorizontalNavItemProps) => (
  <LmrHorizontalNavItem
    {...item}
    style={[!item.small && tall, style]}
    textStyle={!item.selected && !item.disabled && textStyle}
    weight="emphasized"
  />
);
