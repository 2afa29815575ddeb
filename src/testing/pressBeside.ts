import { act, screen } from '@testing-library/react-native';

/** Presses a button with a finger that trembles, where the phone takes the button to lie elsewhere by so many points. */
export const pressBeside = (name: string, x: number, y: number) => {
  const { props } = screen.getByRole('button', { name });
  const event = {
    persist() {},
    currentTarget: { measure: (tell: (...frame: number[]) => void) => tell(0, 0, 100, 40, x, y) },
    nativeEvent: { touches: [{ pageX: 50, pageY: 20 }] },
  };
  act(() => {
    props.onResponderGrant(event);
    props.onResponderMove(event);
    props.onResponderRelease(event);
  });
};
