import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';
import { Platform } from './Platform';

/** A phone also reports the end of editing, on iOS before the field is left and on Android after it. */
const AppTextInput = ({ onBlur, onEndEditing, style, ...rest }: TextInputProps) => {
  const leave = (event: BlurEvent) => {
    // react-native-web puts the text into the event of leaving, too.
    const endEditing = () => onEndEditing?.(event as unknown as TextInputEndEditingEvent);
    if (Platform.OS === 'ios') endEditing();
    onBlur?.(event);
    if (Platform.OS === 'android') endEditing();
  };
  // A browser's input would rather push what stands beside it out of the frame than shrink.
  return <WebTextInput {...rest} onBlur={leave} style={[{ minWidth: 0 }, style]} />;
};

/** On phones the app can say what is selected in an input. */
for (const { prototype } of [HTMLInputElement, HTMLTextAreaElement])
  Object.assign(prototype, { setSelection: prototype.setSelectionRange });

/** A press on the frame around an input leads into it. A browser would first take the focus away. */
window.addEventListener('mousedown', event => {
  const input = document.activeElement;
  const isOnFrame = event.target !== input && input?.parentElement?.contains(event.target as Element);
  if (isOnFrame && input?.matches('input, textarea')) event.preventDefault();
});

export const TextInput = Object.assign(AppTextInput, { State: WebTextInput.State });
