/*
 * Shows a short notice with a link at its end, and the full explanation in a modal above the page.
 * The link opens the modal by a flag held here, and either way out of it clears that flag. The
 * parent neither knows nor controls whether the explanation is open.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextLink } from '@/shared/kit/LmrTextLink';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { NavigationBar } from '@/shared/ui/NavigationBar';
import { readingColumn } from '../../subPage/readingColumn';

/** Tells in one line how offers are ranked, and on a page of its own why. British law asks for it. */
export const ProviderRankingNotice = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Lives as long as the notice: if the offer above it is taken off the page, an open explanation
  // goes with it, and the next one begins closed.
  const [isExplained, setExplained] = useState(false);
  // Serves the phone's back button as well as the cross in the bar; without the first, that button
  // would leave the modal open.
  const close = () => setExplained(false);
  return (
    <>
      <LmrText textStyle="xs" style={styles.notice}>
        {`${translate('hdb_cheapest_offer_first')} `}
        <LmrTextLink textStyle="xs" onPress={() => setExplained(true)}>
          {translate('hdb_read_more')}
        </LmrTextLink>
      </LmrText>
      <FullScreenModal isVisible={isExplained} onBackButtonPress={close}>
        <NavigationBar fullScreen icon="close" onPress={close} shadow={false} />
        <ScrollView contentContainerStyle={styles.explanation}>
          <LmrText textStyle="xl" weight="emphasized" accessibilityRole="header" style={styles.title}>
            {translate('hdb_how_we_rank_providers')}
          </LmrText>
          <LmrText textStyle="sm" style={styles.paragraph}>
            {translate('hdb_rank_providers_by_price')}
          </LmrText>
          <LmrText textStyle="sm" style={styles.paragraph}>
            {translate('hdb_sometimes_providers_offer_same')}
          </LmrText>
        </ScrollView>
      </FullScreenModal>
    </>
  );
};

/**
 * `readingColumn` is spread first, so the gap and vertical padding set here win over any of the
 * same name in it.
 */
const sheet = LmrDynamicStyleSheet.create({
  notice: {
    marginVertical: tokens.spacingMd,
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightXs,
  },
  explanation: { ...readingColumn, gap: tokens.spacingBase, paddingVertical: tokens.spacingLg },
  title: { lineHeight: tokens.lineHeightXl },
  paragraph: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
});
