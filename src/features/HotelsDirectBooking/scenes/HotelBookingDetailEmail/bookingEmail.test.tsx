/*
 * Runs the booking e-mail page through the full screen, from typing an address to the request, the
 * analytics event and the modals. Each test opens the screen with `receipt` or a variation of it,
 * acts through labels and buttons, and lets time pass with `wait` before it looks at the result.
 * The recipient address steers the stubbed reply: "refused" and "unknown" ones fail.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelBookingDetailEmailKey } from '@/platform/screenKeys';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { culture } from '@/testing/samples';
import { wait } from '@/testing/wait';

// Set up before each test and undone after it, so that no test inherits another one's clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const sendButton = () => screen.getByRole('button', { name: 'Send' });
const field = (name: string) => screen.getByLabelText(name);
/**
 * queryAllByText gives an empty list where getByText would throw, so this can also assert that a
 * text is absent.
 */
const shows = (text: string) => screen.queryAllByText(text).length > 0;

const receipt = {
  ...culture,
  title: 'Send a receipt',
  content: '',
  recipientEmail: 'maria@post.example',
  isShowCompanyName: true,
  websiteId: 'd_sl',
  orderID: 'SL-1',
  emailType: 'Email_Hotel_ElectronReceipt',
};

test('a receipt goes to another address, for a company', async () => {
  const pop = jest.spyOn(NavigationBridge, 'pop');
  const log = jest.spyOn(CoreAnalyticsBridge, 'logBackgroundEvent');
  await openScreen(hotelBookingDetailEmailKey, receipt);

  // Not a complete address: the button is disabled at once, but the message waits until the field
  // loses focus.
  fireEvent.changeText(field('E-mail'), 'accounts@company');
  expect([sendButton().props.accessibilityState?.disabled, shows('This address isn’t complete yet')]).toEqual(
    [true, false],
  );
  fireEvent(field('E-mail'), 'blur');
  expect(shows('This address isn’t complete yet')).toBe(true);

  // Wrapped in invisible direction marks and followed by a blank, none of which may reach the
  // request.
  fireEvent.changeText(field('E-mail'), '\u202Aaccounts@company.example\u202C ');
  fireEvent.changeText(field('Company (optional)'), 'Company');
  fireEvent.press(sendButton());
  expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
  fireEvent.changeText(field('E-mail'), 'next@company.example');
  await wait(500);
  expect(asked('bookingemail')[0]?.body).toEqual({
    emailType: 'Email_Hotel_ElectronReceipt',
    websiteId: 'd_sl',
    orderID: 'SL-1',
    recipientEmail: 'accounts@company.example',
    companyName: 'Company',
  });
  // isUseNewEmail is false although the address was changed: the event passes on whether it is
  // unchanged.
  expect(log.mock.calls).toContainEqual([
    'Hotels_HotelBookingDetailEmail_Press_Send_Email',
    { emailType: 'Email_Hotel_ElectronReceipt', isUseNewEmail: false, isUseCompanyName: 'Company' },
  ]);

  expect(shows('On its way')).toBe(true);
  expect(shows('We’ve written to accounts@company.example.')).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(pop).toHaveBeenCalledTimes(1);
});

test.each([
  ['sent', 'maria@post.example', 'On its way'],
  ['not sent', 'refused@post.example', 'That didn’t work'],
])('over another page, nobody is told that an e-mail was %s', async (_, recipientEmail, news) => {
  const { turn } = await openScreen(hotelBookingDetailEmailKey, { ...receipt, recipientEmail });
  fireEvent.press(sendButton());
  // The app leaves the front before the reply arrives, so the news must wait until it returns.
  turn('background');
  await wait(500);
  expect(shows(news)).toBe(false);
  turn('foreground');
  await wait(500);
  expect(shows(news)).toBe(true);
});

test('a word that is still being composed stays as the keyboard wrote it', async () => {
  await openScreen(hotelBookingDetailEmailKey, receipt);
  // U+2006 is a thin space that some keyboards put between syllables while composing. Trimming
  // touches only the ends, so the field keeps it; replacing it would break off the composition.
  fireEvent.changeText(field('E-mail'), 'bei\u2006jing');
  expect(field('E-mail').props.value).toBe('bei\u2006jing');
});

test.each<[string, more: object]>([
  ['refused@post.example', {}],
  ['unknown@post.example', {}],
  ['refused@post.example', { data: { sendEmailStatus: 'Fail' } }],
])('an e-mail that isn’t sent says so, and leads to help: %s %j', async (recipientEmail, more) => {
  const openUrl = jest.spyOn(NativeLinks, 'openUrl');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  // Merged over the stubbed reply at the top level only. The first two rows change nothing and
  // fail by their address; the third replaces `data` as a whole.
  changeReplies('bookingemail', reply => ({ ...(reply as object), ...more }));
  await openScreen(hotelBookingDetailEmailKey, { ...receipt, recipientEmail });
  fireEvent.press(sendButton());
  await wait(500);
  expect(shows('That didn’t work')).toBe(true);

  fireEvent.press(screen.getByRole('button', { name: 'Contact the partner' }));
  await wait(1000);
  // The modal is gone but the send button is still there: asking the partner doesn't pop the page.
  expect([shows('That didn’t work'), shows('Send')]).toEqual([false, true]);
  expect(openUrl).toHaveBeenCalledWith(expect.stringMatching(/^https:.*help/));
});
