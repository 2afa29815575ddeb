/*
 * Lays out the top of a modal: a row with a leaving control on the left and an optional action on
 * the right, then an optional title and a separator. Empty strings are the defaults for the texts
 * and mean "not there", so the labels, not the handlers, decide what is drawn.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrFlatListItemSeparator } from '@/shared/kit/LmrFlatList';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { ModalActionButton } from './ModalActionButton';

type ModalActionsProps = {
  /**
   * Runs for the label as well as for the close icon, so one handler serves both forms.
   */
  leftButton?: () => void;
  /** Without it a close icon stands there. */
  leftButtonLabel?: string;
  rightButton?: () => void;
  /**
   * Without it no right button is drawn, even when rightButton is given. A label without a handler
   * still draws a button, which then does nothing.
   */
  rightButtonLabel?: string;
  title?: string;
  separator?: boolean;
};

/** The head of a modal: what to do with it, left and right, and below that its title. */
export const ModalActions = ({
  leftButton,
  leftButtonLabel = '',
  rightButton,
  rightButtonLabel = '',
  title = '',
  separator = true,
}: ModalActionsProps) => {
  // For example, with only rightButtonLabel "Done" the row shows the close icon at its start and
  // "Done" at its end. With no labels at all the icon still stands at the start, since
  // space-between puts a single child there.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.buttons}>
          {leftButtonLabel ? (
            <ModalActionButton weight="emphasized" title={leftButtonLabel} onPress={leftButton} />
          ) : (
            <LmrTouchable
              onPress={leftButton}
              hitSlop={tokens.spacingBase}
              accessibilityLabel={spokenName('close')}
            >
              <LmrIcon icon="close" style={styles.closeIcon} />
            </LmrTouchable>
          )}
          {rightButtonLabel !== '' && (
            <ModalActionButton weight="emphasized" title={rightButtonLabel} onPress={rightButton} />
          )}
        </View>
        {title !== '' && (
          <LmrText textStyle="lg" weight="emphasized" accessibilityRole="header" style={styles.title}>
            {title}
          </LmrText>
        )}
      </View>
      {/* Often a list of choices follows: its lines and this one begin at the same edge. */}
      {separator && <LmrFlatListItemSeparator />}
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  header: { padding: tokens.spacingBase },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  closeIcon: { color: ink.colorZephBlue },
  title: { lineHeight: tokens.lineHeightLg, paddingTop: tokens.spacingLg, paddingBottom: tokens.spacingMd },
});
