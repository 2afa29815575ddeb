import { type ReactNode, useEffect } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ModalInTurn } from '@/shared/kit/ModalInTurn';
import { colors, tokens } from '@/shared/kit/tokens';
import { SafeArea, topInset } from './SafeArea';

export type ToastProps = {
  message: ReactNode;
  /** Called when the toast is touched or its time is up; keep it steady: a new one starts the time anew. */
  onClose: () => void;
  /** In milliseconds. */
  duration?: number;
  customStyle?: {
    container?: StyleProp<ViewStyle>;
    wrapper?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
  };
};

/** For the container of a message that stands in the header of a page without a title, and so covers nothing. */
export const inHeader = { justifyContent: 'flex-start', marginTop: topInset + tokens.spacingSm } as const;

/** A short message over everything. It is there as long as it is drawn. */
export const Toast = ({ message, onClose, duration = 2500, customStyle = {} }: ToastProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another message gets the full time too
  useEffect(() => {
    const timer = setTimeout(onClose, duration);
    return () => clearTimeout(timer);
  }, [message, onClose, duration]);

  return (
    <ModalInTurn transparent statusBarTranslucent animationType="fade" onRequestClose={onClose}>
      <SafeArea style={styles.screen}>
        <Pressable style={[styles.container, customStyle.container]} onPress={onClose} accessible={false}>
          <View
            style={[styles.box, customStyle.wrapper]}
            accessibilityRole="alert"
            accessibilityLiveRegion="polite"
          >
            <LmrText weight="emphasized" style={[styles.text, customStyle.text]}>
              {message}
            </LmrText>
          </View>
        </Pressable>
      </SafeArea>
    </ModalInTurn>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  screen: { flex: 1 },
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: tokens.spacingBase },
  box: {
    // On the black page of the dark appearance a black box couldn't be seen.
    backgroundColor: { light: 'rgba(0, 0, 0, 0.8)', dark: colors.colorBlackTint04 },
    borderRadius: tokens.borderRadiusXs,
    padding: tokens.spacingBase,
  },
  text: { color: colors.colorWhite, lineHeight: tokens.lineHeightBase, textAlign: 'center' },
});
