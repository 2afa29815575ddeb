/*
 * Opens the sheet through its handle and checks its height in windows of different sizes.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions } from 'react-native';
import type { SnapPoint } from '@/shared/kit/BottomSheet';
import { ContentSheet, type ContentSheetHandle } from './ContentSheet';

// Half of 800 is 400. A window of 400 is low, so 90% replaces the share: 360. A height in points
// stays as it is.
test.each<[SnapPoint, number, number]>([
  ['50%', 800, 400],
  ['50%', 400, 360],
  [214, 400, 214],
])('a sheet of %s in a window of %i points is %i high', (wanted, windowHeight, height) => {
  const window = { ...Dimensions.get('window'), height: windowHeight };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  const sheet = createRef<ContentSheetHandle>();
  render(<ContentSheet ref={sheet} />);
  act(() => sheet.current!.open({ content: null, title: '', height: wanted }));
  expect(screen.getByTestId('sheet')).toHaveStyle({ height });
});
