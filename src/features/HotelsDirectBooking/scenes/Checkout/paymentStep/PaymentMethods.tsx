/*
 * Offers the payment methods as a group of radio buttons, provided the store says that there are
 * several. A press dispatches a thunk that sets the method, reports it and remembers it on the
 * device. The chosen row isn't kept here but read back from the store.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { setPaymentMethod } from '@/store/actions/payment';
import { PAYMENT_METHODS } from '@/store/constants';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PaymentMethod } from '@/store/slices/payment';
import type { AppThunk } from '@/store/types';
import { getPaymentMethod } from '../../../payment/paymentSelectors';
import { checkoutEvents } from '../checkoutEvents';

/**
 * Each entry becomes one row. `as const` keeps the literal types, so that `method`, `title` and
 * `icon` aren't widened to plain strings.
 */
const supportedPaymentMethods = [
  { method: PAYMENT_METHODS.CardPay, title: 'hdb_checkout_card_pay_option', icon: 'payment-card' },
] as const;

/**
 * The method is set first, so that the state read for the event already holds the choice. Storing
 * it on the device comes last and isn't awaited; its `catch` keeps a failed write from becoming an
 * unhandled rejection.
 */
const paymentMethodSelected =
  (method: PaymentMethod): AppThunk =>
  (dispatch, getState) => {
    dispatch(setPaymentMethod(method));
    checkoutEvents.paymentMethodChosen(getState(), method);
    // Only a convenience for the next booking.
    AsyncStorage.setItem('DefaultPaymentMethod', method).catch(() => {});
  };

/** The ways to pay, where there are several. */
export const PaymentMethods = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  // The store decides this, not the length of the list above.
  const hasChoice = useAppSelector(({ payment }) => payment.hasMultiPayments);
  // Sets both the `checked` state for screen readers and the visible tick, so the two can't
  // differ.
  const current = useAppSelector(getPaymentMethod);
  if (!hasChoice) return null;
  return (
    <View accessibilityRole="radiogroup">
      <LmrText accessibilityRole="header" style={styles.title} textStyle="lg" weight="emphasized">
        {translate('hdb_checkout_payment_method_title')}
      </LmrText>
      {supportedPaymentMethods.map(({ method, title, icon }) => (
        <LmrTouchable
          key={method}
          accessibilityRole="radio"
          accessibilityState={{ checked: method === current }}
          onPress={() => dispatch(paymentMethodSelected(method))}
          style={styles.row}
        >
          <LmrIcon icon={icon} />
          <LmrText style={styles.name}>{translate(title)}</LmrText>
          {method === current && <LmrIcon icon="tick" style={styles.tick} />}
        </LmrTouchable>
      ))}
    </View>
  );
};

/**
 * `minHeight` rather than a fixed height lets a row grow when a name wraps or the font is
 * enlarged.
 */
const sheet = LmrDynamicStyleSheet.create({
  title: { lineHeight: tokens.lineHeightLg },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: tokens.spacingMd },
  name: { flex: 1, lineHeight: tokens.lineHeightBase },
  tick: { color: ink.colorZephBlue },
});
