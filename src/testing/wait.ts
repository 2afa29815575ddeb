import { act } from '@testing-library/react-native';

/** Lets time pass under fake timers, with all that falls into it. */
export const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
