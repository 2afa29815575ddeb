import { useState } from 'react';
import type { LmrTextInputProps } from '@/shared/kit/LmrTextInput';
import { maskWhileTyping } from '@/shared/kit/PatternMask';

interface CheckedText {
  initialText?: string;
  /** Starts like an entry that was left empty. */
  isMissing?: boolean;
  /** Never asked about an empty text: that one is wrong. */
  accepts: (text: string) => boolean;
  /** Shown when a wrong entry is left. */
  message: string;
  /** Something that is shown at once, even while typing. */
  objection?: (text: string) => string | undefined;
  /** Lays out what was typed. */
  mask: (text: string) => string;
  /**
   * The mask shows at every key. Any other text stays as it is typed until the entry is left: Japanese keyboards lose a
   * word that changes.
   */
  isMasked?: boolean;
  /** Told of every change, and once more when the entry is left. */
  onReport: (text: string, isValid: boolean) => void;
}

/** The text of an input and the verdict on it: nothing before anybody has typed, and nothing on coming back to it. */
export const useCheckedText = ({
  initialText = '',
  isMissing = false,
  accepts,
  message,
  objection,
  mask,
  isMasked = false,
  onReport,
}: CheckedText) => {
  const [{ value, isJudged, wasLeft }, setEntry] = useState({
    value: initialText,
    isJudged: isMissing,
    wasLeft: isMissing,
  });
  const isValid = (text: string) => text !== '' && accepts(text);
  const report = (text: string) => onReport(text, isValid(text));

  return {
    value,
    valid: isJudged ? isValid(mask(value)) : null,
    validationMessage: objection?.(value) ?? (wasLeft ? message : null),
    onFocus: () => setEntry({ value, isJudged: false, wasLeft }),
    onChangeText: typed => {
      const shown = isMasked ? maskWhileTyping(mask, typed, value) : typed;
      setEntry({ value: shown, isJudged: true, wasLeft });
      report(mask(typed));
    },
    onEndEditing: () => {
      const text = mask(value);
      setEntry({ value: text, isJudged: true, wasLeft: true });
      report(text);
    },
  } satisfies LmrTextInputProps;
};
