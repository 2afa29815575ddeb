/*
 * Stacks a message above the booking's reference code. Both lie in one accessible element, so a
 * screen reader takes them as a unit.
 */
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

/**
 * `message` arrives translated, and the code is drawn as given, without a check for an empty one.
 */
type BookingReferenceProps = { message: string; referenceCode: string };

/** What the partner calls the booking. */
export const BookingReference = ({ message, referenceCode }: BookingReferenceProps) => (
  <View accessible>
    <LmrText textStyle="sm" weight="emphasized" style={styles.message}>
      {message}
    </LmrText>
    <LmrText weight="emphasized" style={styles.code}>
      {referenceCode}
    </LmrText>
  </View>
);

const styles = StyleSheet.create({
  message: { lineHeight: tokens.lineHeightSm },
  code: { lineHeight: tokens.lineHeightBase, letterSpacing: 0.5 },
});
