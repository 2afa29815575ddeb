import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from './appearance';
import { LmrButton } from './LmrButton';
import { type IconName, LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { ModalWrapper } from './ModalWrapper';
import { colors, ink, isColorName, isInkName, tokens } from './tokens';

export type DialogActionType = 'primary' | 'secondary' | 'featured' | 'destructive';

type DialogCardProps = {
  isOpen: boolean;
  title: string;
  description?: string;
  icon?: { iconId: IconName; iconColor: string };
  actions: readonly { text: string; type?: DialogActionType }[];
  onActionPress: (index: number) => void;
  onScrimPress?: () => void;
};

const sheet = LmrDynamicStyleSheet.create({
  area: { alignItems: 'center', padding: tokens.spacingLg },
  card: {
    width: '100%',
    maxWidth: 400,
    alignItems: 'center',
    padding: tokens.spacingLg,
    borderRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundTertiaryColor,
  },
  icon: { fontSize: tokens.spacingXxl, marginBottom: tokens.spacingBase },
  title: { textAlign: 'center', lineHeight: tokens.lineHeightLg },
  description: {
    marginTop: tokens.spacingMd,
    textAlign: 'center',
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightBase,
  },
  actions: { alignSelf: 'stretch', gap: tokens.spacingMd, marginTop: tokens.spacingLg },
});

/** As large as it is, the icon needs the darker ink of small writing only on dark ground. */
const iconColorOf = (name = '') => {
  const color = isColorName(name) ? colors[name] : undefined;
  return typeof color === 'string' && isInkName(name) ? { light: color, dark: ink[name].dark } : color;
};

/** The dialog as the kit draws it where the host has no view for it. */
export const DialogCard = ({
  isOpen,
  title,
  description,
  icon,
  actions,
  onActionPress,
  onScrimPress,
}: DialogCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const iconColor = useLmrDynamicValue(iconColorOf(icon?.iconColor));
  return (
    <ModalWrapper
      animationIn="fadeIn"
      animationOut="fadeOut"
      isVisible={isOpen}
      onBackButtonPress={onScrimPress}
      onBackdropPress={onScrimPress}
      style={styles.area}
    >
      <View accessibilityRole="alert" accessibilityViewIsModal style={styles.card}>
        {icon && <LmrIcon icon={icon.iconId} style={[styles.icon, { color: iconColor }]} />}
        <LmrText accessibilityRole="header" emphasize style={styles.title} textStyle="lg">
          {title}
        </LmrText>
        {description ? <LmrText style={styles.description}>{description}</LmrText> : null}
        {actions.length > 0 && (
          <View style={styles.actions}>
            {actions.map(({ text, type }, index) => (
              <LmrButton key={text} large onPress={() => onActionPress(index)} title={text} type={type} />
            ))}
          </View>
        )}
      </View>
    </ModalWrapper>
  );
};
