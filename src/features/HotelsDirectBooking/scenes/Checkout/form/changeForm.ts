import { setShowSaveContactNumber } from '@/store/actions/checkout';
import { saveForm } from '@/store/actions/common';
import type { AppThunk } from '@/store/types';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';
import { phoneParseFunction, type SplitPhone } from '../../../payment/phone/dialCodes';
import { valueAt } from '../../../payment/valueAt';
import { rememberCountry } from './billingCountry';

/** The field's value is a text at first, and a record once it was touched. */
const phoneTextOf = (value: FormValue) => {
  const phone: unknown = valueAt(value, 'contact.phone.phoneNumber');
  return typeof phone === 'string' ? phone : phoneParseFunction(phone as SplitPhone | undefined);
};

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
    const [oldNumber, newNumber] = [phoneTextOf(before), phoneTextOf(value)];
    if (oldNumber && newNumber && oldNumber !== newNumber) dispatch(setShowSaveContactNumber(true));
  };
