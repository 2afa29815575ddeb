import { translate } from '@/shared/translations/translate';
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import type { RootState } from '@/store/rootReducer';
import type { FieldOptions, FieldOptionsByName } from '../../../components/checkoutForms/schema/fieldOptions';
import { readPattern } from '../../../components/checkoutForms/schema/typeOfSchema';
import { isExpiryDate } from '../../../payment/cards/cardNumberRules';

// The inputs for cards stand in no form, but look and judge as the partner's forms do.

const none: FieldOptions = {};

/** Names of the holder are asked for like those of a guest, unless the payment has such fields itself. */
export const getCardFieldOptions = (state: RootState, name: string): FieldOptions => {
  const options = state.formConfigOptions as FieldOptionsByName;
  return options[name] ?? options.multipleNames?.item?.fields?.[name] ?? none;
};

export const errorMessageOf = ({ config }: FieldOptions): string =>
  config?.defaultErrorMessage ?? translate('hdb_form_invalid_value');

/** What the first step that knows such a field accepts. Without a pattern any text is a name. */
export const cardFieldCheck = (steps: readonly { spec: StepSchema }[], name: string) => {
  const guests = steps[0]?.spec.properties;
  const payment = steps[1]?.spec.properties;
  const guest = (guests?.multipleNames?.items as FieldSchema | undefined)?.properties;
  const pattern = [guests, payment, guest].find(properties => properties?.[name])?.[name]?.pattern;
  // As in the partner's form: a pattern lets "13/44" through, and the card would be stored without an expiry.
  const isGood = name === 'cardExpiryDate' ? isExpiryDate : () => true;
  if (pattern === undefined) return isGood;
  const expression = readPattern(pattern);
  return (text: string) => expression.test(text) && isGood(text);
};
