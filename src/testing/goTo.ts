import { fireEvent, screen } from '@testing-library/react-native';
import { wait } from './wait';

/** Searches for another place in the search box of the page, under fake timers. */
export const goTo = async (place: string) => {
  fireEvent.press(screen.getAllByRole('button', { name: /^Destination: / }).at(-1)!);
  await wait(600);
  fireEvent.changeText(screen.getByPlaceholderText('Destination or hotel'), place);
  await wait(600);
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${place},`) }));
  await wait(100);
};
