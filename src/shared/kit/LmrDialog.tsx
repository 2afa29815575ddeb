import { Platform } from 'react-native';
import { hostView } from '@/platform/host/nativeViews';
import { type DialogActionType, DialogCard } from './DialogCard';
import type { IconName } from './LmrIcon';
import { colors } from './tokens';

export const DIALOG_TYPE = { alert: 'alert', flare: 'flare' } as const;

/** The types of the dialog's actions: a table apart from that of the kit's buttons. */
export const BUTTON_TYPE = {
  primary: 'primary',
  secondary: 'secondary',
  featured: 'featured',
  destructive: 'destructive',
} as const satisfies Record<DialogActionType, string>;

export type LmrDialogAction = { text: string; type?: DialogActionType; callback?: () => void };

export type LmrDialogProps = {
  dialogType?: keyof typeof DIALOG_TYPE;
  title: string;
  description?: string;
  /** `iconColor` is the name of a colour token, such as "colorAmber". */
  icon?: { iconId: IconName; iconColor: string };
  actions?: readonly LmrDialogAction[];
  scrimAction?: { enabled: boolean; callback?: () => void };
  isOpen?: boolean;
};

type NativeDialogEvent = { nativeEvent: { actionType: string; actionIndex?: number } };

/** What the host's dialog view is handed. */
export type NativeDialogProps = {
  dialogType: string;
  title: string;
  description?: string;
  icon?: { iconId: string; iconColor: string };
  actions: readonly { text: string; type?: DialogActionType }[];
  scrimEnabled: boolean;
  isOpen: boolean;
  onChange: (event: NativeDialogEvent) => void;
};

/** The host names its pictures and colours in its own way. */
const toNativeIcon = ({ iconId, iconColor }: { iconId: string; iconColor: string }) => ({
  iconId: `lmr_${iconId.replaceAll('-', '_')}`,
  iconColor: iconColor.replace('color', 'lmr'),
});

export const LmrDialog = ({
  dialogType = 'alert',
  title,
  description,
  icon,
  actions = [],
  scrimAction,
  isOpen = false,
}: LmrDialogProps) => {
  if (icon && !Object.hasOwn(colors, icon.iconColor)) {
    throw new Error('iconColor is not a lumora color from @/shared/kit/tokens.');
  }
  const scrimEnabled = scrimAction?.enabled ?? false;
  const press = (index: number | undefined) => actions[index ?? -1]?.callback?.();

  if (Platform.OS === 'android') {
    const NativeDialog = hostView<NativeDialogProps>('AndroidLMRDialogView');
    return (
      <NativeDialog
        // Callbacks stay here: functions inside a list can't cross over to a native view.
        actions={actions.map(({ text, type }) => ({ text, type }))}
        description={description}
        dialogType={dialogType}
        icon={icon && toNativeIcon(icon)}
        isOpen={isOpen}
        onChange={({ nativeEvent }) => {
          if (nativeEvent.actionType === 'BUTTON_ACTION') press(nativeEvent.actionIndex);
          if (nativeEvent.actionType === 'SCRIM_ACTION') scrimAction?.callback?.();
        }}
        scrimEnabled={scrimEnabled}
        title={title}
      />
    );
  }
  return (
    <DialogCard
      actions={actions}
      description={description}
      icon={icon}
      isOpen={isOpen}
      onActionPress={press}
      onScrimPress={scrimEnabled ? scrimAction?.callback : undefined}
      title={title}
    />
  );
};
