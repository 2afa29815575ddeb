/*
 * Turns presses on chips into changes of the store's reviews filters. A group of which one option
 * holds gets a chip that opens its options in the shared sheet, while tags are chips of their own
 * below. Both ways end in apply, with filters that the helpers in reviewFilters work out. What
 * looks chosen is read back from the store, so no choice is kept here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { CHIP_REACH, LmrChip } from '@/shared/kit/LmrChip';
import { sidewaysRow } from '@/shared/kit/sidewaysRow';
import { tokens } from '@/shared/kit/tokens';
import { setReviewsFilters } from '@/store/actions/reviews';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppliedReviewFilter, ReviewFilterGroup } from '@/store/model/reviews';
import { highestSheet, type SheetOperations } from '../../../components/page/useSharedSheet';
import { reviewsEvents } from '../../../components/reviews/reviewsEvents';
import { FilterOptions } from './FilterOptions';
import { filtersForOption, filtersForTag, isSelectGroup, optionInForce, selectedTag } from './reviewFilters';
import { TagsFilter } from './TagsFilter';

/**
 * One row more than there are options is counted: three options give 56 * 4 = 224 plus the
 * spacing, unless highestSheet is lower.
 */
const ROW_HEIGHT = 56;

/** As high as the options are, but the page's header stays in sight. */
const sheetHeight = (options: number) =>
  Math.min(ROW_HEIGHT * (options + 1) + tokens.spacingBase, highestSheet());

type ReviewsFiltersBarProps = { groups: ReviewFilterGroup[]; sheet: SheetOperations };

/** What the reviews can be narrowed by. Each choice goes to the store, and the list asks for other reviews. */
export const ReviewsFiltersBar = ({ groups, sheet }: ReviewsFiltersBarProps) => {
  const dispatch = useAppDispatch();
  const applied = useAppSelector(state => state.reviewsFilters);
  const tags = groups.find(({ type }) => type === 'tags');

  // The id is what was pressed, the filters what follows from it: a press on the option in force
  // reports its id but writes an empty list.
  const apply = (type: string, id: string, filters: AppliedReviewFilter[]) => {
    reviewsEvents.filterApplied(type, id);
    // One choice can write several groups: a language also empties image and tags, which makes
    // three dispatches in a row.
    for (const filter of filters) dispatch(setReviewsFilters(filter));
  };

  const openOptions = (group: ReviewFilterGroup) => {
    const choose = (id: string) => {
      apply(group.type, id, filtersForOption(group, applied, id));
      sheet.closeBottomSheet();
    };
    sheet.openBottomSheet();
    // The content is made at the press, with the filters applied at that time. A choice closes the
    // sheet, so its mark needn't follow the store.
    sheet.getRenderContent(
      sheetHeight(group.values.length),
      <FilterOptions
        key={group.type}
        group={group}
        selectedId={optionInForce(group, applied)?.id}
        onChoose={choose}
        onClose={sheet.closeBottomSheet}
      />,
    );
  };

  return (
    <View style={styles.bar}>
      <ScrollView {...sidewaysRow} style={styles.scroll} contentContainerStyle={styles.groups}>
        {groups.filter(isSelectGroup).map(group => {
          // Without a choice this is the title of the first option; it is empty only for a group
          // without options.
          const chosen = optionInForce(group, applied)?.title ?? '';
          return (
            <LmrChip
              key={group.type}
              label={chosen}
              accessibilityLabel={group.title}
              accessibilityValue={{ text: chosen }}
              onPress={() => openOptions(group)}
            />
          );
        })}
      </ScrollView>
      {tags && (
        <TagsFilter
          tags={tags.values}
          selectedId={selectedTag(applied)}
          onChoose={id => apply('tags', id, filtersForTag(id))}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { gap: tokens.spacingBase, paddingTop: tokens.spacingBase, paddingBottom: tokens.spacingMd },
  // A scrolling row takes no touches beyond its edges: it is higher than its chips look.
  scroll: { marginVertical: -CHIP_REACH },
  groups: { gap: tokens.spacingMd, paddingVertical: CHIP_REACH },
});
