/*
 * Mounts a list in a real sheet, moves the sheet through its ref and reads the property that the
 * hook hands to the scroll view.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';
import { useListInSheet } from './listInSheet';

const Places = () => <ScrollView {...useListInSheet()} />;

test('a touch of the clock is answered by a list in a sheet only while that is fully open', () => {
  const ref = createRef<BottomSheetHandle>();
  render(
    <BottomSheet ref={ref} snapPoints={[500, 200, 0]}>
      <Places />
    </BottomSheet>,
  );
  const answersAt = (snap: number) => {
    act(() => ref.current?.snapTo(snap));
    return screen.UNSAFE_getByType(ScrollView).props.scrollsToTop;
  };
  // Snap 0 is the full height of 500; asked second, it must switch the property on and lose it
  // again.
  expect([1, 0, 2].map(answersAt)).toEqual([false, true, false]);
});
