import { LmrDialog, type LmrDialogAction } from '@/shared/kit/LmrDialog';
import { translate } from '@/shared/translations/translate';

type CheckoutDialogProps = {
  isOpen: boolean;
  /** Keys of their texts. */
  title: string;
  text: string;
  actions: readonly LmrDialogAction[];
};

/** Something that stands in the way of the booking. Only its buttons lead on. */
export const CheckoutDialog = ({ isOpen, title, text, actions }: CheckoutDialogProps) => (
  <LmrDialog
    actions={actions}
    description={translate(text)}
    icon={{ iconId: 'exclamation-circle', iconColor: 'colorAmber' }}
    isOpen={isOpen}
    title={translate(title)}
  />
);
