import { useState } from 'react';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { toPlainText } from '@/shared/kit/toPlainText';
import { translate } from '@/shared/translations/translate';
import { emailPattern } from '../../components/checkoutForms/schema/patterns';

export const isEmailAddress = (text: string) => emailPattern.test(text);

type AddressFieldProps = { value: string; onChange: (address: string) => void };

/** Says what is wrong only once the traveller has left it. */
export const AddressField = ({ value, onChange }: AddressFieldProps) => {
  const [isLeft, setIsLeft] = useState(false);
  // Keyboards that compose their words lose one that changes meanwhile.
  const [typed, setTyped] = useState(value);
  return (
    <LmrTextInput
      label={translate('hdb_cancellation_Email')}
      placeholder={translate('hdb_cancellation_enter_email')}
      value={typed}
      // Keyboards put a blank behind what they suggest, and copied addresses bring marks that nobody sees.
      onChangeText={text => {
        setTyped(text.trim());
        onChange(toPlainText(text).trim());
      }}
      onFocus={() => setIsLeft(false)}
      onBlur={() => setIsLeft(true)}
      valid={isLeft ? isEmailAddress(value) : null}
      validationMessage={translate(
        value === ''
          ? 'hdb_cancellation_please_enter_email'
          : 'hdb_cancellation_please_enter_the_correct_email',
      )}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="email"
    />
  );
};
