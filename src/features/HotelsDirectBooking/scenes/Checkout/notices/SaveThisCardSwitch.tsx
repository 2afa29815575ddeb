/*
 * Holds the state of the switch for saving a card and passes each change on to the parent.
 */
import { useState } from 'react';
import { translate } from '@/shared/translations/translate';
import { OfferToKeep } from './OfferToKeep';

type SaveThisCardSwitchProps = { toggleSaveThisCard: (isToBeSaved: boolean) => void };

/** Off whenever it appears: no card is kept unasked. */
export const SaveThisCardSwitch = ({ toggleSaveThisCard }: SaveThisCardSwitchProps) => {
  // The parent isn't told of this first false, so it has to start from false as well, also when
  // the switch is mounted anew.
  const [selected, setSelected] = useState(false);
  return (
    <OfferToKeep
      description={translate('hdb_checkout_label_save_this_card_desc')}
      onChange={value => {
        setSelected(value);
        toggleSaveThisCard(value);
      }}
      title={translate('hdb_checkout_label_save_this_card')}
      value={selected}
    />
  );
};
