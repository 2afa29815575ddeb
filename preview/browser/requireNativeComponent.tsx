import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native-web';

interface HostViewProps {
  children?: ReactNode;
  onPress?: (event: { nativeEvent: object }) => void;
}

/** Views that only the host application can draw: a labelled box that holds their children and can be pressed. */
export const requireNativeComponent = (name: string) => {
  // Loaded only when it is asked for: it draws with the app's design system, which in turn loads this file.
  if (name === 'AndroidLMRDialogView') return require('./AndroidDialogView').AndroidDialogView;
  // biome-ignore lint/correctness/noComponentHookFactories: the framework's own contract; callers keep the result
  const HostView = ({ children, onPress }: HostViewProps) => (
    <Pressable onPress={() => onPress?.({ nativeEvent: {} })} accessibilityLabel={name}>
      <View style={{ padding: 16, borderWidth: 1, borderStyle: 'dashed', borderColor: '#647173' }}>
        <Text style={{ color: '#647173' }}>{name}</Text>
        {children}
      </View>
    </Pressable>
  );
  HostView.displayName = name;
  return HostView;
};
