import type { ComponentType, PropsWithChildren } from 'react';
import type * as Phone from 'react-native';

// React Native's own: they draw as far ahead, and ask for more as early, as on a phone. Its entry would bring what only
// runs there.
export const FlatList: typeof Phone.FlatList =
  require('../../node_modules/react-native/Libraries/Lists/FlatList').default;
export const SectionList: typeof Phone.SectionList =
  require('../../node_modules/react-native/Libraries/Lists/SectionList').default;

/** What stands in it doesn't count as a part of the list around. */
export const OutsideLists: ComponentType<PropsWithChildren> = require('@react-native/virtualized-lists')
  .default.VirtualizedListContextResetter;
