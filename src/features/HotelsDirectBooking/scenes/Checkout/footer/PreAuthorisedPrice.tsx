/*
 * Shows the deposit as the main figure, with a smaller line below it that names the full price.
 * Tapping that line sets the component's one piece of state, which brings up an illustrated
 * explanation, and closing the explanation clears it again. Both prices arrive as finished texts
 * and are put into translated sentences as they are.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import { IllustrationModel } from '@/shared/ui/IllustrationModel';

/**
 * The keys have to match what `useLmrColorScheme` returns, since the scheme is used directly as
 * the index. Each path is written out because the bundler resolves `require` calls before the app
 * runs.
 */
const pictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/group-109.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/group-109Dark.png'),
};

type PreAuthorisedPriceProps = { deposit: string; total?: string };

/** What is held on the card until the traveller pays at the hotel. */
export const PreAuthorisedPrice = ({ deposit, total }: PreAuthorisedPriceProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  const [isExplained, setIsExplained] = useState(false);
  // The placeholders are filled through functions because `replace` gives a dollar sign in a
  // replacement string a meaning of its own: "$$50" would come out as "$50". A function's result
  // goes in untouched. A missing total becomes an empty text, not the word "undefined". The
  // no-break space keeps the icon from starting a line alone.
  return (
    <View>
      <LmrText textStyle="xs" style={styles.text}>
        {translate('hdb_checkoutform_label_bookpreauthorised_prefix')}
      </LmrText>
      <LmrText textStyle="lg" weight="emphasized" style={styles.amount}>
        {deposit}
      </LmrText>
      <LmrTouchable
        style={styles.rest}
        hitSlop={reachAround(tokens.lineHeightXs)}
        onPress={() => setIsExplained(true)}
      >
        <LmrText textStyle="xs" style={styles.text}>
          {translate('hdb_checkoutform_label_bookpreauthorised_suffix').replace(
            '{full_amount_to_pay}',
            () => total ?? '',
          )}
          {'\u00A0'}
          <LmrIcon icon="information-circle" small style={styles.icon} />
        </LmrText>
      </LmrTouchable>
      <IllustrationModel
        isVisible={isExplained}
        illustration={pictures[scheme]}
        modelTitle=""
        modelDescription={translate('hdb_preauthorise_pop_up').replace(
          '{amount_to_pay_preauthorization}',
          () => deposit,
        )}
        modelCTA={translate('hdb_reviews_got_it')}
        onClose={() => setIsExplained(false)}
      />
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  text: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
  amount: { lineHeight: tokens.lineHeightLg, fontVariant: ['tabular-nums'] },
  rest: { alignSelf: 'flex-start' },
  /** In the line, and so as high as its letters. */
  icon: { color: ink.colorZephGrayTint03, fontSize: tokens.textXsFontSize },
});
