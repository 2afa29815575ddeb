/*
 * Draws one chip per tag after a chip for all reviews, and folds the tags when there are many. The
 * selected one comes from outside and a press just reports its id. Only whether the tags are
 * unfolded is kept here, for as long as the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrChip } from '@/shared/kit/LmrChip';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { ReviewFilterGroup } from '@/store/model/reviews';
import { ALL } from './reviewFilters';

/**
 * The chip for all isn't counted: ten tags show eight chips when folded, and exactly seven tags
 * need no button.
 */
const TAGS_WHEN_FOLDED = 7;

type TagsFilterProps = {
  tags: ReviewFilterGroup['values'];
  selectedId: string;
  onChoose: (id: string) => void;
};

/** What travellers mention, one chip each. */
export const TagsFilter = ({ tags, selectedId, onChoose }: TagsFilterProps) => {
  const [isShowMore, setIsShowMore] = useState(false);
  // ALL is put in front here because it isn't expected among the tags. It is also what selectedTag
  // answers without a choice, so this chip is selected then.
  const chips = [
    { id: ALL, label: translate('hdb_reviews_filter_metioned_all') },
    ...(isShowMore ? tags : tags.slice(0, TAGS_WHEN_FOLDED)),
  ];
  return (
    <View style={styles.section}>
      <LmrText textStyle="sm">{translate('hdb_reviews_filter_mentioned_by_travellers')}</LmrText>
      <View style={styles.chips}>
        {chips.map(({ id, label }) => (
          <LmrChip key={id} label={label} selected={id === selectedId} onPress={() => onChoose(id)} />
        ))}
        {tags.length > TAGS_WHEN_FOLDED && (
          <LmrIconButton
            icon={isShowMore ? 'chevron-up' : 'chevron-down'}
            accessibilityLabel={translate(isShowMore ? 'hdb_label_viewLess' : 'hdb_label_viewMore')}
            accessibilityState={{ expanded: isShowMore }}
            onPress={() => setIsShowMore(!isShowMore)}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: tokens.spacingSm + tokens.spacingMd },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: tokens.spacingMd },
});
