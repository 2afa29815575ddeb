/*
 * Registers a bare text as the app: the size that other bundles are compared with.
 */
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('Empty', () => Text);
