/*
 * Checks how pages get registered with the host and what the wrapper around a screen gives its
 * body. The registration tests spy on `AppRegistry.registerComponent` and read page names, or the
 * provider, from its calls. The wrapper tests call `componentProvider` directly and draw a small
 * body that prints what reaches it. Each spy has to be in place before the code that registers
 * runs, as calls made earlier aren't recorded.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { AppRegistry, Dimensions, Platform, Text, TextInput } from 'react-native';
import { getLastPage } from '@/platform/analyticsBridge';
import { OrientationConsumer } from './OrientationProvider';
import { componentProvider, registerScreen } from './registerScreen';
import { registerScreens } from './screens';

/**
 * Compared with `toEqual`, so the order counts as well as the names: a row moved in the table of
 * screens has to move here too.
 */
const onBothPhones = [
  'HotelsDayView',
  'HDBHotelDetails',
  'HDBHotelRates',
  'HDBCheckout',
  'HotelMapplus',
  'HDBGallery',
  'NewHotelReviews',
  'HotelBookingDetail',
  'HotelsBrowsed',
  'HotelPolicies',
  'HotelWebView',
  'HotelAmenities',
  'HotelBookingDetailEmail',
  'HotelTaxiHelperKey',
  'nearbyMapPlusPageKey',
  'HDBBookingConfirmation',
];

it.each([
  ['android', onBothPhones],
  ['ios', [...onBothPhones, 'HDBSimilarHotel', 'HDBHotelRecommend']],
] as const)('registers these pages on %s', (os, pages) => {
  // Set before `registerScreens()` runs, because the loop there reads `Platform.OS` at the time of
  // the call.
  jest.replaceProperty(Platform, 'OS', os);
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  registerScreens();
  expect(register.mock.calls.map(([page]) => page)).toEqual(pages);
});

it('knows all pages, and the host’s own screen, once the host has run the bundle', () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  // Required here and not imported above: an import would register the pages before the spy
  // exists. Neither iOS-only page is expected, so this holds only where `Platform.OS` isn't 'ios'.
  require('./bundleEntry');
  expect(register.mock.calls.map(([page]) => page)).toEqual([...onBothPhones, 'CodeLabScreen']);
});

const Form = ({ note }: { note?: string }) => {
  const [name, setName] = useState('');
  return <TextInput accessibilityLabel={note} value={name} onChangeText={setName} />;
};

it('an open page keeps what was typed when the host sends its properties again', () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  registerScreen({ name: 'Form', screenProvider: () => Form });
  const provider = register.mock.lastCall![1];
  // Asks the provider anew for each drawing. It must return the same component both times: React
  // would unmount one of another type, and 'Maria' would go with its state.
  const draw = (note: string) => {
    const Page: ComponentType<{ note: string }> = provider();
    return <Page note={note} />;
  };

  const { rerender } = render(draw('first'));
  fireEvent.changeText(screen.getByLabelText('first'), 'Maria');
  rerender(draw('second'));
  expect(screen.getByLabelText('second')).toHaveProp('value', 'Maria');
});

/**
 * Reads the last page while it is drawn, so the page must be the current one before its body
 * renders. The keys are joined by commas.
 */
const PropertiesList = (properties: object) => <Text>{`${getLastPage()}: ${Object.keys(properties)}`}</Text>;

describe('around every screen', () => {
  const openScreen = (Body: ComponentType<object>, properties = {}) => {
    const Screen: ComponentType<object> = componentProvider({ name: 'Sample', screenProvider: () => Body });
    return render(<Screen {...properties} />);
  };

  it('its page is the current one, and the host’s own properties stay out', () => {
    const properties = { hotelId: '1', reactNativeScreenStartTime: 5, rootTag: 11 };
    const { unmount } = openScreen(PropertiesList, properties);
    // Of the three properties passed in only `hotelId` is left, and `lmrAppearance` comes from the
    // wrapper.
    expect(screen.getByText('Sample: hotelId,lmrAppearance')).toBeOnTheScreen();
    unmount();
    expect(getLastPage()).toBeUndefined();
  });

  it('the orientation is known; only turning the device draws the screen again', () => {
    const resize = (width: number, height: number) =>
      act(() => Dimensions.set({ window: { width, height, scale: 2, fontScale: 1 } }));
    // The mock is itself the screen's body, so its number of calls is the number of times that the
    // body was drawn.
    const draw = jest.fn(() => (
      <OrientationConsumer>
        {({ isPortrait }) => <Text>{isPortrait ? 'upright' : 'lying'}</Text>}
      </OrientationConsumer>
    ));
    resize(400, 800);
    openScreen(draw);
    resize(400, 500);
    // A square still counts as upright. Neither 400 × 500 nor 400 × 400 may draw the body again;
    // 800 × 400 does, once.
    resize(400, 400);
    expect(screen.getByText('upright')).toBeOnTheScreen();
    expect(draw).toHaveBeenCalledTimes(1);
    resize(800, 400);
    expect(screen.getByText('lying')).toBeOnTheScreen();
    expect(draw).toHaveBeenCalledTimes(2);
  });
});
