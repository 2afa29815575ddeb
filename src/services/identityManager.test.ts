/*
 * Checks how identityManager answers when the host bridge gives a token, gives an empty one, fails
 * or stays silent. Spies replace the bridge calls, so no device is needed. Checkout headers and
 * handoff addresses fall back to something usable, while questions about who the traveller is pass
 * the failure on.
 */
import { Platform } from 'react-native';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { identityManager } from './identityManager';

const failed = () => Promise.reject(new Error('Signed out'));
/**
 * Nothing settles this promise, so its row passes only if a timer ends the wait.
 */
const silent = () => new Promise<never>(() => {});

test('a traveller without a token sends no authorization, and that is no failure', async () => {
  const getAccessToken = jest.spyOn(IdentityBridge, 'getAccessToken');
  const headers = [];
  for (const answer of [async () => 'token', async () => '', failed]) {
    getAccessToken.mockImplementationOnce(answer);
    headers.push(await identityManager.getCheckoutAuthorizationHeaders());
  }
  expect(headers).toEqual([{ 'x-hd-access-token': 'token' }, {}, {}]);
});

test('who the traveller is must be known: a failure passes through', async () => {
  jest.spyOn(IdentityBridge, 'getUserInfo').mockImplementation(failed);
  await expect(identityManager.getUtid()).rejects.toThrow('Signed out');
  await expect(identityManager.isLoggedIn()).rejects.toThrow('Signed out');
});

test.each<['ios' | 'android', () => Promise<string>, string]>([
  ['ios', async () => 'https://handoff.example', 'https://handoff.example'],
  ['ios', failed, 'https://partner.example'],
  ['ios', silent, 'https://partner.example'],
  ['android', async () => 'https://handoff.example', 'https://partner.example'],
])('on %s a web page opens signed in where the host can do that', async (os, answer, address) => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(IdentityBridge, 'buildHandoffURL').mockImplementation(answer);
  const opening = identityManager.buildHandoffURL('https://partner.example');
  // Fake timers must be in place before the call is made; running them here ends the wait for a
  // silent host, which the await below would otherwise sit in forever.
  jest.runAllTimers();
  expect(await opening).toBe(address);
  jest.useRealTimers();
});
