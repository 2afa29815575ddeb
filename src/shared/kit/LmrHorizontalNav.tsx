import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { sidewaysRow } from './sidewaysRow';
import { getThemeAttributes, useLmrTheme } from './theme';
import { colors, tokens } from './tokens';

type Item = ReactElement<{ id: string; selected?: boolean }>;

type LmrHorizontalNavProps = {
  selectedId?: string;
  /** Spreads the items over the whole width; otherwise they stand at its start. */
  spaceAround?: boolean;
  style?: StyleProp<ViewStyle>;
  selectedIndicatorStyle?: StyleProp<ViewStyle>;
  /** `LmrHorizontalNavItem`s, or others that take `id` and `selected`. */
  children?: ReactNode;
};

/** How far above and below an item a finger may land. */
export const NAV_REACH = 8;

const sheet = LmrDynamicStyleSheet.create({
  nav: { flexShrink: 1 },
  // A scrolling area takes no touches beyond its edges: it is higher than it looks, for the fingers' sake.
  scroll: { flexGrow: 0, marginVertical: -NAV_REACH },
  row: { flexGrow: 1, paddingVertical: NAV_REACH },
  spaceAround: { justifyContent: 'space-around' },
  indicator: { height: tokens.borderSizeLg, borderRadius: tokens.borderRadiusPill },
  selectedIndicator: { backgroundColor: colors.primaryColor },
});

/** A row of tabs with a line under the chosen one. Too many for the width can be scrolled. */
export const LmrHorizontalNav = ({
  selectedId,
  spaceAround = false,
  style,
  selectedIndicatorStyle,
  children,
}: LmrHorizontalNavProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const themed = getThemeAttributes(['horizontalNavSelectedTextColor'], useLmrTheme());
  const scroll = useRef<ScrollView>(null);
  const positions = useRef<Record<string, number>>({});
  const items = Children.toArray(children).filter((child): child is Item => isValidElement(child));

  /** The item before stays in sight, to show that there is one. */
  const scrollTo = (position: number, animated: boolean) =>
    scroll.current?.scrollTo({ x: position - tokens.spacingXxl, animated });

  const showSelected = useEffectEvent((id: string | undefined) => {
    const position = id === undefined ? undefined : positions.current[id];
    if (position !== undefined) scrollTo(position, true);
  });
  useEffect(() => showSelected(selectedId), [selectedId]);

  return (
    <View style={[styles.nav, style]}>
      <ScrollView
        ref={scroll}
        {...sidewaysRow}
        contentContainerStyle={[styles.row, spaceAround && styles.spaceAround]}
        style={styles.scroll}
      >
        {items.map(item => {
          const { id } = item.props;
          const selected = id === selectedId;
          return (
            <View
              key={id}
              onLayout={({ nativeEvent: { layout } }) => {
                if (selected && positions.current[id] === undefined) scrollTo(layout.x, false);
                positions.current[id] = layout.x;
              }}
            >
              {cloneElement(item, { selected })}
              <View
                style={[
                  styles.indicator,
                  selected && styles.selectedIndicator,
                  selected && themed && { backgroundColor: themed.horizontalNavSelectedTextColor },
                  selected && selectedIndicatorStyle,
                ]}
              />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
};
