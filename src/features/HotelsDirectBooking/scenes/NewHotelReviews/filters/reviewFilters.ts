import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { AppliedReviewFilter, ReviewFilterGroup } from '@/store/model/reviews';
import type { ReviewsFiltersState } from '@/store/slices/reviewsFilters';

/** Groups of which one option holds at a time. */
const selectGroups: readonly string[] = ['guest_type', 'filter_locale', 'sort'];

export const ALL = 'all';
/** The tag for reviews with pictures, which requests know as a group of its own. */
const WITH_PICTURES = '1';

/** Some groups are named without anything to choose. */
const groupsWithOptions = (groups: readonly Partial<ReviewFilterGroup>[] = []) =>
  groups.filter((group): group is ReviewFilterGroup => Boolean(group.values?.length));

export const isSelectGroup = ({ type }: ReviewFilterGroup): boolean => selectGroups.includes(type);

/** The option in force. The first stands for no choice. */
export const optionInForce = ({ type, values }: ReviewFilterGroup, applied: ReviewsFiltersState) =>
  values.find(({ id }) => id === applied[type]?.ids[0]) ?? values[0];

export const selectedTag = ({ tags, image }: ReviewsFiltersState): string =>
  tags?.ids[0] ?? image?.ids[0] ?? ALL;

const hasWhatIsChosen = ({ type, values }: ReviewFilterGroup, applied: ReviewsFiltersState): boolean => {
  const chosen = type === 'tags' ? selectedTag(applied) : (applied[type]?.ids[0] ?? ALL);
  return chosen === ALL || values.some(({ id }) => id === chosen);
};

/**
 * What can be chosen. Where the newest reviews bring no such group, or one without the choice that they were asked
 * with, that of the first reviews stays: the choice couldn't be taken back otherwise.
 */
export const groupsOnOffer = (
  atFirst: ReviewFilterGroup[] | undefined,
  now: ReviewFilterGroup[] | undefined,
  applied: ReviewsFiltersState,
): ReviewFilterGroup[] => {
  const newest = groupsWithOptions(now);
  return uniqBy([...groupsWithOptions(atFirst), ...newest], ({ type }) => type).map(
    first => newest.find(group => group.type === first.type && hasWhatIsChosen(group, applied)) ?? first,
  );
};

/** One tag holds at a time, so that both of its groups are written. */
export const filtersForTag = (id: string): AppliedReviewFilter[] => [
  { type: 'image', ids: id === WITH_PICTURES ? [id] : [] },
  { type: 'tags', ids: id === WITH_PICTURES || id === ALL ? [] : [id] },
];

/** A press on the option in force takes the choice back. Another choice of travellers starts with all their tags. */
export const filtersForOption = (
  group: ReviewFilterGroup,
  applied: ReviewsFiltersState,
  id: string,
): AppliedReviewFilter[] => {
  const isInForce = optionInForce(group, applied)?.id === id;
  return [{ type: group.type, ids: id === ALL || isInForce ? [] : [id] }, ...filtersForTag(ALL)];
};
