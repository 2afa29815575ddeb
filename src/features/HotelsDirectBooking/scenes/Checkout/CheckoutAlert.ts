import { createContext } from 'react';
import type { useAlertInFront } from '@/app/useAlertInFront';

/** `Alert.alert` over whichever step is in front by then. Once the checkout is left, nothing comes up. */
export const CheckoutAlert = createContext<ReturnType<typeof useAlertInFront>>(() => {});
