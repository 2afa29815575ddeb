import AsyncStorage from '@react-native-async-storage/async-storage';

const KEY = 'HOTEL_HISTORY_SWITCH';

/** Whether the hotels that the traveller looks at are kept. They are until the traveller switches it off. */
export const historySwitchStore = {
  getHistorySwitch: async (): Promise<boolean> => (await AsyncStorage.getItem(KEY)) !== 'false',

  setHistorySwitch: async (isKept: boolean): Promise<void> => {
    try {
      await AsyncStorage.setItem(KEY, JSON.stringify(isKept));
    } catch {
      // The switch stays as it was, and whoever reads it next sees that.
    }
  },
};
