import { useRef, useState } from 'react';
import type { SecurityCodeInput } from '../storedCards/SavedCardCvvInput';

/** What the list of stored cards says about the chosen one. */
export const useStoredCard = () => {
  const codeInput = useRef<SecurityCodeInput>(null);
  const isReady = useRef(false);
  const [callbacks] = useState(() => ({
    getCvvValidationResult: (isValid: boolean) => {
      isReady.current = isValid;
    },
    getCurrentCvvValidationInput: (input: SecurityCodeInput) => {
      codeInput.current = input;
    },
  }));
  return {
    callbacks,
    /** Ends the typing of its security code: a wrong one is shown then. */
    finishCode: () => codeInput.current?.blur(),
    canPay: () => isReady.current,
    codeField: () => codeInput.current?.field,
  };
};
