/*
 * Presses the row the way a traveller would and checks which place is handed on, or what is shown
 * instead. The device's answer comes from a spy and the district's from a stubbed client call,
 * while the store between them is a real one. That way a district found by one press is still
 * there for the next.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, type AlertButton, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { LocationBridge } from '@/platform/host/LocationBridge';
import { answering, createStoreWithClient, failing, waiting } from '@/services/testing';
import { CurrentLocationRow } from './CurrentLocationRow';

const device = { id: '1', name: 'Here', latitude: 38.7139, longitude: -9.1394 };
/**
 * The same spot as the device's, written as the row sends it: latitude, comma, longitude. This
 * match is what spares the second look-up.
 */
const located = { district: { id: '3', name: 'Baixa' }, city: null, lat_lon: '38.7139,-9.1394' };
/**
 * The district lends its id and name; the coordinates stay those of the device.
 */
const located3 = { ...device, id: '3', name: 'Baixa' };

const spyOnDevice = () => jest.spyOn(LocationBridge, 'getLocationPlace').mockResolvedValue(device);
let askDevice: ReturnType<typeof spyOnDevice>;
beforeEach(() => {
  askDevice = spyOnDevice();
});

const draw = async (getCurrentLocation: unknown = answering(located)) => {
  const onLocationSelected = jest.fn();
  render(
    <Provider store={createStoreWithClient({}, { getCurrentLocation })}>
      <CurrentLocationRow onLocationSelected={onLocationSelected} />
    </Provider>,
  );
  // Lets the permission status arrive, so that its state update falls inside act and the row is
  // settled before the first press.
  await act(async () => {});
  return { onLocationSelected, getCurrentLocation };
};

const press = () =>
  act(async () => {
    fireEvent.press(screen.getByText('Near me'));
  });
/**
 * Refuses a single request. The press after it gets the device's place again, which the retry test
 * relies on.
 */
const refuseWith = (code: string) => askDevice.mockRejectedValueOnce(Object.assign(new Error(), { code }));

test('the district is looked up once for a spot', async () => {
  const { onLocationSelected, getCurrentLocation } = await draw();
  await press();
  await press();
  expect(onLocationSelected.mock.calls).toEqual([[located3], [located3]]);
  // The first press left the district in the store, so the second is answered from there.
  expect(getCurrentLocation).toHaveBeenCalledTimes(1);
});

test('each press gives a place even when every look-up fails', async () => {
  const { onLocationSelected } = await draw(failing());
  await press();
  await press();
  // Without a district the place goes out under the device's own name.
  expect(onLocationSelected.mock.calls).toEqual([[device], [device]]);
});

test('a look-up that ends after the row has gone hands nothing on', async () => {
  const { call, answer } = waiting();
  const { onLocationSelected } = await draw(call);
  await press();
  screen.unmount();
  // The answer comes after unmounting, when the row's cleanup has already run.
  await act(async () => answer(located));
  expect(onLocationSelected).not.toHaveBeenCalled();
});

test('a press while the device is still looking is ignored', async () => {
  const { onLocationSelected } = await draw();
  // Not awaited: the second press has to come while the first still waits for the device.
  fireEvent.press(screen.getByText('Near me'));
  await press();
  expect(onLocationSelected).toHaveBeenCalledTimes(1);
});

test('a device without location has no such row', async () => {
  jest.spyOn(LocationBridge, 'getLocationPermissionStatus').mockResolvedValueOnce('NOT_SUPPORTED');
  await draw();
  expect(screen.queryByText('Near me')).toBeNull();
});

test.each(['android', 'ios'] as const)('a refusal for good leads to the settings on %s', async os => {
  jest.replaceProperty(Platform, 'OS', os);
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const openAppSettings = jest.spyOn(LocationBridge, 'openAppSettings').mockReturnValue();
  await draw();
  refuseWith('DENIED_ERROR_REQUIRE_RATIONALE');
  await press();
  const buttons: AlertButton[] = alert.mock.calls[0]?.[2] ?? [];
  expect(buttons.map(({ text }) => text)).toEqual(['Cancel', 'Open settings']);
  buttons[1]?.onPress?.();
  expect(openAppSettings).toHaveBeenCalled();
});

test('after any failure the next press tries again', async () => {
  const { onLocationSelected } = await draw();
  refuseWith('DENIED_ERROR');
  await press();
  // A plain refusal opens no card, unlike the unknown error below.
  expect(screen.queryByText('OK')).toBeNull();

  refuseWith('UNKNOWN_ERROR');
  await press();
  fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(screen.queryByText('OK')).toBeNull());

  await press();
  expect(onLocationSelected).toHaveBeenCalledWith(located3);
});
