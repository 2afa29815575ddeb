import type { TemplateProvider } from '../schema/buildFormFromSpec';
import { PaymentCardLayout } from './PaymentCardLayout';

/** A group named "payment" is laid out like a card. */
export const checkoutTemplateProvider: TemplateProvider = path =>
  path === 'payment' ? PaymentCardLayout : undefined;
