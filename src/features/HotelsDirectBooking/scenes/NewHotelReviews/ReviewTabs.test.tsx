/*
 * Renders the tabs alone and checks that a press given 0 and -3000 as its offsets calls the
 * handler once, with the partner's id.
 */
import { render } from '@testing-library/react-native';
import { pressBeside } from '@/testing/pressBeside';
import { TRIP, TRIPADVISOR } from '../../components/reviews/partners';
import { ReviewTabs } from './ReviewTabs';

test('tabs that are held at the top can be pressed, wherever they would have scrolled to', () => {
  const press = jest.fn();
  render(<ReviewTabs partnerIds={[TRIPADVISOR, TRIP]} selectedId={TRIPADVISOR} onPress={press} />);
  pressBeside('Trip.com', 0, -3000);
  expect(press.mock.calls).toEqual([[TRIP]]);
});
