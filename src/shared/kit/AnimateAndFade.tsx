import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { AnimatedHeight } from './AnimatedHeight';
import { tokens } from './tokens';

export type AnimateAndFadeProps = Omit<ViewProps, 'style'> & {
  show: boolean;
  children: ReactNode;
  animateOnEnter?: boolean;
  animateOnLeave?: boolean;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

/** Unfolds and then fades its content in, fades it out and then folds it away; or does either at once. */
export const AnimateAndFade = ({
  show,
  animateOnEnter = false,
  animateOnLeave = false,
  ...rest
}: AnimateAndFadeProps) => (
  <AnimatedHeight
    animatesFirst={animateOnEnter}
    closingDuration={animateOnLeave ? tokens.animationDurationSm : 0}
    fades
    open={show}
    openingDuration={animateOnEnter ? tokens.animationDurationSm : 0}
    {...rest}
  />
);
