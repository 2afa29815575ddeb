import { setShowSaveContactNumber } from '@/store/actions/checkout';
import { saveForm } from '@/store/actions/common';
import type { AppThunk } from '@/store/types';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';
import { phoneParseFunction } from '../../../payment/phone/dialCodes';
import { readPhone } from '../../../payment/phone/readPhone';
import type { GuestValues } from '../../../payment/savedForm';
import { rememberCountry } from './billingCountry';

/** Its digits alone: a mask that lays the number out doesn't change it. */
const phoneDigitsOf = ({ contact }: GuestValues) =>
  phoneParseFunction(readPhone(contact?.phone)).replace(/\D/g, '');

/** Keeps what was typed into a step. `path` names the field that changed. */
export const changeForm =
  (stepId: string, value: FormValue, path: readonly string[]): AppThunk =>
  (dispatch, getState) => {
    const before = getState().form[stepId] ?? {};
    const isCountry = path[0] === 'billCountry';
    if (isCountry) dispatch(rememberCountry(value.billCountry));
    // The chosen state belongs to the country before.
    dispatch(saveForm(stepId, isCountry && value.billState ? { ...value, billState: '' } : value));

    if (path[1] !== 'phone') return;
    const number = phoneDigitsOf(value);
    if (number && number !== phoneDigitsOf(before)) dispatch(setShowSaveContactNumber(true));
  };
