import { Platform, type TextInputProps } from 'react-native';
import { translate } from '@/shared/translations/translate';
import type { FieldConfig } from '../schema/fieldOptions';
import {
  autoCompleteMapping,
  iOSTextContentTypeMapping,
  keyboardMapping,
  mapFormatToKeyboard,
  numericTypes,
} from '../schema/inputMaps';
import { goToNextField } from './useFocusEntry';

/** Numbers are typed on a keyboard without a return key on iOS; "done" brings a bar with one. */
const needsDoneBar = ({ nativeDoneButton }: FieldConfig, keyboard: TextInputProps['keyboardType']) =>
  Platform.OS === 'ios' && nativeDoneButton === true && numericTypes.includes(keyboard);

/**
 * How a text entry of a form is typed in: keyboard, autofill, and a return key that leads on. `endsField` is false
 * for an entry that has another one of the same field below it.
 */
export const inputSettings = (config: FieldConfig, endsField = true) => {
  const { format = '', fieldName = '', capitalization, isLastFormElement } = config;
  const keyboardType = mapFormatToKeyboard(format);
  const isDone = (isLastFormElement && endsField) || needsDoneBar(config, keyboardType);
  return {
    keyboardType,
    autoCapitalize: (capitalization ??
      (format in keyboardMapping ? 'none' : 'words')) as TextInputProps['autoCapitalize'],
    autoCorrect: false,
    textContentType: iOSTextContentTypeMapping[fieldName] ?? 'none',
    // Without it Android guesses, and would offer to keep a security code.
    autoComplete: autoCompleteMapping[fieldName] ?? 'off',
    returnKeyType: isDone ? 'done' : 'next',
    // On the bar above a number pad, iOS's own word would be English.
    inputAccessoryViewButtonLabel: translate('hdb_done'),
    submitBehavior: 'submit',
    onSubmitEditing: () => goToNextField({ ...config, isLastFormElement: isLastFormElement && endsField }),
  } satisfies TextInputProps;
};
