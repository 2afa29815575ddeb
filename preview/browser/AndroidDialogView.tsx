/*
 * Draws a native dialog's props with the shared DialogCard and reports its button and scrim
 * presses through `onChange`, wrapped as `nativeEvent`.
 */
import { DialogCard } from '@/shared/kit/DialogCard';
import type { NativeDialogProps } from '@/shared/kit/LmrDialog';
import { isIconName } from '@/shared/kit/LmrIcon';

/** The host's own dialog, as its Android view is handed it. */
export const AndroidDialogView = ({ icon, actions, scrimEnabled, onChange, ...rest }: NativeDialogProps) => {
  // `lmr_arrow_left` becomes `arrow-left`; a missing icon or a name that isIconName rejects leaves
  // the card without one.
  const iconId = icon?.iconId.replace('lmr_', '').replaceAll('_', '-');
  return (
    <DialogCard
      {...rest}
      actions={actions}
      icon={
        icon && isIconName(iconId) ? { iconId, iconColor: icon.iconColor.replace('lmr', 'color') } : undefined
      }
      onActionPress={actionIndex => onChange({ nativeEvent: { actionType: 'BUTTON_ACTION', actionIndex } })}
      onScrimPress={
        scrimEnabled ? () => onChange({ nativeEvent: { actionType: 'SCRIM_ACTION' } }) : undefined
      }
    />
  );
};
