import { LmrButton } from '@/shared/kit/LmrButton';
import { usePressGuard } from '@/shared/kit/pressGuard';
import { translate } from '@/shared/translations/translate';
import { SpinnerButton } from '@/shared/ui/SpinnerButton';

type SelectRateButtonProps = {
  hasSpinner: boolean;
  onSelect: () => void;
};

/** Starts the booking of a rate, once. Give it the rate as `key`: another one may be chosen at once. */
export const SelectRateButton = ({ hasSpinner, onSelect }: SelectRateButtonProps) => {
  const guard = usePressGuard();
  const button = {
    type: 'primary',
    title: translate('hdb_button_select'),
    testID: 'BookButton',
    onPress: () => guard(onSelect),
  } as const;
  return hasSpinner ? (
    <SpinnerButton {...button} isCustom={false} spinnerLocation="rateInfo" />
  ) : (
    <LmrButton {...button} />
  );
};
