import { memo } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrHorizontalNav } from '@/shared/kit/LmrHorizontalNav';
import { LmrHorizontalNavItem } from '@/shared/kit/LmrHorizontalNavItem';
import { colors, tokens } from '@/shared/kit/tokens';
import { TRIPADVISOR } from '../../components/reviews/partners';

/**
 * Held at the top, the tabs are taken to lie where they would have scrolled to, and a press would end as soon as the
 * finger trembles. Can go when React Native mends its #51763.
 */
const anywhereUpOrDown = { top: Number.POSITIVE_INFINITY, bottom: Number.POSITIVE_INFINITY };

type ReviewTabsProps = { partnerIds: string[]; selectedId?: string; onPress: (partnerId: string) => void };

/**
 * Leads to the beginning of each partner's reviews. What holds the tabs at the top is drawn anew whenever the scrolling
 * pauses: they aren't.
 */
export const ReviewTabs = memo(({ partnerIds, selectedId, onPress }: ReviewTabsProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.tabs}>
      <LmrHorizontalNav spaceAround selectedId={selectedId}>
        {partnerIds.map(id => (
          <LmrHorizontalNavItem
            key={id}
            id={id}
            title={id === TRIPADVISOR ? 'Tripadvisor' : 'Trip.com'}
            pressRetentionOffset={anywhereUpOrDown}
            onPress={() => onPress(id)}
          />
        ))}
      </LmrHorizontalNav>
    </View>
  );
});

const sheet = LmrDynamicStyleSheet.create({
  tabs: {
    backgroundColor: colors.backgroundColor,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor: colors.lineColor,
  },
});
