import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SeeMoreOrLessButton, type SeeMoreOrLessButtonProps } from '@/shared/ui/SeeMoreOrLessButton';

type FirstItemsProps<Item> = Required<Pick<SeeMoreOrLessButtonProps, 'source'>> & {
  items: readonly Item[];
  /** More than this many are shown only when asked for. */
  limit: number;
  style?: StyleProp<ViewStyle>;
  children: (item: Item, index: number) => ReactNode;
};

/** The beginning of a list, with a button for the rest of a long one. */
export const FirstItems = <Item,>({ items, limit, source, style, children }: FirstItemsProps<Item>) => {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      <View style={style}>{items.slice(0, isExpanded ? items.length : limit).map(children)}</View>
      {items.length > limit && (
        <SeeMoreOrLessButton
          source={source}
          isActive={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.button}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } });
