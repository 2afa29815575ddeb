import { setTimeout } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { CoreAnalyticsBridge } from '@/platform/host/CoreAnalyticsBridge';
import { IdentityBridge } from '@/platform/host/IdentityBridge';
import { MarketingAnalyticsBridge } from '@/platform/host/MarketingAnalyticsBridge';
import type { AppStore } from '@/store/types';
import { bookedBy, resultOf, typedCard } from './testing';

/** The tokeniser of the sample host refuses it, and names it in its failure. */
export const refusedCard = { ...typedCard, cardToken: '4000 0000 0000 0010' };

const travellerSecrets = [
  'mary@post.example',
  '2079460000',
  typedCard.billAddress.billAddressLine1,
  'secret-access-token',
  'secret-key',
];

const found = (wanted: readonly string[], place: unknown) => {
  const text = JSON.stringify(place);
  return wanted.filter(secret => text.includes(secret));
};

const keptOnDevice = async () => AsyncStorage.getMany(await AsyncStorage.getAllKeys());

setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

/** Follows a store's payment forms. Answers what of them somebody still holds, be it in a selector's memory. */
const followPayments = ({ getState, subscribe }: AppStore) => {
  const payments: WeakRef<object>[] = [];
  const follow = () => {
    const { payment } = getState().form;
    if (payment && payments.at(-1)?.deref() !== payment) payments.push(new WeakRef(payment));
  };
  follow();
  subscribe(follow);
  return async (wanted: readonly string[]) => {
    let held = wanted;
    // What is still under way may hold one for a moment longer.
    for (let round = 0; held.length > 0 && round < 10; round += 1) {
      await setTimeout(10 * round);
      collectGarbage();
      held = found(
        wanted,
        payments.map(payment => payment.deref()),
      );
    }
    return held;
  };
};

/**
 * Fails each test of the file in which card, address or token of the traveller were logged, kept on the device or shown,
 * or in which the card outlived its booking. Answers what is to be told of each store.
 */
export const watchSecrets = (
  cardNumbers: readonly string[] = [typedCard.cardToken, refusedCard.cardToken],
) => {
  const cardSecrets = [
    ...cardNumbers,
    ...cardNumbers.map(number => number.replaceAll(' ', '')),
    typedCard.cardCVV,
  ];
  const secrets = [...cardSecrets, ...travellerSecrets];
  const told: unknown[] = [];
  const stores: { store: AppStore; findHeld: ReturnType<typeof followPayments> }[] = [];

  beforeEach(() => {
    told.length = 0;
    stores.length = 0;
    for (const module of [CoreAnalyticsBridge, MarketingAnalyticsBridge] as object[]) {
      for (const operation of Object.keys(module)) {
        jest
          .spyOn(module as Record<string, () => unknown>, operation)
          .mockImplementation((...said: unknown[]) => {
            told.push(said);
            if (operation === 'logMiniEvent') told.push(Buffer.from(String(said[1]), 'base64').toString());
            return Promise.resolve('event-1');
          });
      }
    }
    for (const operation of ['getAccessToken', 'getAccessTokenWithAllLoggedInStatus'] as const)
      jest.spyOn(IdentityBridge, operation).mockResolvedValue('secret-access-token');
  });

  afterEach(async () => {
    expect(told).not.toEqual([]);
    expect(found(secrets, told)).toEqual([]);
    expect(found(secrets, await keptOnDevice())).toEqual([]);
    for (const { store, findHeld } of stores) {
      const { booking, ...state } = store.getState();
      expect(found(secrets, booking)).toEqual([]);
      expect(found(cardSecrets, bookedBy(store))).toEqual([]);
      if (resultOf(store).error === 'PAYMENT_FAILURE') continue;
      expect(found(cardSecrets, state)).toEqual([]);
      expect(await findHeld(cardSecrets)).toEqual([]);
    }
  });

  return (store: AppStore) => stores.push({ store, findHeld: followPayments(store) });
};
