import { useEffect, useRef, useState } from 'react';
import type { TextInput, View } from 'react-native';
import { toPlainText } from '@/shared/kit/toPlainText';
import { useLatest } from '@/shared/kit/useLatest';
import { useAppSelector } from '@/store/hooks';
import { SecurityCodePicture } from '../../../components/checkoutForms/fields/SecurityCodePicture';
import { isSecurityCode } from '../../../payment/cards/cardChoice';
import { CardEntry } from './CardEntry';
import { errorMessageOf, getCardFieldOptions } from './cardFields';
import { useCheckedText } from './useCheckedText';
import { useRefusal } from './useRefusal';

export interface SecurityCodeInput {
  /** Lets the press on Book end the typing, so that a wrong or missing code is shown. */
  blur: () => void;
  /** Where a refused press leads: to the code or, where no card can pay, to the way to add one. */
  field: View | null;
}

interface SavedCardCvvInputProps {
  /** Key of the card's brand. */
  cardType: string;
  /** While it is hidden, it keeps what was typed for its card. */
  showCvv: boolean;
  onChange: (code: string, isValid: boolean) => void;
  getCurrentCvvValidationInput: (input: SecurityCodeInput) => void;
}

export const SavedCardCvvInput = ({
  cardType,
  showCvv,
  onChange,
  getCurrentCvvValidationInput,
}: SavedCardCvvInputProps) => {
  const options = useAppSelector(state => getCardFieldOptions(state, 'cardCVV'));
  const refusal = useRefusal();
  const [{ wasRefused, reason }] = useState(refusal);
  const entry = useCheckedText({
    isMissing: wasRefused,
    accepts: code => isSecurityCode(code, cardType),
    message: errorMessageOf(options),
    mask: toPlainText,
    objection: code => (code === '' ? reason : undefined),
    onReport: onChange,
  });

  const input = useRef<TextInput>(null);
  const leave = useLatest(entry.onEndEditing);
  useEffect(() => {
    if (!showCvv) return;
    getCurrentCvvValidationInput({
      blur: () => {
        input.current?.blur();
        // An input that never had the focus doesn't report that it lost it.
        leave.current();
      },
      field: input.current,
    });
  }, [showCvv, getCurrentCvvValidationInput, leave]);

  return (
    showCvv && (
      <CardEntry
        {...entry}
        config={{ isLastFormElement: true }}
        inputRef={target => {
          input.current = target;
        }}
        name="cardCVV"
        options={options}
        trailingView={<SecurityCodePicture brand={cardType} />}
      />
    )
  );
};
