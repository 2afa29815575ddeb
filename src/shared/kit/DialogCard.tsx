import { useContext, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet, useLmrDynamicValue } from './appearance';
import { LmrButton } from './LmrButton';
import { type IconName, LmrIcon } from './LmrIcon';
import { LmrText } from './LmrText';
import { ModalWrapper } from './ModalWrapper';
import { PageInFront } from './pageInFront';
import { colors, ink, isColorName, isInkName, tokens } from './tokens';
import { useLowWindow } from './useLowWindow';
import { widths } from './widths';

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
  area: { alignItems: 'center', padding: tokens.spacingBase },
  card: {
    width: '100%',
    maxWidth: widths.dialog,
    maxHeight: '100%',
    padding: tokens.spacingLg,
    borderRadius: tokens.borderRadiusLg,
    backgroundColor: colors.backgroundTertiaryColor,
  },
  /** A long text scrolls; the buttons below it stay in reach. */
  message: { flexGrow: 0, flexShrink: 1 },
  messageContent: { alignItems: 'center' },
  icon: { fontSize: tokens.spacingXxl, marginBottom: tokens.spacingBase },
  title: { maxWidth: '100%', textAlign: 'center', lineHeight: tokens.lineHeightLg },
  description: {
    marginTop: tokens.spacingMd,
    textAlign: 'center',
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightBase,
  },
  actions: { gap: tokens.spacingMd, marginTop: tokens.spacingLg },
  /** In a low window: wider, so that the buttons fit beside each other. */
  lowCard: { maxWidth: widths.form },
  actionsInRow: { flexDirection: 'row', marginTop: tokens.spacingMd },
  actionInRow: { flex: 1 },
});

/** As large as it is, the icon needs the darker ink of small writing only on dark ground. */
const iconColorOf = (name = '') => {
  const color = isColorName(name) ? colors[name] : undefined;
  return typeof color === 'string' && isInkName(name) ? { light: color, dark: ink[name].dark } : color;
};

/**
 * iOS opens a page that comes by a link over the dialog, as a part of it: closed meanwhile, the dialog would take the page
 * away. It stays below until the traveller is back, unless it was answered.
 */
const useStayingBelow = (isOpen: boolean) => {
  const isCovered = !useContext(PageInFront);
  const [awaitsAnswer, setAwaitsAnswer] = useState(false);
  if (awaitsAnswer && !isOpen && !isCovered) setAwaitsAnswer(false);
  return { isVisible: isOpen || (awaitsAnswer && isCovered), setAwaitsAnswer };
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
  const isLow = useLowWindow();
  const { isVisible, setAwaitsAnswer } = useStayingBelow(isOpen);
  const answer = (index: number) => {
    setAwaitsAnswer(false);
    onActionPress(index);
  };
  const iconColor = useLmrDynamicValue(iconColorOf(icon?.iconColor));
  return (
    <ModalWrapper
      animationIn="fadeIn"
      animationOut="fadeOut"
      isFloating
      isVisible={isVisible}
      onBackButtonPress={onScrimPress}
      onBackdropPress={onScrimPress}
      onShown={() => setAwaitsAnswer(true)}
      style={styles.area}
    >
      <View accessibilityRole="alert" accessibilityViewIsModal style={[styles.card, isLow && styles.lowCard]}>
        <ScrollView contentContainerStyle={styles.messageContent} style={styles.message}>
          {icon && !isLow && <LmrIcon icon={icon.iconId} style={[styles.icon, { color: iconColor }]} />}
          <LmrText accessibilityRole="header" emphasize style={styles.title} textStyle="lg">
            {title}
          </LmrText>
          {description ? <LmrText style={styles.description}>{description}</LmrText> : null}
        </ScrollView>
        {actions.length > 0 && (
          <View style={[styles.actions, isLow && styles.actionsInRow]}>
            {actions.map(({ text, type }, index) => (
              <LmrButton
                key={text}
                large
                onPress={() => answer(index)}
                style={isLow && styles.actionInRow}
                title={text}
                type={type}
              />
            ))}
          </View>
        )}
      </View>
    </ModalWrapper>
  );
};
