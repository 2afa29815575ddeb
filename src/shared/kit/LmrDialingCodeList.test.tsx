/*
 * Checks what a row of the dialing code list shows, announces and reports, and how a flag or its
 * absence is framed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { LmrDialingCodeList } from './LmrDialingCodeList';
import { LmrFlag } from './LmrFlag';

const portugal = { id: 'PT', dialingCode: '+351', name: 'Portugal' };
const spain = { id: 'ES', dialingCode: '+34', name: 'Spain' };

test('rows show code, name and flag, mark the chosen one and report a press', () => {
  const onItemPress = jest.fn();
  render(
    <LmrDialingCodeList
      dialingCodes={[portugal, spain]}
      onItemPress={onItemPress}
      renderFlag={({ id }) => <Image source={{ uri: `${id}.png` }} testID={id} />}
      selectedId="ES"
    />,
  );
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('+34 Spain');
  // No width was given, so 24 is the flag's default, and 24 / 1.5 makes the height 16.
  expect(screen.getByTestId('ES')).toHaveStyle({ width: 24, height: 16, borderWidth: 1 });
  fireEvent.press(screen.getByRole('button', { name: '+351 Portugal' }));
  // The whole object comes back, not just its id.
  expect(onItemPress).toHaveBeenCalledWith(portugal);
});

test('a country without a picture gets an empty frame', () => {
  render(<LmrFlag testID="flag" width={30} />);
  // The empty frame keeps the proportions of a picture: 30 / 1.5 = 20.
  expect(screen.getByTestId('flag')).toHaveStyle({ width: 30, height: 20 });
});
