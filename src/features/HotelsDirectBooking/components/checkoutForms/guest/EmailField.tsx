import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { culture, markets } from '@/platform/culture';
import { checkoutEmail, getFieldUnderCheck, isRefusedAddress } from '@/services/actions/checkout';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { setCheckoutEmailState, setEmailLoadingStatus } from '@/store/actions/checkout';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { FieldProperties } from '../fields/fieldProperties';
import { findError } from '../schema/checkForm';
import { typeOfFormat } from '../schema/formats';
import { emailPattern } from '../schema/patterns';
import { toPlainText } from '../schema/toPlainText';
import { useEntry } from './useEntry';

/** The back end says whether mail reaches the address, once it is left. */
const useAddressCheck = () => {
  const { dispatch, getState } = useAppStore();
  const isChecking = useAppSelector(({ checkoutData }) => checkoutData.isShowEmailLoading === true);
  const hasEnded = useAppSelector(({ checkoutData }) => checkoutData.isCheckoutEmailState === true);

  useEffect(() => {
    if (!hasEnded) return;
    dispatch(setCheckoutEmailState(false));
    // Another field may ask already.
    dispatch(setEmailLoadingStatus(getFieldUnderCheck(getState) !== undefined));
  }, [hasEnded, dispatch, getState]);

  const check = (recipientEmail: string, field: string) => {
    if (!emailPattern.test(recipientEmail)) return;
    dispatch(setEmailLoadingStatus(true));
    dispatch(
      checkoutEmail(
        {
          recipientEmail,
          currency: culture.currencyCode,
          locale: culture.locale,
          market: markets.currentMarket.code,
        },
        field,
      ),
    );
  };
  return { isChecking, check };
};

/** An address to which mail can be sent. */
export const EmailField = (field: FieldProperties) => {
  const { value, onChange, label, help, placeholder, maxLength } = field;
  const { isChecking, check } = useAddressCheck();
  // Judged once more: a reply draws this field anew, but not the form around it.
  const error = findError(typeOfFormat('email'), field, value);
  const { name, isActive, input } = useEntry(
    value ? { ...field, hasError: error !== undefined, error: error ?? '' } : field,
    value,
  );
  // An earlier checkout may have refused it only because the connection was lost.
  const checkAnew = useEffectEvent(() => {
    if (isRefusedAddress(value)) check(value, name);
  });
  useEffect(() => checkAnew(), []);

  const leave = (text: string) => {
    const address = toPlainText(text).trim();
    onChange(address);
    check(address, name);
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
