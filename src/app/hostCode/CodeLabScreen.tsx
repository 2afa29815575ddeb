import { View } from 'react-native';

/** The host's build puts its own screen here. */
export default function CodeLabScreen() {
  return <View />;
}
