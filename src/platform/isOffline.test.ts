import * as netInfo from '@react-native-community/netinfo';
import { isOffline } from './isOffline';

jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), refresh: jest.fn() }));

/** What Android says until it has looked, and of a network that it has no name for. */
const unknown = { type: 'unknown', isConnected: false };
const none = { type: 'none', isConnected: false };
const wifi = { type: 'wifi', isConnected: true };

test.each([
  ['no network', [none], true],
  ['nothing yet, then a network', [unknown, wifi], false],
  ['nothing yet, then none', [unknown, none], true],
  ['never anything', [unknown, unknown], false],
])('the phone knows of %s', async (_, answers, expected) => {
  for (const answer of answers)
    jest.mocked(netInfo.refresh).mockResolvedValueOnce(answer as netInfo.NetInfoState);
  expect(await isOffline()).toBe(expected);
});
