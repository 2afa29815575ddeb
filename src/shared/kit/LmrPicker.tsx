/*
 * Shows a list of choices in a panel at the bottom of the screen, with a title and a close button
 * above it. The `LmrPickerItem` children render nothing themselves: `LmrPicker` reads their props
 * and draws a row for each. The owner keeps both the open state and the chosen value, so a press
 * on a row just reports its value, and the mark moves once the owner passes that value back as
 * `selectedValue`.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { spokenName } from '@/shared/translations/spokenNames';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from './appearance';
import { BottomPanel } from './BottomPanel';
import { LmrFlatListItem } from './LmrFlatList';
import { LmrIconButton } from './LmrIconButton';
import { LmrText } from './LmrText';
import { LmrTextButton } from './LmrTextButton';
import { colors, tokens } from './tokens';

type LmrPickerItemProps = { value: string; label: string };

/** One choice of an `LmrPicker`, which draws it. */
export const LmrPickerItem = (_props: LmrPickerItemProps) => null;

type LmrPickerProps = {
  isOpen: boolean;
  /** Asks the owner to close the picker, which a choice alone doesn't do. */
  onClose: () => void;
  selectedValue?: string | number;
  onValueChange: (value: string) => void;
  /** The button that closes the picker; a cross without it. */
  doneLabel?: string;
  title?: string;
  /** `LmrPickerItem`s. */
  children: ReactNode;
};

/**
 * Used for the drawn rows and for `getItemLayout`, which must agree or the list opens at the wrong
 * place. With the choice at index 7 it opens at index 5, which is 280 points down; with no match,
 * -1 - 2 is raised to 0.
 */
const ROW_HEIGHT = 56;
const oneLine = { numberOfLines: 1 };

const sheet = LmrDynamicStyleSheet.create({
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingBase,
    paddingStart: tokens.spacingBase,
    borderBottomWidth: tokens.borderSizeSm,
    borderColor: colors.lineColor,
  },
  title: { flex: 1, lineHeight: tokens.lineHeightLg },
  done: { marginEnd: tokens.spacingBase },
  list: { paddingBottom: tokens.spacingMd },
});

/**
 * Looks at whether the child is an element, not at its type. Items therefore have to be direct
 * children: a fragment around them would count as one item without a value.
 */
const isItem = (child: ReactNode): child is ReactElement<LmrPickerItemProps> => isValidElement(child);

/** A list of choices that rises from the bottom of the screen, opened at the chosen one. */
export const LmrPicker = ({
  isOpen,
  onClose,
  selectedValue,
  onValueChange,
  doneLabel,
  title = '',
  children,
}: LmrPickerProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { height } = useWindowDimensions();
  // `toArray` drops null and booleans, so items may be rendered on a condition; the filter then
  // drops loose text.
  const items = Children.toArray(children)
    .filter(isItem)
    .map(item => item.props);
  // Values are compared as strings, so a `selectedValue` of 3 marks the item '3'.
  const isSelected = ({ value }: LmrPickerItemProps) => value === String(selectedValue);

  return (
    <BottomPanel isOpen={isOpen} onClose={onClose} style={{ maxHeight: height * 0.6 }}>
      <View style={styles.header}>
        <LmrText
          accessibilityRole={title ? 'header' : undefined}
          style={styles.title}
          textStyle="lg"
          weight="emphasized"
        >
          {title}
        </LmrText>
        {doneLabel ? (
          <LmrTextButton onPress={onClose} style={styles.done} title={doneLabel} />
        ) : (
          <LmrIconButton accessibilityLabel={spokenName('close')} icon="close" onPress={onClose} />
        )}
      </View>
      <FlatList
        contentContainerStyle={styles.list}
        data={items}
        getItemLayout={(_, index) => ({ index, offset: index * ROW_HEIGHT, length: ROW_HEIGHT })}
        // Two rows above it show that the list goes on there.
        initialScrollIndex={Math.max(0, items.findIndex(isSelected) - 2)}
        keyExtractor={({ value }) => value}
        renderItem={({ item }) => (
          <LmrFlatListItem
            onPress={() => onValueChange(item.value)}
            selected={isSelected(item)}
            style={{ height: ROW_HEIGHT }}
            title={item.label}
            titleProps={oneLine}
          />
        )}
      />
    </BottomPanel>
  );
};
