/*
 * What a checkout step hands to its price footer; the breakdown sheet takes the same props, so
 * both show one rate and one button.
 */
import type { Rate } from '@/store/model/prices';
import type { StepSheet } from '../step/stepSheet';

export interface FooterProps {
  rate: Rate;
  /** From `useHasPriceDropped`. */
  hasPriceDropped: boolean;
  /** 0: guest details, 1: payment. */
  currentStep: number;
  /** "Hotels_Checkout_YourDetails" */
  analyticsEventPrefix: string;
  button: { title: string; hasLock: boolean; isDisabled: boolean; onPress: () => void };
  sheet: StepSheet;
}
