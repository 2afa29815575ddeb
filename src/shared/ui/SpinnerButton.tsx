import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type ButtonType, LmrButton } from '@/shared/kit/LmrButton';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';

/** Booking starts elsewhere and takes a moment; until then a second press would start it twice. */
const PAUSE = 2000;

export type SpinnerButtonProps = {
  onPress: () => void;
  /** Draws `children` in a plain touchable instead of the kit's button. */
  isCustom: boolean;
  /** Where the button stands: the spinner takes the size of the button there. */
  spinnerLocation: 'rateInfo' | 'rateDetailSticky' | 'availableDeal';
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  activeOpacity?: number;
  title?: string;
  type?: ButtonType;
};

/** A button that turns into a spinner for two seconds after a press. */
export const SpinnerButton = ({
  onPress,
  isCustom,
  spinnerLocation,
  children,
  style,
  testID,
  activeOpacity = 0.2,
  title = '',
  type,
}: SpinnerButtonProps) => {
  const [isPausing, setIsPausing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const press = () => {
    // A second press may arrive before the spinner is drawn.
    if (timer.current) return;
    setIsPausing(true);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setIsPausing(false);
    }, PAUSE);
    onPress();
  };

  if (isPausing) {
    return (
      // Takes presses without a deed: a card that holds the button would answer them.
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => undefined}
        style={[styles.pause, style, sizes[spinnerLocation]]}
      >
        <LmrSpinner small type="light" testID="button-spinner" />
      </Pressable>
    );
  }
  return isCustom ? (
    <LmrTouchable onPress={press} activeOpacity={activeOpacity} testID={testID}>
      {children}
    </LmrTouchable>
  ) : (
    <LmrButton onPress={press} style={style} title={title} type={type} testID={testID} />
  );
};

const styles = StyleSheet.create({
  pause: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.colorFern,
    borderRadius: tokens.borderRadiusSm,
  },
});

const sizes = StyleSheet.create({
  rateInfo: {
    height: tokens.spacingXl + tokens.spacingSm / 2,
    width: 2 * tokens.spacingXl + tokens.spacingSm,
  },
  rateDetailSticky: {
    height: tokens.spacingXxl + tokens.spacingMd + tokens.spacingSm / 2,
    width: 2 * tokens.spacingXxl + tokens.spacingLg + tokens.spacingSm,
  },
  availableDeal: { height: 2 * tokens.spacingLg, width: '100%' },
});
