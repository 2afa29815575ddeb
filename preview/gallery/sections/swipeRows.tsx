/*
 * Shows three hotel rows that are swiped open to delete them, with a strip of photos inside that
 * is dragged sideways as well. `Rows` holds what the rows share: which are left, which one waits
 * for a second press, and how to close the open one. Opening a row closes the one before, and
 * closing takes back a pending confirmation.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSwipeRow } from '@/shared/kit/LmrSwipeRow';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { useOwnSidewaysDrags } from '@/shared/kit/sidewaysDrag';
import { colors, tokens } from '@/shared/kit/tokens';
import { type GallerySection, Specimen } from '../Section';

/**
 * `ground` lies behind the action and is rounded at the end side only, where it meets the rounded
 * corners of the card. Start and end swap sides in languages written from right to left.
 */
const sheet = LmrDynamicStyleSheet.create({
  card: {
    padding: tokens.spacingBase,
    gap: tokens.spacingSm,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.backgroundColor,
    boxShadow: tokens.cardShadow,
  },
  ground: {
    backgroundColor: colors.colorCrimson,
    borderTopEndRadius: tokens.borderRadiusSm,
    borderBottomEndRadius: tokens.borderRadiusSm,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { color: colors.colorWhite },
  photo: { width: 150, height: 90, marginEnd: tokens.spacingSm },
});

/** Leafed through by a drag of its own, which doesn't open the row. */
const Photos = () => {
  // The drag handlers sit on a view around the `ScrollView`, so they cover the whole strip.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View {...useOwnSidewaysDrags()}>
      <ScrollView horizontal>
        {[colors.colorSage, colors.colorOchre, colors.colorLavender, colors.colorRust].map(color => (
          <View key={color} style={[styles.photo, { backgroundColor: color }]} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * A name is a row's key and also how it is found for deleting, so the names have to differ.
 */
const names = ['Casa do Miradouro', 'Hotel Maré Alta by the sea', 'Pensão Central'];

const Rows = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [shown, setShown] = useState(names);
  // The name of the row whose button says "Confirm", or '' for none. As there is one value for all
  // rows, two can't ask at the same time.
  const [confirming, setConfirming] = useState('');
  // A ref, because nothing on the screen depends on it and a change needs no new render.
  const closeOpenRow = useRef<(() => void) | null>(null);
  // The button gets here on its second press only. The screen reader's action calls this directly,
  // without the step in between.
  const remove = (name: string) => setShown(shown.filter(other => other !== name));
  return shown.map(name => (
    <LmrSwipeRow
      key={name}
      action={
        <LmrTouchable
          onPress={() => (confirming === name ? remove(name) : setConfirming(name))}
          style={styles.button}
        >
          <LmrText style={styles.label} textStyle="sm">
            {confirming === name ? 'Confirm' : 'Delete'}
          </LmrText>
        </LmrTouchable>
      }
      actionStyle={styles.ground}
      actionWidth={100}
      onClosed={() => setConfirming('')}
      onOpen={close => {
        // Close the earlier row before keeping the new `close`. The other way round, the row that
        // has just opened would shut itself.
        closeOpenRow.current?.();
        closeOpenRow.current = close;
      }}
      screenReaderActions={[{ label: 'Delete', run: () => remove(name) }]}
    >
      <LmrTouchable onPress={() => {}} style={styles.card}>
        <Photos />
        <LmrText emphasize>{name}</LmrText>
        <LmrText textStyle="sm">Looked at yesterday</LmrText>
      </LmrTouchable>
    </LmrSwipeRow>
  ));
};

export const swipeRows: GallerySection = {
  title: 'Rows that swipe open',
  Content: () => (
    <Specimen name="LmrSwipeRow" stacked>
      <Rows />
    </Specimen>
  ),
};
