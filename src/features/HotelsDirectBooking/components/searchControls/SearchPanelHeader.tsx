import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

type SearchPanelHeaderProps = {
  title: string;
  onCancel: () => void;
  onApply: () => void;
  applyDisabled?: boolean;
  applyTestID?: string;
};

/** Leads out of a panel, with the change or without it, and says what the panel asks. */
export const SearchPanelHeader = ({
  title,
  onCancel,
  onApply,
  applyDisabled,
  applyTestID,
}: SearchPanelHeaderProps) => (
  <>
    <View style={styles.buttons}>
      <LmrTextButton onPress={onCancel} textProps={buttonText} title={translate('LABEL_COMMON_Cancel')} />
      <LmrTextButton
        disabled={applyDisabled}
        onPress={onApply}
        testID={applyTestID}
        textProps={buttonText}
        title={translate('hdb_apply')}
      />
    </View>
    <LmrText accessibilityRole="header" style={styles.title} textStyle="xl" weight="emphasized">
      {title}
    </LmrText>
  </>
);

const buttonText = { textStyle: 'base' } as const;

const styles = StyleSheet.create({
  buttons: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingBase,
  },
  title: { lineHeight: tokens.lineHeightXl, marginBottom: tokens.spacingBase },
});
