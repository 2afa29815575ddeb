import { useState } from 'react';
import { withRefusal } from '../fields/entryVerdict';
import type { FieldProperties } from '../fields/fieldProperties';
import { inputSettings } from '../fields/inputSettings';
import { focusNameOf, useFocusEntry } from '../fields/useFocusEntry';

type Field = Pick<FieldProperties, 'path' | 'config' | 'hasError' | 'error' | 'refusal'>;

/** What the guest's text entries have in common: the way on to the next one, and a verdict as soon as it helps. */
export const useEntry = ({ path, config, hasError, error, refusal }: Field, text: string) => {
  const [isActive, setIsActive] = useState(false);
  const name = focusNameOf({ path, config });
  const { viewRef, markCurrent } = useFocusEntry(name, config);
  const verdict = hasError ? false : text ? true : null;
  return {
    name,
    isActive,
    /** For the kit's text input. */
    input: {
      ...inputSettings(config),
      inputRef: viewRef,
      onFocus: () => {
        markCurrent();
        setIsActive(true);
      },
      onBlur: () => setIsActive(false),
      ...withRefusal(refusal, {
        // Nobody is judged while typing.
        valid: isActive ? null : verdict,
        validationMessage: (!text && config.requiredErrorMessage) || error,
      }),
    },
  };
};
