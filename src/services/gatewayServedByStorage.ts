import AsyncStorage from '@react-native-async-storage/async-storage';
import type { GatewayServedBy } from '@/store/slices/gatewayServedBy';

/** Spelled so in the storage of installed apps. */
const KEY = 'GateWayServedBy';

const readRecord = (text: string | null): GatewayServedBy | undefined => {
  const { host, setTime } = (text && JSON.parse(text)) || {};
  return typeof host === 'string' && typeof setTime === 'number' ? { host, setTime } : undefined;
};

/**
 * The gateway that served the last search, for the first search of the next journey. It only saves the back end
 * work, so a storage that is full or damaged counts as empty.
 */
export const gatewayServedByStorage = {
  read: async (): Promise<GatewayServedBy | undefined> => {
    try {
      return readRecord(await AsyncStorage.getItem(KEY));
    } catch {
      return undefined;
    }
  },

  write: async (host: string | undefined): Promise<void> => {
    try {
      await AsyncStorage.setItem(KEY, JSON.stringify({ host, setTime: Date.now() }));
    } catch {
      // The next journey starts at any gateway.
    }
  },
};
