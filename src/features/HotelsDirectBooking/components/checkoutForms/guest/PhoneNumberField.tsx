import { useState } from 'react';
import { View } from 'react-native';
import { LmrPhoneNumberInput } from '@/shared/kit/LmrPhoneNumberInput';
import { FullScreenModal } from '@/shared/ui/FullScreenModal';
import { dialingCodeFor, type KitPhone, withDialingCode } from '../../../payment/phone/dialCodes';
import type { FieldProperties } from '../fields/fieldProperties';
import { DialingCodePicker } from './DialingCodePicker';
import { useTypedPhone } from './typedPhone';
import { useEntry } from './useEntry';
import { useFlags } from './useFlags';

/** A phone number, with the flag and dialling code of its country in front. */
export const PhoneNumberField = (field: FieldProperties<KitPhone>) => {
  const { value, onChange, label, help, placeholder, maxLength = 20 } = field;
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const { name, isActive, input } = useEntry(field, value.phoneNumber);
  const { shown, read } = useTypedPhone(value.phoneNumber, isActive);
  const renderFlag = useFlags();

  // At every key: whoever presses Next with the keyboard still open has typed a number, too.
  const type = (text: string) => {
    const { dialCode, phoneNumber } = read(text);
    // Limited by the input itself, a number pasted with blanks and brackets would lose digits.
    const number = phoneNumber.slice(0, maxLength);
    onChange(withDialingCode(number, dialCode ? dialingCodeFor(dialCode) : value.dialingCode));
  };
  const togglePicker = () => setIsPickerOpen(!isPickerOpen);

  return (
    <View testID={name}>
      <LmrPhoneNumberInput
        {...input}
        description={help}
        dialingCode={value.dialingCode}
        label={label}
        onChangeText={type}
        onDialingCodePress={togglePicker}
        placeholder={placeholder}
        renderFlag={renderFlag}
        testID={label}
        value={shown}
      />
      <FullScreenModal isVisible={isPickerOpen} onBackButtonPress={togglePicker}>
        <DialingCodePicker
          dialingCode={value.dialingCode}
          onChange={phone => onChange(phone, false)}
          phoneNumber={value.phoneNumber}
          toggleModalState={togglePicker}
        />
      </FullScreenModal>
    </View>
  );
};
