// What `jest.setup.ts` makes of a press.
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, type PressableProps, Text } from 'react-native';

const Alive = ({ onPress }: PressableProps) => (
  <Pressable onPress={onPress}>
    <Text>Alive</Text>
  </Pressable>
);
/**
 * Accepts `onPress` but passes it to no element, which is the case under test.
 */
const Dead = (_: PressableProps) => <Text>Dead</Text>;

test('a press finds nothing where a component hands its `onPress` on to nothing', () => {
  const onPress = jest.fn();
  render(<Alive onPress={onPress} />);
  fireEvent.press(screen.getByText('Alive'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // Both components share one mock, so its count carries over: it has to stay at 1, the press on
  // Alive.
  render(<Dead onPress={onPress} />);
  fireEvent.press(screen.getByText('Dead'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
