/*
 * Shows a heading, a wrapping row of card logos and a warning about card fees. The cards come from
 * the caller, and each picture is looked up by the card's key. The heading and the warning stand
 * even when no logo is found.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { creditCardImages } from '../../../payment/cards/creditCardImages';

/**
 * `key` finds the logo and is also the React key, so it must be unique in the list. `title` is the
 * logo's alternative text.
 */
type AcceptedCardsProps = { acceptedCards: readonly { title: string; key: string }[] };

/** The cards that the partner takes, as far as they have a logo. */
export const AcceptedCards = ({ acceptedCards }: AcceptedCardsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View>
      <LmrText accessibilityRole="header" style={styles.title} textStyle="lg" weight="emphasized">
        {translate('hdb_checkout_you_can_pay_with_label')}
      </LmrText>
      <View style={styles.logos}>
        {acceptedCards.map(({ key, title }) => {
          // A card without a picture gives undefined here, for which React renders nothing; it is
          // skipped without an error or a gap.
          const logo = creditCardImages[key];
          return logo && <LmrImage key={key} alt={title} source={logo} style={styles.logo} />;
        })}
      </View>
      <LmrText style={styles.warning} textStyle="xs">
        {translate('hdb_card_fee_warning')}
      </LmrText>
    </View>
  );
};

/**
 * Where the logos need several lines, `rowGap` parts the lines and `columnGap` the logos within
 * one.
 */
const sheet = LmrDynamicStyleSheet.create({
  title: { lineHeight: tokens.lineHeightLg },
  logos: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: tokens.spacingSm,
    rowGap: tokens.spacingMd,
    marginVertical: tokens.spacingMd,
  },
  logo: { width: 42, height: 24, resizeMode: 'contain' },
  warning: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
