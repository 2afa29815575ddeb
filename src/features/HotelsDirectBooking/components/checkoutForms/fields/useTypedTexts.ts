import { useEffect, useEffectEvent, useState } from 'react';
import { maskWhileTyping } from '@/shared/kit/PatternMask';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import { toPlainText } from '@/shared/kit/toPlainText';
import { removeUnconfirmedMarker, UnconfirmedValue } from '../schema/confirmation';
import { maskOf, patternOf } from '../schema/maskOf';
import type { Entry } from './entryVerdict';
import type { FieldProperties } from './fieldProperties';

interface Texts extends Record<Entry, string> {
  /** That of the mask under which they were typed. Another one lays them out anew. */
  pattern?: string;
}

/** What the form holds, as if it had been typed without a mask: the field's own lays it out. */
const textsOf = (formValue: unknown): Texts => {
  const text = toPlainText(String(formValue ?? ''));
  const primary = removeUnconfirmedMarker(text);
  return { primary, secondary: text.endsWith(UnconfirmedValue) ? '' : primary };
};

/** The beginning of a dialling code: a mask makes nothing of it until the number follows. */
const openCodeOf = (text: string) => (/^\+?\d*$/.test(withPlainDigits(text)) ? text : '');

export interface MaskedField extends FieldProperties {
  /** Lays a text out as the field shows it, in place of the configuration's mask. */
  mask?: (text: string) => string;
}

/** What stands in a field's entry, and in the second one where it is typed twice. The form gets both as one value. */
export const useTypedTexts = ({ value, onChange, config, mask = maskOf(config) }: MaskedField) => {
  const pattern = patternOf(config);
  const [typed, setTyped] = useState<{ texts: Texts; formValue: string }>();
  // Any other value was filled in by somebody else: a saved form, a name taken over from the guests.
  const texts = typed && typed.formValue === value ? typed.texts : textsOf(value);
  // Another choice may have changed the mask. What the new one cuts off is kept for the way back.
  const shown: Record<Entry, string> =
    texts.pattern === pattern ? texts : { primary: mask(texts.primary), secondary: mask(texts.secondary) };

  const formValueOf = ({ primary, secondary }: Texts) => {
    const text = mask(primary);
    return config.confirm && text !== mask(secondary) ? text + UnconfirmedValue : text;
  };
  const save = (next: Texts) => {
    const formValue = formValueOf(next);
    setTyped({ texts: next, formValue });
    onChange(formValue);
  };

  // Another partner's form may have laid it out in another way, or still waits for it to be typed twice.
  const adopt = useEffectEvent(() => save(texts));
  const isForeign = String(value ?? '') !== formValueOf(texts);
  useEffect(() => {
    if (isForeign) adopt();
  }, [isForeign]);

  const change = (entry: Entry, text: string) => save({ ...shown, pattern, [entry]: text });
  return {
    primary: shown.primary,
    secondary: shown.secondary,
    type: (entry: Entry, text: string) =>
      change(
        entry,
        // Stays as it is typed until the entry is left: Japanese keyboards lose a word that changes.
        pattern === undefined ? text : maskWhileTyping(mask, text, shown[entry]) || openCodeOf(text),
      ),
    leave: (entry: Entry, text: string) => change(entry, mask(text).trim()),
  };
};
