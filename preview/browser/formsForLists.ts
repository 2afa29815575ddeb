/** What React Native's own lists get as `react-native`: the entry beside this one brings the lists themselves. */
export { findNodeHandle, RefreshControl, StyleSheet, View } from 'react-native-web';
export { I18nManager, Platform } from './Platform';
export { ScrollView } from './ScrollView';
