/*
 * Shows the offer to keep a changed phone number and puts the answer into the store, where the
 * booking later looks it up.
 */
import { useEffect } from 'react';
import { translate } from '@/shared/translations/translate';
import { setSaveContactNumber } from '@/store/actions/checkout';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { checkoutEvents } from '../checkoutEvents';
import { OfferToKeep } from '../notices/OfferToKeep';

/** Offers to keep a phone number, once the traveller has changed it. */
export const SaveContactNumber = () =>
  useAppSelector(({ checkoutData }) => checkoutData.isShowSaveContactNumber) && <Offer />;

/**
 * A component of its own, so that its effect doesn't run before the offer is on show.
 */
const Offer = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isToBeSaved = useAppSelector(({ checkoutData }) => checkoutData.isSaveContactNumber);
  // Without a dependency list this reports after each render, so again once the answer has
  // changed.
  useEffect(() => {
    checkoutEvents.contactNumberOffered(store.getState());
  });
  return (
    <OfferToKeep
      description={translate('hdb_checkout_save_phone_number_desc')}
      onChange={value => dispatch(setSaveContactNumber(value))}
      testID="saveContactNumber"
      title={translate('hdb_checkout_save_phone_number_label')}
      value={isToBeSaved}
    />
  );
};
