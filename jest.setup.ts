import { configure } from '@testing-library/react-native/build/config';
import * as eventHandler from '@testing-library/react-native/build/event-handler';
import { AppState, Linking, NativeModules } from 'react-native';
import { createHostModules, defaultHostSettings } from './preview/host/modules';

// The framework's own test set-up leaves the native modules empty; the host's stand-in fills them.
Object.assign(NativeModules, createHostModules(defaultHostSettings));
// There a function stands in for the state of the app.
Object.assign(AppState, { currentState: 'active' });
// There, opening an address answers nothing; a phone promises an answer.
Object.assign(Linking, { openURL: async () => true });

// For `findBy…` and `waitFor`; their own second is too short on a busy machine. Only the library's settings are loaded:
// the whole of it would cost every test file a moment.
configure({ asyncUtilTimeout: 20_000 });

// A finger finds only what is drawn: React Native gives a press to its views as `onClick`. By itself, `fireEvent.press`
// also calls an `onPress` that a component is given and hands on to nothing. `userEvent`, which asks without options, is
// right already.
const { getEventHandler } = eventHandler;
Object.assign(eventHandler, {
  getEventHandler: (...[element, name, options]: Parameters<typeof getEventHandler>) => {
    if (name !== 'press' || !options) return getEventHandler(element, name, options);
    return typeof element.type === 'string' ? (element.props.onClick ?? element.props.onPress) : undefined;
  },
});
