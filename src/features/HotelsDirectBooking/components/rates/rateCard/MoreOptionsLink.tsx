/*
 * Shows a link with the price range of the rates after a group's first one, and passes the whole
 * group to onPress. A group with a single rate, or none, gets no link.
 */
import { StyleSheet } from 'react-native';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { NightType } from '@/store/model/filters';
import type { Rate, RateGroup } from '@/store/model/prices';
import { shownPrice } from '../shownPrice';

/** From the cheapest to the dearest: rates arrive in that order. */
const priceRange = (rates: Rate[], nightType?: NightType): string => {
  // A single rate gives one price, not the same twice. Rates at £70, £80 and £95 give £70~£95. An
  // end without a price is filtered out, and the "~" goes with it.
  const ends = rates.length > 1 ? [rates[0], rates.at(-1)] : rates;
  return ends
    .map(rate => shownPrice(rate?.price, nightType))
    .filter(Boolean)
    .join('~');
};

type MoreOptionsLinkProps = {
  group: RateGroup;
  nightType?: NightType;
  onPress?: (group: RateGroup) => void;
};

/** Leads to the other rates of a group, where it has any. */
export const MoreOptionsLink = ({ group, nightType, onPress }: MoreOptionsLinkProps) => {
  const [, ...others] = group.rates;
  return (
    others.length > 0 && (
      <LmrTextButton
        title={`${translate('hdb_label_viewMore')} (${priceRange(others, nightType)})`}
        icon="chevron-right"
        iconAlignment="trailing"
        onPress={() => onPress?.(group)}
        hitSlop={reach}
        style={styles.link}
      />
    )
  );
};

/**
 * Serves three sides. The top has a reach of its own, so that the link doesn't take presses meant
 * for the button above.
 */
const around = reachAround(tokens.spacingBase);
/** Just above it stands "Select". */
const reach = { top: tokens.spacingSm, bottom: around, left: around, right: around };

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end', marginTop: tokens.spacingSm } });
