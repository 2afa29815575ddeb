/*
 * Plays whole journeys from a hotel's page through the checkout to the booking request, with
 * several pages mounted side by side, and checks whose hotel, card, payer and amount end up in it.
 * `openHotel` and `openCheckout` put pages in front, `type` and `press` act on what is on show,
 * and `bookedWith` reads the request that went out. Replies of the back end and answers of the
 * host are swapped just before the step that asks for them, so the order of lines within a test
 * matters. Time is faked: the waits stand for seconds in which presses count, slow replies arrive
 * or the traveller is away.
 */
import { openings } from '@preview/openings';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { BraintreeBridge } from '@/platform/host/BraintreeBridge';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { checkoutPageKey, hotelDetailsPageKey } from '@/platform/screenKeys';
import { identityManager } from '@/services/identityManager';
import { setPrices } from '@/store/actions/prices';
import type { PrecheckPrices } from '@/store/model/prices';
import { selectRoomTypes } from '@/store/selectors/prices';
import { ask } from '@/testing/ask';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { card, guest } from '@/testing/sampleEntries';
import { turnApp } from '@/testing/turnApp';
import { wait } from '@/testing/wait';
import { startDBook } from '../../components/rates/choosing/startDBook';
import type { BookingModel } from '../../payment/paymentSelectors';

// Pages as the host leaves them: closed ones are still there while the traveller goes on from those below.

jest.mock('@react-native-community/netinfo', () => ({
  configure: jest.fn(),
  refresh: jest.fn(async () => ({ isConnected: true })),
}));

// A fixed clock keeps the expiry dates typed below, such as 08/44, ahead of now whenever the tests
// run.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

type Page = Awaited<ReturnType<typeof openScreen>>;

/**
 * The properties are those the preview opens this page with. The hotel's id is spread last, so it
 * replaces the preview's own.
 */
const openHotel = async (hotelid: string) => {
  const opening = await openings[hotelDetailsPageKey](ask);
  const hotel = await openScreen(hotelDetailsPageKey, { ...opening, hotelid });
  await wait(1000);
  return hotel;
};

/** Chooses a room on the hotel's page, which is in front. */
const openCheckout = async ({ store, turn }: Page, room = 0) => {
  // Another hotel's page may have been opened since, so this one has to come to the front before a
  // room is chosen on it, and goes behind again before the checkout opens.
  turn('foreground');
  const { id, rateGroups } = selectRoomTypes(store.getState())[room]!;
  // The first rate of the room type that is booked here rather than elsewhere by its `offerType`.
  // A missing room or rate makes the test throw at once.
  const rate = rateGroups!.flatMap(({ rates }) => rates).find(({ offerType }) => offerType === 'dbook')!;
  act(() => store.dispatch(startDBook(id, rate, 'detail_rate_card_cta_book')));
  turn('background');
  const checkout = await openScreen(checkoutPageKey, {});
  await wait(2500);
  // The rate goes along so that a test can compare its `hrefHash` with the one that was booked.
  return { ...checkout, rate };
};

/**
 * Each label must belong to exactly one field on show, or the lookup throws. So the guest's
 * details can be typed only on the first step and the card only on the second.
 */
const type = (values: Record<string, string>) => {
  for (const [label, text] of Object.entries(values))
    fireEvent.changeText(screen.getByLabelText(label), text);
};
/**
 * The wait is long enough for the next press to count, as one that follows too soon is dropped.
 * Slower replies, such as those after 9000 ms, are still to come when it ends.
 */
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(2500);
};
/**
 * Fails on a second booking as well as on none: `others` must be empty, and without any request
 * there is no `model` to read.
 */
const bookedWith = () => {
  const [booking, ...others] = asked('createBooking').map(({ body }) => body as { model: BookingModel });
  expect(others).toEqual([]);
  return booking!.model;
};

test('the room that is booked is one of the hotel in front, while the pages of another one are still there', async () => {
  // The hotel to be booked is opened first and so lies below the other one, whose checkout is then
  // opened and left without being closed.
  const hotel = await openHotel('27544008003');
  const another = await openHotel('27544008005');
  const left = await openCheckout(another);
  left.turn('background');

  await openCheckout(hotel);
  screen.getByText('Casa das Laranjeiras');
  type(guest);
  await press('Next');
  type(card);
  await press('Book now');
  expect(bookedWith().hotelItinerary.hotelId).toBe('27544008003');
});

test('a checkout that is removed late takes nothing from the next one', async () => {
  // The first checkout is left about 5000 ms after it opened, 2500 for the opening and 2500 for
  // “Next”, so its booking number is still on the way when the second one asks for its own.
  changeReplies('createBookingId', reply => new Promise(resolve => setTimeout(resolve, 9000, reply)));
  const hotel = await openHotel('27544008003');
  const first = await openCheckout(hotel);
  type(guest);
  await press('Next');
  type(card);
  first.turn('background');

  const { rate } = await openCheckout(hotel, 1);
  // No guest is typed here: names and addresses stay from the first checkout, while the card has
  // to be gone.
  await press('Next');
  expect(screen.getByLabelText('Card number').props.value).toBe('');
  type(card);
  // Closing comes only after the new card has been typed. If it cleared the form once more, the
  // number below would be empty.
  first.close();
  await wait(100);
  expect(screen.getByLabelText('Card number').props.value).toBe('4111 1111 1111 1111');
  await press('Book now');
  await wait(9000);
  // Both rooms are in the same hotel, so only the rate's hash tells them apart.
  expect(bookedWith().hrefHash).toBe(rate.hrefHash);
});

test('a card is judged by the partner in front, while a checkout on another tab learns of other cards', async () => {
  const covered = await openCheckout(await openHotel('27544008003'));
  covered.turn('background');
  await openCheckout(await openHotel('27544008005'));
  type(guest);
  await press('Next');
  // An American Express number, with a security code of four digits. It can be paid with only
  // where the partner takes that network.
  type({ ...card, 'Card number': '378282246310005', 'Security code': '7373' });
  const { prices } = covered.store.getState().hotelPrices;
  // The way through JSON makes a copy and renames the network wherever it occurs in the prices.
  // Were these applied to the checkout in front, the card would be refused there and no booking
  // would go out.
  const withoutAmex = JSON.parse(JSON.stringify(prices).replaceAll('american-express', 'mir'));
  act(() => void covered.store.dispatch(setPrices(withoutAmex)));
  await press('Book now');
  expect(bookedWith().hotelItinerary.hotelId).toBe('27544008005');
});

/**
 * Thrown while a reply is being made, this stands for a request that fails.
 */
const lost = () => {
  throw new Error('The connection was lost');
};

/**
 * A string as the pattern replaces only the first match, so a single total of 687 becomes 687.4,
 * and a reply without it passes unchanged.
 */
const withPennies = (reply: unknown) =>
  JSON.parse(JSON.stringify(reply).replace('"rawTotal":687', '"rawTotal":687.4'));

/**
 * The replies have to be changed before the host's event, which makes the prices be asked for
 * again. All whole totals get the same value, so it doesn't matter which rate is looked up.
 */
const reportPrice = async (rawTotal: number) => {
  const price = `"rawTotal":${rawTotal}`;
  changeReplies('prices', reply => JSON.stringify(reply).replaceAll(/"rawTotal":\d+/g, price));
  act(() => void DeviceEventEmitter.emit('onPriceChanged'));
  await wait(2500);
};

// The bank would let through another amount than is charged.
test.each([
  ['the amount that the partner charges', (reply: unknown) => reply, 687, '701.5'],
  ['this amount also where the same price comes with pennies', withPennies, 687, '701.5'],
  ['none from before the host has reported another price', (reply: unknown) => reply, 650, ''],
  ['none that an earlier checkout has learnt: the stay may be another', lost, 687, ''],
])('the bank is asked about %s', async (_, change, reportedPrice, amount) => {
  const verify = jest.spyOn(BraintreeBridge, 'performVerification');
  // Adds the partner's price to the rate's `href` and leaves the rest of the reply as it was. The
  // 701.5 differs from the total of 687, so the two can't be mistaken for each other.
  const precheck = (reply: unknown) => {
    const { rate, ...rest } = reply as PrecheckPrices;
    return { ...rest, rate: { ...rate, href: { ...rate!.href, partnerPrice: 701.5 } } };
  };
  changeReplies('precheck', precheck);
  const hotel = await openHotel('27544008003');
  // This checkout learns the 701.5 and is closed again. Only so does the case with the lost reply
  // show that nothing of it is carried over.
  const { close } = await openCheckout(hotel);
  close();
  changeReplies('precheck', reply => change(precheck(reply)));
  await openCheckout(hotel);
  type(guest);
  await press('Next');
  type({ ...card, 'Card number': '4333 3333 3333 3339' });
  await reportPrice(reportedPrice);
  await press('Book now');
  // The amount is the second argument of the verification. With 687 reported, the 701.5 still
  // holds; with 650 it no longer does, as it belonged to the price before.
  expect(verify.mock.lastCall?.[1]).toBe(amount);
});

const cardDetails = { last4Digits: '4242', firstName: 'Maria', lastName: 'Albuquerque', cardNetwork: 'visa' };
const mariasCard = { token: 'marias', cardDetails: { ...cardDetails, expirationDate: '09/31' } };

/** Only Maria has a card. Null signs out. */
const signIn = (utid: string | null) => {
  // Signed out, the host still gives an id, here that of the device. So `isLoggedIn` decides
  // whether there is a traveller, not the id.
  const isLoggedIn = utid !== null;
  jest.spyOn(IdentityBridge, 'getUserInfo').mockResolvedValue({ utid: utid ?? 'device', isLoggedIn });
  const cardDetailsList = utid === 'maria' ? [mariasCard] : [];
  changeReplies('retrieveCard', () => ({ data: { code: 200, cardDetailsList } }));
};

test.each<[string, next: string | null, meanwhile: 'closed' | 'covered' | 'put away']>([
  ['she has signed out', null, 'closed'],
  ['somebody without cards has signed in', 'john', 'closed'],
  ['she has signed out on another tab', null, 'covered'],
  ['she has signed out while another app was in front', null, 'put away'],
])('Maria’s card doesn’t pay any more once %s', async (_, next, meanwhile) => {
  signIn('maria');
  const hotel = await openHotel('27544008003');
  const checkout = await openCheckout(hotel);
  type(guest);
  await press('Next');
  screen.getByText('•••• 4242');
  screen.getByText(/^By booking you accept/);
  // With the security code in place Maria's card could pay at once, so it must be the change of
  // traveller that stops it.
  type({ 'Security code': '123' });

  // The checkout goes out of sight before the host's answer changes, as the change happens
  // elsewhere. One that is to be closed is covered first, too.
  if (meanwhile === 'put away') turnApp('background');
  else checkout.turn('background');
  signIn(next);
  if (meanwhile === 'closed') {
    checkout.close();
    await openCheckout(hotel);
  } else {
    // Only one of the two had been turned away. The other call tells it the state it is already
    // in.
    turnApp('active');
    checkout.turn('foreground');
    await wait(2500);
  }
  type(guest);
  await press('Next');
  expect(screen.queryByDisplayValue(/Maria/)).toBeNull();
  type({ ...card, 'Name on the card': 'Mary Smith' });
  await press('Book now');
  // This is the token of the card just typed. Maria's would be `marias`.
  expect(bookedWith().specs.payment?.cardToken).toBe('token:token-1');
});

/**
 * Serves both as a change of replies, which gets the reply and delays it, and as a late answer of
 * the host. The 9000 ms count from the call, not from when the answer is awaited. The comma after
 * the type parameter keeps it from being read as a JSX tag.
 */
const later = <Answer,>(answer: Answer) => new Promise<Answer>(resolve => setTimeout(resolve, 9000, answer));

/**
 * The default number ends in 4444, which is how the tests recognise the added card. There must be
 * just one switch on show, the one that decides whether the card is kept.
 */
const addCard = async (isKept = false, number = '5555 5555 5555 4444') => {
  fireEvent.press(screen.getByText('Add a card'));
  type({ 'Card number': number, Expires: '08/44', 'First name': 'Ana', 'Last name': 'Silva' });
  fireEvent(screen.getByRole('switch'), 'valueChange', isKept);
  fireEvent.press(screen.getByText('Done'));
  await wait(2500);
};

const stored = ['•••• 4242'];
const withAdded = ['•••• 4242', '•••• 4444'];

// `goOn` adds the card and leads to the moment of looking; `offered` lists the cards in the order
// in which they have to appear.
test.each<[string, goOn: (checkout: Page, hotel: Page) => Promise<unknown>, offered: string[]]>([
  [
    'after a refused payment',
    async ({ turn }) => {
      await addCard();
      type({ 'Security code': '123' });
      await press('Book now');
      turn('background');
      turn('foreground');
    },
    withAdded,
  ],
  [
    'in the next checkout',
    async ({ close }, hotel) => {
      await addCard();
      close();
      await openCheckout(hotel);
    },
    stored,
  ],
  [
    'in the next checkout, though the one before is still there',
    async (_, hotel) => {
      // The first checkout is never closed here, so its added card has to be forgotten by the
      // opening of the next one.
      await addCard();
      await openCheckout(hotel, 1);
    },
    stored,
  ],
  [
    'in the next checkout, though the back end has taken its time',
    async ({ close }, hotel) => {
      // The reply comes 9000 ms after “Done”, when the next checkout is already open, and must not
      // add the card there.
      changeReplies('cardCreate', later);
      await addCard();
      close();
      await openCheckout(hotel);
      await wait(9000);
    },
    stored,
  ],
  [
    'before another one, though the back end has taken its time',
    async () => {
      // The first card is still on its way when the second is added: 2500 ms pass after “Done”,
      // 500 after going back and 2500 after “Next”, 5500 of 9000. The second is answered at once,
      // so 1111 comes before 4444.
      changeReplies('cardCreate', later);
      await addCard();
      act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
      await wait(500);
      await press('Next');
      changeReplies('cardCreate', reply => reply);
      await addCard(false, '4111 1111 1111 1111');
      await wait(9000);
    },
    ['•••• 4242', '•••• 1111', '•••• 4444'],
  ],
  [
    'in the next checkout, when it was to be kept',
    async ({ close }, hotel) => {
      await addCard(true);
      close();
      await openCheckout(hotel);
    },
    withAdded,
  ],
])('which cards are offered once one was added: %s', async (_, goOn, offered) => {
  signIn('maria');
  const hotel = await openHotel('27544008003');
  const checkout = await openCheckout(hotel);
  // This last name makes the booking be refused, which matters only to the case that presses “Book
  // now”.
  type({ ...guest, 'Last name': 'Refused' });
  await press('Next');
  await goOn(checkout, hotel);
  // A new checkout starts at the guest's details, which are still filled in, so “Next” is enough.
  // Cases that have stayed at the payment skip this.
  if (!screen.queryByText('Add a card')) await press('Next');
  expect(screen.getAllByText(/^•••• /).map(({ props }) => props.children)).toEqual(offered);
});

describe.each([
  ['from another tab', 'Smith', () => {}],
  ['from a refused card', 'Refused', () => press('Book now')],
])('back %s', (_, lastName, leave) => {
  // Both lists hold the step, the e-mail and the card number. Undefined means that the card's
  // field isn't there at all, as the traveller is back on the first step.
  const emptied = [0, '', undefined];
  const kept = [1, guest['E-mail'], '4111 1111 1111 1111'];

  // Undefined: the host can't say.
  test.each<[first: string | null, next: string | null | undefined, expected: unknown[]]>([
    ['john', 'anna', emptied],
    ['john', null, emptied],
    ['john', 'john', kept],
    ['john', undefined, kept],
    [null, 'maria', kept],
    [null, null, kept],
  ])('%s has filled in the checkout, now %s is signed in', async (first, next, expected) => {
    signIn(first);
    const { turn, store } = await openCheckout(await openHotel('27544008003'));
    type({ ...guest, 'Last name': lastName });
    await press('Next');
    type(card);
    await leave();
    turn('background');
    await wait(5000);
    // Only the next question fails. Not knowing who is signed in must not cost John what he has
    // typed.
    if (next === undefined) jest.spyOn(identityManager, 'getTraveller').mockRejectedValueOnce(new Error());
    else signIn(next);
    turn('foreground');
    await wait(2500);
    // While the payment is on show the e-mail's field is hidden, so hidden elements have to be
    // searched as well.
    const textIn = (label: string) =>
      screen.queryByLabelText(label, { includeHiddenElements: true })?.props.value;
    const { currentStep } = store.getState().checkoutData;
    expect([currentStep, textIn('E-mail'), textIn('Card number')]).toEqual(expected);
  });
});

test.each([
  ['john', ['John Payer', 'N1 1AA']],
  ['anna', ['Mary Smith', '']],
])(
  'a booking of John’s fails after he has left its checkout; in the next one, %s finds this payer',
  async (next, payer) => {
    signIn('john');
    const hotel = await openHotel('27544008003');
    const left = await openCheckout(hotel);
    type({ ...guest, 'Last name': 'Failed' });
    await press('Next');
    type({ ...card, 'Name on the card': 'John Payer' });
    // The failure arrives 9000 ms after “Book now”, and the checkout is closed after 2500 of them.
    // What is known of the payer must therefore outlast the closing, but for John only.
    changeReplies('createBooking', later);
    await press('Book now');
    left.close();
    await wait(9000);
    expect(left.store.getState().booking.result.status).toBe('FAILED');

    signIn(next);
    await openCheckout(hotel);
    type(guest);
    await press('Next');
    const typed = (label: string) => screen.getByLabelText(label).props.value;
    expect(['Name on the card', 'Postcode'].map(typed)).toEqual(payer);
  },
);

test('a card is kept only for whoever has asked for it', async () => {
  signIn('john');
  const { turn } = await openCheckout(await openHotel('27544008003'));
  type(guest);
  await press('Next');
  // John asks for the card to be kept and leaves. Nobody touches the switch after that, so a
  // request to store Anna's card could come only from his choice.
  fireEvent(screen.getByRole('switch', { name: /card/ }), 'valueChange', true);
  turn('background');
  signIn('anna');
  turn('foreground');
  await wait(2500);
  type(guest);
  await press('Next');
  type(card);
  await press('Book now');
  expect([bookedWith().specs.payment?.cardToken, asked('cardCreate')]).toEqual(['token:token-1', []]);
});

test.each<[string, (hotel: Page) => Promise<void>]>([
  [
    'the stored ones come late',
    async () =>
      changeReplies('retrieveCard', () => later({ data: { code: 200, cardDetailsList: [mariasCard] } })),
  ],
  [
    'they were there before, but the host says late who is signed in',
    async hotel => {
      // This opening fetches Maria's cards and is closed again. In the next one they are known
      // before the host has said who is there.
      const { close } = await openCheckout(hotel);
      close();
      jest.spyOn(identityManager, 'getTraveller').mockReturnValueOnce(later('maria'));
    },
  ],
])('a card that is being typed stays and pays, when %s', async (_, prepare) => {
  signIn('maria');
  const hotel = await openHotel('27544008003');
  await prepare(hotel);
  await openCheckout(hotel);
  type(guest);
  await press('Next');
  // Only the number is typed before the late answer. If the stored cards took the form's place
  // then, typing the rest would find no fields.
  type({ 'Card number': card['Card number'] });
  await wait(9000);
  type(card);
  await press('Book now');
  expect(bookedWith().specs.payment?.cardToken).toBe('token:token-1');
});

test.each([
  ['maria', 'opened'],
  ['anna', 'come back'],
])(
  'a booking’s outcome is known, though the host names %s only after “Book now”, when the checkout has %s',
  async (traveller, event) => {
    const comesBack = event === 'come back';
    signIn('john');
    const hotel = await openHotel('27544008003');
    // The clock starts here. On opening, 2500 ms for the page and 2500 for “Next” put “Book now”
    // at 5000, and the name follows at 9000. On coming back, the button is pressed right away.
    const answerLate = () =>
      jest.spyOn(identityManager, 'getTraveller').mockReturnValueOnce(later(traveller));
    if (!comesBack) answerLate();
    const { turn, store } = await openCheckout(hotel);
    type(guest);
    await press('Next');
    type(card);
    if (comesBack) {
      turn('background');
      answerLate();
      turn('foreground');
    }
    await press('Book now');
    await wait(9000);
    expect(bookedWith().specs.payment?.cardToken).toBe('token:token-1');
    expect(store.getState().booking.result.status).toBe('CONFIRMED');
  },
);

test('a guest who is led back to the form while the booking is under way, and signs in, books no second room', async () => {
  signIn(null);
  const { turn } = await openCheckout(await openHotel('27544008003'));
  // With this last name the outcome of the booking is long in coming, so it is still open when the
  // guest returns signed in as John.
  type({ ...guest, 'Last name': 'Late' });
  await press('Next');
  type(card);
  await press('Book now');
  turn('background');
  signIn('john');
  turn('foreground');
  await wait(2500);
  await press('Book now');
  // Signing in gives a guest's booking a new number unless the old one has gone out. A new one
  // here would let the second press book another room.
  expect(asked('createBooking')).toHaveLength(1);
});

test('a booking that ends late isn’t taken for the next one, though the host hasn’t said yet who is signed in', async () => {
  const hotel = await openHotel('27544008003');
  const first = await openCheckout(hotel);
  type({ ...guest, 'Last name': 'Late' });
  await press('Next');
  type(card);
  await press('Book now');
  first.close();

  // Set only once the first checkout is closed: from now on neither the traveller nor a new
  // booking number is ever answered, so the second checkout has nothing but its own opening to
  // tell the bookings apart.
  jest.spyOn(identityManager, 'getTraveller').mockReturnValue(new Promise(() => {}));
  changeReplies('createBookingId', () => new Promise(() => {}));
  const { store } = await openCheckout(hotel, 1);
  await wait(30_000);
  expect(asked('createBooking')).toHaveLength(1);
  // After 30 seconds the first booking's outcome must not have become the second one's. The only
  // request is still the first checkout's.
  expect(store.getState().booking.result.status).toBe('PENDING');
});
