/*
 * Draws the payment methods as an option list in which each entry carries its surcharge. The
 * surcharge is worked out from the method's data and the total price, turned into a signed text,
 * and handed on both as a hint and as part of the picker label. A selection reports only the
 * method's value.
 */
import { formatCurrency as formatMoney } from '@/platform/money';
import { OptionSelect } from '@/shared/kit/OptionSelect';
import { calculateSurcharge, type Surcharge } from '../../../payment/cards/cardNumberRules';
import type { FieldProperties } from './fieldProperties';

export interface PaymentMethodOption {
  value: string;
  data: Surcharge & { name: string };
}

interface PaymentMethodFieldProps extends Omit<FieldProperties, 'options'> {
  options?: readonly PaymentMethodOption[];
  /** What a percentage is taken of. */
  totalPrice?: number;
  formatCurrency?: (amount: number) => string;
}

/** "+£2.50", or "£0.00" for a method that costs nothing. */
const tellSurcharge = (surcharge: number, formatCurrency: (amount: number) => string) => {
  const sign = surcharge > 0 ? '+' : '';
  try {
    return sign + formatCurrency(surcharge);
  } catch {
    // Without a currency format the amount still shows, with three significant digits: 2.5 becomes
    // "+2.50".
    return sign + surcharge.toPrecision(3);
  }
};

/** A choice among ways to pay, each with what it adds to the price. */
export const PaymentMethodField = ({
  options = [],
  totalPrice = 0,
  formatCurrency = formatMoney,
  value,
  label,
  hasError,
  onChange,
}: PaymentMethodFieldProps) => (
  <OptionSelect
    defaultLabel={label}
    error={hasError}
    onChange={option => onChange(option.value)}
    options={options.map(({ value: method, data }) => {
      const hint = tellSurcharge(calculateSurcharge(data, totalPrice), formatCurrency);
      return { value: method, label: data.name, hint, pickerLabel: `${data.name} ${hint}` };
    })}
    selectedOption={value}
  />
);
