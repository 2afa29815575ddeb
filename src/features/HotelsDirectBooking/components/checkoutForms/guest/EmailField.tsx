import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { culture, markets } from '@/platform/culture';
import { checkoutEmail, getFieldUnderCheck, isRefusedAddress } from '@/services/actions/checkout';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { toPlainText } from '@/shared/kit/toPlainText';
import { setCheckoutEmailState, setEmailLoadingStatus } from '@/store/actions/checkout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import type { FieldProperties } from '../fields/fieldProperties';
import { findError } from '../schema/checkForm';
import { typeOfFormat } from '../schema/formats';
import { emailPattern } from '../schema/patterns';
import { useEntry } from './useEntry';

/** The back end says whether mail reaches the address. The field may be gone by then. */
const checkAddress =
  (recipientEmail: string, field: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!emailPattern.test(recipientEmail)) return;
    dispatch(setEmailLoadingStatus(true));
    const { currencyCode: currency, locale } = culture;
    const market = markets.currentMarket.code;
    await dispatch(checkoutEmail({ recipientEmail, currency, locale, market }, field));
    dispatch(setCheckoutEmailState(false));
    // Another address may still be asked about.
    dispatch(setEmailLoadingStatus(getFieldUnderCheck(getState) !== undefined));
  };

/** An address to which mail can be sent. */
export const EmailField = (field: FieldProperties) => {
  const { value, onChange, label, help, placeholder, maxLength } = field;
  const dispatch = useAppDispatch();
  const isChecking = useAppSelector(({ checkoutData }) => checkoutData.isShowEmailLoading === true);
  // Judged once more: a reply draws this field anew, but not the form around it.
  const error = findError(typeOfFormat('email'), field, value);
  const { name, isActive, input } = useEntry(
    value ? { ...field, hasError: error !== undefined, error: error ?? '' } : field,
    value,
  );
  // An earlier checkout may have refused it only because the connection was lost.
  const checkAnew = useEffectEvent(() => {
    if (isRefusedAddress(value)) dispatch(checkAddress(value, name));
  });
  useEffect(() => checkAnew(), []);

  const leave = (text: string) => {
    const address = toPlainText(text).trim();
    onChange(address);
    dispatch(checkAddress(address, name));
  };

  return (
    <View testID={name}>
      <LmrTextInput
        {...input}
        autoCapitalize="none"
        description={help}
        label={label}
        maxLength={maxLength}
        // Autofill also writes into a field that nobody has entered, and so nobody leaves.
        onChangeText={isActive ? onChange : leave}
        onEndEditing={({ nativeEvent }) => leave(nativeEvent.text)}
        placeholder={placeholder}
        testID={label}
        trailingView={isChecking && <LmrSpinner small />}
        valid={isChecking ? null : input.valid}
        value={value}
      />
    </View>
  );
};
