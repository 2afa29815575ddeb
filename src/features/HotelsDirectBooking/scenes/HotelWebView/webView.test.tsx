import { webViewOperations } from '@preview/host/webViewForTests';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { linkOpener } from '@/platform/linkOpener';
import HotelWebViewScreen from './HotelWebViewScreen';
import { prefillScript } from './prefillScript';
import { staysInside, type WebRequest } from './staysInside';

const url = 'https://Partner.example?place=café|2';
const onBooking = { mainDocumentURL: 'https://secure.booking.com/book' };

test.each<[string, WebRequest, string | undefined, boolean]>([
  ['the maker’s own page', { url: 'https://www.Quorvel.com/help' }, undefined, true],
  ['the same without https', { url: 'http://www.quorvel.com/help' }, undefined, false],
  ['a name that begins alike', { url: 'https://quorvel.com.evil.example/' }, undefined, false],
  ['a name that ends alike', { url: 'https://notquorvel.com/' }, undefined, false],
  ['a user’s name that looks alike', { url: 'https://quorvel.com:443@evil.example/' }, undefined, false],
  ['a link on Booking.com', { url: 'https://bank.example/', ...onBooking }, 'h_bc', true],
  ['the same for another partner', { url: 'https://bank.example/', ...onBooking }, 'h_xp', false],
  ['the same without https', { url: 'tel:112', ...onBooking }, 'h_bc', false],
  ['a link on an unknown page', { url: 'https://www.booking.com/' }, 'h_bc', false],
  ['the opened page', { url }, undefined, true],
  [
    'the opened page as iPhones write it',
    { url: 'https://partner.example/?place=caf%C3%A9%7C2' },
    undefined,
    true,
  ],
  ['an address with a wrong escape', { url: 'https://evil.example/100%' }, undefined, false],
  ['a frame in a page', { url: 'https://ads.example/', isTopFrame: false }, undefined, true],
  ['an empty frame', { url: 'about:srcdoc', isTopFrame: false }, undefined, true],
  ['a frame that opens an app', { url: 'itms-apps://1', isTopFrame: false }, undefined, false],
])('%s', (_, request, partnerId, isInside) => {
  expect(staysInside(request, { url, partnerId })).toBe(isInside);
});

const identity = { firstName: 'Ana', lastName: '"O’Hara\\\n\u2028</script>', email: 'ana@post.example' };
const filled = [identity.firstName, identity.lastName, identity.email];
const untouched = ['', '', ''];

/** What the fields of a page hold after the script has run in it. */
const fillIn = (
  address: string,
  given: object | undefined,
  ids = ['firstname', 'lastname', 'email'],
  typed = untouched,
) => {
  jest.useFakeTimers();
  const fields = ids.map((id, place) => ({ id, value: typed[place] }));
  const document = { getElementById: (id: string) => fields.find(field => field.id === id) ?? null };
  new Function('location', 'document', prefillScript({ url, identity: given }))(new URL(address), document);
  jest.advanceTimersByTime(100);
  jest.useRealTimers();
  return fields.map(({ value }) => value);
};

test.each<[string, string, object | undefined, string[]]>([
  ['the opened site', 'https://partner.example/guest', identity, filled],
  ['a known domain', 'https://secure.booking.com/guest', identity, filled],
  ['any other site', 'https://evil.example/guest', identity, untouched],
  ['the opened site without https', 'http://partner.example/guest', identity, untouched],
  ['a guest without an address', url, { ...identity, email: '' }, untouched],
  ['nobody', url, undefined, untouched],
])('%s: fills in the guest’s details or nothing', (_, address, given, values) => {
  expect(fillIn(address, given)).toEqual(values);
});

test.each([
  ['the traveller’s own name', [identity.firstName, identity.lastName, ''], filled],
  ['another guest’s', ['Ana', 'Silva', ''], ['Ana', 'Silva', '']],
])('a form that comes back with %s', (_, typed, values) => {
  expect(fillIn(url, identity, undefined, typed)).toEqual(values);
});

test('a form without one of the fields stays empty', () => {
  expect(fillIn(url, identity, ['firstname', 'email'])).toEqual(['', '']);
});

test('the page gets the guest’s details, and is heard: iPhones run no script otherwise', () => {
  render(<HotelWebViewScreen url={url} identity={identity} />);
  const { injectedJavaScript, onMessage } = screen.getByTestId('web-view').props;
  expect(injectedJavaScript).toContain(identity.email);
  expect(onMessage).toBeInstanceOf(Function);
});

test('shows how far the page is, leads through those seen and sends others outside', () => {
  const openUrl = jest.spyOn(linkOpener, 'openUrl').mockReturnValue();
  render(<HotelWebViewScreen url={url} />);
  const { props } = screen.getByTestId('web-view');
  const back = () => screen.getByLabelText('Back');
  const forward = () => screen.getByLabelText('Forward');
  expect(back()).toBeDisabled();
  screen.getByLabelText('0');

  act(() => {
    props.onLoadProgress({ nativeEvent: { progress: 0.5 } });
    props.onNavigationStateChange({ canGoBack: true, canGoForward: false });
  });
  screen.getByLabelText('50');
  expect(back()).toBeEnabled();
  expect(forward()).toBeDisabled();

  fireEvent.press(back());
  expect(webViewOperations.goBack).toHaveBeenCalledTimes(1);
  act(() => props.onNavigationStateChange({ canGoBack: false, canGoForward: true }));
  fireEvent.press(forward());
  expect(webViewOperations.goForward).toHaveBeenCalledTimes(1);

  act(() => props.onLoadProgress({ nativeEvent: { progress: 1 } }));
  expect(screen.queryByRole('progressbar')).toBeNull();

  expect(props.onShouldStartLoadWithRequest({ url: 'https://evil.example/' })).toBe(false);
  expect(openUrl.mock.calls).toEqual([['https://evil.example/']]);
});

test('a page that can’t be loaded says so, and can be tried again', () => {
  render(<HotelWebViewScreen url={url} />);
  fireEvent(screen.getByTestId('web-view'), 'error');
  expect(screen.queryByRole('progressbar')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.queryByText('Try again')).toBeNull();
});

test.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'a page whose process has ended loads anew: %s',
  event => {
    render(<HotelWebViewScreen url={url} />);
    const ended = screen.getByTestId('web-view');
    fireEvent(ended, event);
    expect(ended).not.toBeOnTheScreen();
    expect(screen.getByTestId('web-view').props.source).toEqual({ uri: url });
  },
);

test.each(['file:///data/keys', 'javascript:alert(1)', ' JavaScript:https://partner.example/'])(
  '“%s” is no page of a partner',
  address => {
    const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
    render(<HotelWebViewScreen url={address} />);
    expect(screen.queryByTestId('web-view')).toBeNull();
    expect(alert).toHaveBeenCalledTimes(1);
  },
);
