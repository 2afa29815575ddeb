import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';
import { Platform } from './Platform';

/** A phone also reports the end of editing, on iOS before the field is left and on Android after it. */
const AppTextInput = ({ onBlur, onEndEditing, ...rest }: TextInputProps) => {
  const leave = (event: BlurEvent) => {
    // react-native-web puts the text into the event of leaving, too.
    const endEditing = () => onEndEditing?.(event as unknown as TextInputEndEditingEvent);
    if (Platform.OS === 'ios') endEditing();
    onBlur?.(event);
    if (Platform.OS === 'android') endEditing();
  };
  return <WebTextInput {...rest} onBlur={leave} />;
};

export const TextInput = Object.assign(AppTextInput, { State: WebTextInput.State });
