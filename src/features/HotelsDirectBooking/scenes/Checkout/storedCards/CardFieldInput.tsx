/*
 * Renders one input of a card's form and judges its text by the rules that the checkout's steps
 * hold for that field. The field's options and the steps come from the store, and useCheckedText
 * makes of them the value and handlers that are spread into CardEntry. Text and validity go back
 * to the parent through onChange.
 */
import { useAppSelector } from '@/store/hooks';
import type { FocusService } from '../../../components/checkoutForms/fields/focusService';
import { isMasked, maskOf } from '../../../components/checkoutForms/schema/maskOf';
import { CardEntry } from './CardEntry';
import { cardFieldCheck, errorMessageOf, getCardFieldOptions } from './cardFields';
import { useCheckedText } from './useCheckedText';

export interface CardInputProps {
  focusService: FocusService;
  onChange: (text: string, isValid: boolean) => void;
}

type CardFieldInputProps = CardInputProps & {
  /** Its name in the partner's forms. */
  inputType: 'cardExpiryDate' | 'firstName' | 'lastName';
  /** What is known of a stored card. */
  initialText?: string;
  isLastElement?: boolean;
};

/** Expiry or holder's name of a card, judged by what the partner's forms accept there. */
export const CardFieldInput = ({
  inputType,
  initialText,
  isLastElement = false,
  focusService,
  onChange,
}: CardFieldInputProps) => {
  const options = useAppSelector(state => getCardFieldOptions(state, inputType));
  const steps = useAppSelector(({ checkoutData }) => checkoutData.data.steps);
  // The options are spread last, so a fieldName of their own wins over inputType. Both the mask
  // and isMasked are worked out from this one config.
  const config = { fieldName: inputType, ...options.config };
  const entry = useCheckedText({
    initialText,
    accepts: cardFieldCheck(steps, inputType),
    message: errorMessageOf(options),
    mask: maskOf(config),
    isMasked: isMasked(config),
    onReport: onChange,
  });
  return (
    <CardEntry
      {...entry}
      config={{ focusService, isLastFormElement: isLastElement }}
      name={inputType}
      options={options}
    />
  );
};
