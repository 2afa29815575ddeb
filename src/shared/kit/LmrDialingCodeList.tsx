/*
 * Draws dialing codes as a list in sections, each row with a framed flag, the code and the
 * country's name. `dialingCodeSections` does the grouping, and a press hands the row's whole
 * object to `onItemPress`. The choice belongs to the caller, who passes it back as `selectedId`.
 */
import { useMemo } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import {
  type DialingCode,
  type DialingCodeSection,
  dialingCodeSections,
  type SuggestedDialingCodes,
} from './dialingCodes';
import { type FlagElement, LmrFlag } from './LmrFlag';
import { LmrSectionListHeader, LmrSectionListItem, LmrSectionListItemSeparator } from './LmrSectionList';
import { keepLeftToRight } from './writingDirection';

type LmrDialingCodeListProps = Partial<SectionListProps<DialingCode, DialingCodeSection>> & {
  dialingCodes: readonly DialingCode[];
  onItemPress: (dialingCode: DialingCode) => void;
  /**
   * May give null: the row then shows an empty frame of the same size.
   */
  renderFlag: (dialingCode: DialingCode) => FlagElement | null;
  /**
   * Compared with the id and not the code, since countries can share a code, as those under +1 do.
   */
  selectedId?: string | null;
  suggested?: SuggestedDialingCodes | null;
};

/** Countries by their first letters. Further properties go to the list and replace its own. */
export const LmrDialingCodeList = ({
  dialingCodes,
  onItemPress,
  renderFlag,
  selectedId,
  suggested,
  ...rest
}: LmrDialingCodeListProps) => {
  // Grouped anew only if one of the two inputs is a new object, so a caller does well to keep the
  // same array between renders.
  const sections = useMemo(() => dialingCodeSections(dialingCodes, suggested), [dialingCodes, suggested]);
  return (
    <SectionList
      sections={sections}
      ItemSeparatorComponent={LmrSectionListItemSeparator}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <LmrSectionListItem
          image={<LmrFlag flag={renderFlag(item)} />}
          onPress={() => onItemPress(item)}
          selected={item.id === selectedId}
          title={`${keepLeftToRight(item.dialingCode)} ${item.name}`}
        />
      )}
      renderSectionHeader={({ section }) => <LmrSectionListHeader title={section.title} />}
      {...rest}
    />
  );
};
