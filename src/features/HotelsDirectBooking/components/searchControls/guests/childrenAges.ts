import AsyncStorage from '@react-native-async-storage/async-storage';

/** It begins with a blank in the storage of installed apps. */
const KEY = ' last_setting_children_ages';

export const OLDEST_CHILD = 17;
export const MOST_CHILDREN = 5;

/** Ages travel as one text: "5,8". */
export const readChildrenAges = (text?: string | null): number[] =>
  text ? text.split(',').map(age => Number.parseInt(age, 10) || 0) : [];

/** Hosts also hand over a number or a list, and so do searches that were remembered from them. */
export const childrenAgesText = (ages?: string | number | readonly number[] | null) => ages?.toString();

export const writeChildrenAges = (ages: readonly number[]) => ages.join(',');

/** A child more gets the age that the child in its place had last time. */
export const addChild = (ages: readonly number[], remembered: readonly number[]): number[] =>
  ages.length < MOST_CHILDREN ? [...ages, remembered[ages.length] ?? 0] : [...ages];

const isChildsAge = (age: number) => Number.isInteger(age) && age >= 0 && age <= OLDEST_CHILD;

/** The ages last searched with, kept on the device to save a few presses. */
export const rememberedAges = {
  read: async (): Promise<number[]> => {
    try {
      const stored = await AsyncStorage.getItem(KEY);
      return (stored ? stored.split(',') : []).map(Number).map(age => (isChildsAge(age) ? age : 0));
    } catch {
      return [];
    }
  },

  write: (ages: string): Promise<void> => AsyncStorage.setItem(KEY, ages),
};
