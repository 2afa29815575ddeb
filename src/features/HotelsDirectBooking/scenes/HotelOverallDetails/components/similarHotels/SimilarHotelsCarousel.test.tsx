/*
 * Follows one mounted carousel through three sets of tabs. It is rerendered and not rendered anew,
 * because the choice of a tab lives in its state and has to survive from step to step.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { OtherHotels } from './otherHotels';
import { SimilarHotelsCarousel } from './SimilarHotelsCarousel';

test('other hotels stand in tabs, with why they are recommended; a choice lasts while its tab does', () => {
  // The name serves as the id too, so a pressed card can be recognised by its text.
  const hotel = (name: string, rank = 1) => ({ hotelId: name, name, rank, price: '£90' });
  const similar: OtherHotels = { type: 'similarHotels', tabName: 'Similar', hotels: [hotel('Alike')] };
  const booked: OtherHotels = {
    type: 'booked',
    tabName: 'Booked',
    hotels: [hotel('First'), hotel('Second', 2)],
  };
  const onPressHotel = jest.fn();
  const carousel = (tabs: OtherHotels[]) => (
    <SimilarHotelsCarousel tabs={tabs} nights={2} priceType="total" onPressHotel={onPressHotel} />
  );
  render(carousel([booked]));
  // Ranks 1 and 2 get different lines, and `getByText` accepts exactly one match for each.
  expect(screen.getByText('Booked most with us')).toBeVisible();
  expect(screen.getByText('Among the most booked with us')).toBeVisible();

  screen.rerender(carousel([similar, booked]));
  expect(screen.getByText('Alike')).toBeVisible();
  expect(screen.getByText('/total')).toBeVisible();
  expect(screen.queryByRole('progressbar')).toBeNull();
  // Nothing was chosen until here, so the first tab was on show.
  fireEvent.press(screen.getByText('Booked'));
  expect(screen.getByText('Second')).toBeVisible();
  fireEvent.press(screen.getByText('Second'));
  expect(onPressHotel).toHaveBeenCalledWith(expect.objectContaining({ hotelId: 'Second' }), 'booked');

  // The chosen 'booked' tab is gone, so the first of those left is shown.
  screen.rerender(carousel([similar]));
  expect(screen.getByText('Alike')).toBeVisible();
});
