import { mapValues } from 'es-toolkit/object/mapValues';
import { omit } from 'es-toolkit/object/omit';
import { pickBy } from 'es-toolkit/object/pickBy';
import type { FieldOptions } from '../../../components/checkoutForms/schema/fieldOptions';
import type { FormOptions } from '../../../payment/paymentSelectors';

/** What the booking has to know of each field, under "payment.billAddress.billAddressLine1" and the like. */
export const transformOptions = (path: string, options: FieldOptions): FormOptions => {
  const { hidden, takeValueFrom, fields } = options;
  const own = { [path]: hidden ? { hidden, takeValueFrom } : { hidden } };
  if (!fields) return own;
  return Object.entries(fields).reduce<FormOptions>(
    (all, [name, field]) => Object.assign(all, transformOptions(`${path}.${name}`, field)),
    // Of a group itself, the booking only has to know which one it copies.
    hidden && takeValueFrom ? own : {},
  );
};

/**
 * The store adds new options to those that it has: a hidden field of another partner's form would go on being filled in
 * and sent.
 */
export const replaceOptions = (stepId: string, saved: FormOptions, options: FormOptions): FormOptions => ({
  ...mapValues(
    pickBy(saved, (_, path) => String(path).startsWith(`${stepId}.`)),
    () => undefined,
  ),
  ...options,
});

/**
 * Without the focus service and whatever may know it: it holds the fields' views, and those lead to the whole page,
 * even once that is closed, with the card that was typed there.
 */
export const withoutViews = ({ onBlur, ...options }: FieldOptions): FieldOptions => ({
  ...options,
  ...(options.config && { config: omit(options.config, ['focusService']) }),
  ...(options.fields && { fields: mapValues(options.fields, withoutViews) }),
  ...(options.item && { item: withoutViews(options.item) }),
});
