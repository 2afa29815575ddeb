import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '@/store/testing';
import { PriceBreakdown, type PriceBreakdownProps } from './PriceBreakdown';

const cugInfo = { cugWithoutLabel: 'Members’ price', discount: '−10%', saveAmount: '−£24' };
const couponDeal = { discountType: 1, discountPercentage: 15, discount: '£84' };

const breakdown = (props: Partial<PriceBreakdownProps>) =>
  render(
    <Provider store={createTestStore()}>
      <PriceBreakdown prices={{ totalWithTaxes: '£207' }} {...props} />
    </Provider>,
  );

test.each<[string, Partial<PriceBreakdownProps>, string[]]>([
  ['a deal with what it saves', { cugInfo }, ['Members’ price', '−10%', '−£24']],
  ['a deal without a size by its name', { cugInfo: { ...cugInfo, discount: '' } }, ['Members’ price']],
  ['no deal that is to be hidden', { cugInfo, hideCugInfo: true }, []],
  ['a coupon by what it saves', { couponDeal, partnerName: 'NIDO.' }, ['-£84']],
  [
    'a direct discount by its size, too',
    { couponDeal: { ...couponDeal, discountType: 2 }, partnerName: 'NIDO.' },
    ['Save 15%', '-£84'],
  ],
  ['no coupon that nobody grants', { couponDeal }, []],
])('a price breakdown lists %s', (_, props, expected) => {
  breakdown(props);
  const savings = ['Members’ price', '−10%', '−£24', 'Save 15%', '-£84'];
  expect(savings.filter(text => screen.queryByText(text))).toEqual(expected);
});

test('the schedule’s total comes first, and what is paid in other money explains itself', () => {
  const payOnArrival = { text: '£6', info: { text: 'You pay the hotel €7.' } };
  const paymentScheduleBreakdown = { totalWithTaxes: '£210', payNow: '£204', payOnArrival };
  breakdown({ prices: { totalWithTaxes: '£207', paymentScheduleBreakdown } });
  expect(screen.queryByText('£207')).toBeNull();
  expect(screen.getByText('£210')).toBeTruthy();

  fireEvent.press(screen.getByText('£204'));
  expect(screen.queryByText('Close')).toBeNull();
  fireEvent.press(screen.getByText('£6'));
  expect(screen.getByText('You pay the hotel €7.')).toBeTruthy();
});
