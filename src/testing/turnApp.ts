import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

/** "background" when another app covers this one. */
export const turnApp = (state: 'active' | 'background') =>
  act(() => {
    jest.replaceProperty(AppState, 'currentState', state);
    for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell(state);
  });
