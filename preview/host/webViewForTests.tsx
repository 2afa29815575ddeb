import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View, type ViewProps } from 'react-native';

/** What tests get as `react-native-webview`: the real one needs the phone. */

export const webViewOperations = { goBack: jest.fn(), goForward: jest.fn() };

type WebViewProps = ViewProps & {
  ref?: Ref<unknown>;
  onError?: (event: unknown) => void;
  renderError?: () => ReactNode;
};

/**
 * Its ref holds mock functions. The test sends its events: `fireEvent(webView, 'loadProgress', …)`. After an "error" it
 * shows what the screen has for that, until it is loaded again.
 */
export const WebView = ({ ref, onError, renderError, ...props }: WebViewProps) => {
  const [hasFailed, setHasFailed] = useState(false);
  useImperativeHandle(ref, () => ({ ...webViewOperations, reload: () => setHasFailed(false) }));
  const events = {
    onError: (event: unknown) => {
      setHasFailed(true);
      onError?.(event);
    },
  };
  return (
    <>
      <View {...props} {...events} />
      {hasFailed && renderError?.()}
    </>
  );
};

export default WebView;
