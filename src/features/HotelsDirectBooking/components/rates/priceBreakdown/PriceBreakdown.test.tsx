/*
 * Checks the price breakdown in two ways. The first tests render PriceBreakdown alone with a test
 * store and look for particular texts. Those under "with the whole cost first" open the hotel
 * details page with a switch on, press its way to the breakdown and read the whole sheet as one
 * string, so they also pin down the order of the lines.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import { createTestStore } from '@/store/testing';
import { changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';
import { PriceBreakdown, type PriceBreakdownProps } from './PriceBreakdown';

/**
 * The minus signs of the deal are part of its data. The coupon's "-£84" is different: its data
 * says "£84", and CouponRow puts a plain hyphen in front.
 */
const cugInfo = { cugWithoutLabel: 'Members’ price', discount: '−10%', saveAmount: '−£24' };
const couponDeal = { discountType: 1, discountPercentage: 15, discount: '£84' };

const breakdown = (props: Partial<PriceBreakdownProps>) =>
  render(
    <Provider store={createTestStore()}>
      <PriceBreakdown prices={{ totalWithTaxes: '£207' }} {...props} />
    </Provider>,
  );

// Discount type 1 shows only the amount, type 2 also a badge with the percentage. The deal with an
// empty discount loses its saving as well, because only its badge is drawn then.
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
  // filter keeps the order of savings, so the expected texts must be listed in that order.
  // Comparing the whole list also proves that the other savings are absent.
  expect(savings.filter(text => screen.queryByText(text))).toEqual(expected);
});

test('the schedule’s total comes first, and what is paid in other money explains itself', () => {
  const payOnArrival = { text: '£6', info: { text: 'You pay the hotel €7.' } };
  const paymentScheduleBreakdown = { totalWithTaxes: '£210', payNow: '£204', payOnArrival };
  // The two totals differ on purpose: with the same amount in both, the test couldn't tell which
  // one was shown.
  breakdown({ prices: { totalWithTaxes: '£207', paymentScheduleBreakdown } });
  expect(screen.queryByText('£207')).toBeNull();
  expect(screen.getByText('£210')).toBeTruthy();

  // The payment of £204 has no info, so pressing it must open nothing. This has to come before the
  // press on £6, which does open a note.
  fireEvent.press(screen.getByText('£204'));
  expect(screen.queryByText('Close')).toBeNull();
  fireEvent.press(screen.getByText('£6'));
  expect(screen.getByText('You pay the hotel €7.')).toBeTruthy();
});

describe('with the whole cost first', () => {
  // Months count from 0, so this is noon on 1 June 2030. The stay from 12 to 14 June has to lie
  // ahead: loadPrices asks for no prices once the first night is over.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
  afterEach(() => jest.useRealTimers());

  const open = async (hotelid: string) => {
    const link = { hotelid, checkindate: '2030-06-12', checkoutdate: '2030-06-14' };
    await openScreen(hotelDetailsPageKey, link, { HotelsTotalCostUpfrontEnabledOnAndroid: true });
    await wait(1000);
    // The button is found by its accessibility hint. More than one element may carry it, and the
    // first is pressed.
    fireEvent.press(screen.getAllByHintText('Price breakdown')[0]!);
    await wait(500);
  };

  // The sums can be checked by hand. First: 318 + 12 = 330 now, plus 8 on arrival is 338, or 169 a
  // night. Second: 194 + 12 = 206, or 103 a night. Third: 424 + 26 − 30 = 420, or 210 a night.
  test.each([
    [
      'a part to pay on arrival, in other money',
      '27544008002',
      'Total £338 Average per night £169 Pay now £330 2 nights £318 Taxes and fees £12 Pay on arrival €9 £8 City tax £8 We add no fee £330 is charged by NIDO',
    ],
    [
      'all to pay on arrival, and a deposit',
      '27544008009',
      'Total £206 Average per night £103 Pay on arrival 2 nights £194 Taxes and fees £12 You pay the hotel €240. Your bank may charge a little more or less than shown here. £103 is held on your card The hotel holds £103 until you leave. It is charged only if you don’t arrive.',
    ],
    [
      'a members’ deal',
      '27544008014',
      'Total £420 Average per night £210 Pay now 2 nights £424 Taxes and fees £26 Members’ price −7% −£30 We add no fee £420 is charged by CASAS ALTAS',
    ],
  ])('it reads from top to bottom, for %s', async (_, hotelId, expected) => {
    await open(hotelId);
    // Collects the texts in the order of the tree. A text put together from several pieces has
    // them as separate children, hence the inner join.
    const texts = screen.getAllByText(/./).map(({ children }) => children.join(''));
    expect(texts.slice(texts.indexOf('Price breakdown') + 1).join(' ')).toBe(expected);
  });

  it('names no charge of a partner who leaves all to the hotel', async () => {
    // Has to come before open, which loads the page with its prices. Renaming the field leaves no
    // deposit to speak of, so the note falls back to the title without one, and as nothing is
    // charged, that title stands alone.
    changeReplies('prices', reply => JSON.stringify(reply).replaceAll('guaranteePolicy', 'withoutDeposit'));
    await open('27544008009');
    screen.getByText('We add no fee');
    expect(screen.queryByText(/charged by/)).toBeNull();
  });

  it('explains other money', async () => {
    await open('27544008002');
    fireEvent.press(screen.getByText('€9'));
    expect(screen.getByText(/^You pay the hotel €9/)).toBeTruthy();
    // The sheet and the note over it can each have a "Close"; the last one in the tree is the
    // note's.
    fireEvent.press(screen.getAllByText('Close').at(-1)!);
    await wait(500);
    expect(screen.queryByText(/^You pay the hotel €9/)).toBeNull();
  });
});
