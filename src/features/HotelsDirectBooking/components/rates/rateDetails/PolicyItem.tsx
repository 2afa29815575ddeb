/*
 * Shows one policy of a rate: its title, coloured unless neutral, and its descriptions below, one
 * text each. A badge above marks a cancellation policy that the checkout found changed.
 * Descriptions can hold a placeholder for the partner, which becomes a logo inside
 * `PartnerSentence` or a name through `lineOf`.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { BADGE_TYPES, LmrBadge, LmrBadgeIcons } from '@/shared/kit/LmrBadge';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { splitAndReplaceToken } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import type { Rate, RateFeature, RatePartner } from '@/store/model/prices';
import { isPolicyChange } from '@/store/slices/checkPricesAndAvailability';
import { formatNight } from '../formatNight';
import { inkByName } from '../inkByName';
import { isNeutral } from '../rateCard/rateFeatures';
import { PartnerSentence } from './PartnerSentence';

/**
 * Matched with its capital letter, exactly as it stands in the descriptions.
 */
const PARTNER = '{Partner}';

type PolicyItemProps = Pick<Rate, 'partner' | 'showDirect'> & {
  policyItem: RateFeature;
  /** What the checkout found when it last asked: "bad", "good" or "neutral". */
  policyChanged?: string;
};

/**
 * `policyChanged` belongs to the rate as a whole, so the key is checked too. Otherwise meals and
 * confirmation would carry the badge as well.
 */
const isUpdated = ({ key }: RateFeature, policyChanged?: string) =>
  key === 'cancellationPolicy' && isPolicyChange(policyChanged);

/** Meals are listed day by day; a confirmation names the partner. */
const lineOf = (key: string, text: string, date?: string, partner?: RatePartner) => {
  // A meal without a date falls through and is shown as its bare text.
  if (key === 'mealPlan' && date) return `${formatNight(date)}: ${text}`;
  // The name comes from a function because `replaceAll` would read signs such as "$&" in a
  // replacement string as patterns. Without a partner the text stays as it is.
  return key === 'confirmationType' && partner ? text.replaceAll(PARTNER, () => partner.name) : text;
};

/** One of a rate's policies at length. */
export const PolicyItem = ({ policyItem, partner, showDirect, policyChanged }: PolicyItemProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  // Descriptions may be missing, in which case only the title is drawn.
  const { key, title, color, descriptions = [] } = policyItem;
  // The logo needs four things at once: a confirmation, a partner with a logo, no `showDirect`,
  // and the placeholder in the text. If one fails, `lineOf` gives plain text, with the partner's
  // name where a confirmation has a placeholder.
  return (
    <View style={styles.policy}>
      {isUpdated(policyItem, policyChanged) && (
        <LmrBadge
          type={BADGE_TYPES.destructive}
          message={translate('hdb_policy_change_policy_updates_text')}
          accessoryView={<LmrBadgeIcons icons={[<LmrIcon key="info" icon="information-circle" />]} />}
          style={styles.badge}
        />
      )}
      <LmrText
        weight="emphasized"
        accessibilityRole="header"
        style={[styles.title, !isNeutral(policyItem) && { color: inkByName(color, scheme) }]}
      >
        {title}
      </LmrText>
      {descriptions.map(({ text = '', date }, index) =>
        key === 'confirmationType' && partner?.logo && !showDirect && text.includes(PARTNER) ? (
          <PartnerSentence
            key={index}
            partner={partner}
            withLogo={logo => splitAndReplaceToken(text, PARTNER, logo)}
            color={styles.text.color}
          />
        ) : (
          <LmrText key={index} textStyle="sm" style={styles.text}>
            {lineOf(key, text, date, partner)}
          </LmrText>
        ),
      )}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  policy: { gap: tokens.spacingMd },
  badge: { backgroundColor: { light: colors.colorBlack, dark: colors.colorZephBlueShade02 } },
  title: { lineHeight: tokens.lineHeightBase },
  text: { lineHeight: tokens.lineHeightSm, color: ink.colorZephGrayTint01 },
});
