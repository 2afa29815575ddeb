import { type Ref, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';

/** What tests get as `react-native-webview`: the real one needs the phone. */

const webViewOperations = { goBack: jest.fn(), goForward: jest.fn() };

/** Its ref holds mock functions. The test sends its events: `fireEvent(webView, 'loadProgress', …)`. */
export const WebView = ({ ref, ...props }: ViewProps & { ref?: Ref<unknown> }) => {
  useImperativeHandle(ref, () => webViewOperations);
  return <View {...props} />;
};

export default WebView;
