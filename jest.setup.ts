import { configure } from '@testing-library/react-native/build/config';
import { AppState, NativeModules } from 'react-native';
import { createHostModules, defaultHostSettings } from './preview/host/modules';

// The framework's own test set-up leaves the native modules empty; the host's stand-in fills them.
Object.assign(NativeModules, createHostModules(defaultHostSettings));
// There a function stands in for the state of the app.
Object.assign(AppState, { currentState: 'active' });

// For `findBy…` and `waitFor`; their own second is too short on a busy machine. Only the library's settings are loaded:
// the whole of it would cost every test file a moment.
configure({ asyncUtilTimeout: 20_000 });
