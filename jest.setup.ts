import { NativeModules } from 'react-native';
import { createHostModules, defaultHostSettings } from './preview/host/modules';

// The framework's own test set-up leaves the native modules empty; the host's stand-in fills them.
Object.assign(NativeModules, createHostModules(defaultHostSettings));
