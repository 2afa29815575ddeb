/*
 * Wraps a styled label in the spinner button that the sheets of a rate share. The caller names the
 * place of the spinner, so that each sheet's button can be told apart.
 */
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { SpinnerButton, type SpinnerButtonProps } from '@/shared/ui/SpinnerButton';

type SheetSelectButtonProps = Pick<SpinnerButtonProps, 'spinnerLocation' | 'testID'> & {
  onSelect: () => void;
};

/** Starts the booking of the rate that a sheet is about, once: the spinner takes further presses. */
export const SheetSelectButton = ({ onSelect, ...button }: SheetSelectButtonProps) => (
  <SpinnerButton isCustom activeOpacity={0.6} onPress={onSelect} {...button}>
    <View style={styles.button}>
      <LmrText textStyle="lg" weight="emphasized" style={styles.title}>
        {translate('hdb_button_select')}
      </LmrText>
    </View>
  </SpinnerButton>
);

/**
 * A minimum height instead of a fixed one lets the button grow with a large system font.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 2 * tokens.spacingLg,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: tokens.spacingLg,
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: colors.colorFern,
  },
  title: { color: colors.colorWhite, lineHeight: tokens.lineHeightLg },
});
