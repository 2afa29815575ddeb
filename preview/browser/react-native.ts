/**
 * What the app's own files get as `react-native` in the browser: react-native-web, with a form of what it leaves out
 * and what it answers differently from a phone.
 */
export * from 'react-native-web';
export { AccessibilityInfo } from './AccessibilityInfo';
export { Alert } from './Alert';
export { Animated } from './Animated';
export { BackHandler } from './BackHandler';
export { Image } from './Image';
export { LayoutAnimation } from './LayoutAnimation';
export { Linking } from './Linking';
export { FlatList, SectionList } from './lists';
export { Modal } from './Modal';
export { PanResponder } from './PanResponder';
export { I18nManager, Platform } from './Platform';
export { requireNativeComponent } from './requireNativeComponent';
export { ScrollView } from './ScrollView';
export { TextInput } from './TextInput';
