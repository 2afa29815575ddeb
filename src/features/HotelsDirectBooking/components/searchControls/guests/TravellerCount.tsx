import { StyleSheet, View } from 'react-native';
import { LmrNumberStepper } from '@/shared/kit/LmrNumberStepper';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

type TravellerCountProps = {
  label: string;
  min: number;
  max: number;
  value: number;
  onChange: (value: number) => void;
};

/** How many there are of something, to be changed. */
export const TravellerCount = (props: TravellerCountProps) => (
  <View style={styles.row}>
    <LmrText style={styles.label} weight="emphasized">
      {props.label}
    </LmrText>
    {/* A true minus sign: screen readers pass over a hyphen. */}
    <LmrNumberStepper decreaseButtonLabel="−" increaseButtonLabel="+" {...props} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingBase,
  },
  label: { flex: 1, lineHeight: tokens.lineHeightBase },
});
