import { NativeModules, View, type ViewProps } from 'react-native';

/** The browser has no unsafe edges, but the preview draws a status bar over the top one. */
export const SafeAreaView = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[style, { paddingTop: NativeModules.DeviceFacts.status_bar_height }]} />
);
