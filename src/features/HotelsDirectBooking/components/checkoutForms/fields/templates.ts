import { readLocalDay } from '@/platform/dates';
import { dialCodes } from '../../../payment/phone/dialCodes';
import { DateOfBirthField } from '../guest/DateOfBirthField';
import { EmailField } from '../guest/EmailField';
import { GuestNamesList } from '../guest/GuestNamesList';
import { NationalityField } from '../guest/NationalityField';
import { PhoneNumberField } from '../guest/PhoneNumberField';
import { lumoraCompatiblePhoneTransformer, phoneTransformer } from '../guest/phoneTransformers';
import { TelephoneField } from '../guest/TelephoneField';
import { getNationalities } from '../schema/formats';
import type { FieldTemplates } from './adapterOf';
import { CardNumberField } from './CardNumberField';
import { ContactSectionStruct } from './ContactSectionStruct';
import { DatePickerField } from './DatePickerField';
import { ComponentAdapter, type FieldTransformer, type ListProperties } from './fieldProperties';
import { PaymentMethodField } from './PaymentMethodField';
import { PlainStruct } from './PlainStruct';
import { SelectField } from './SelectField';
import { SelectPicker } from './SelectPicker';
import { SwitchRow } from './SwitchRow';
import { TextBox } from './TextBox';

/** A day as the back end writes it. In another partner's form the field may have taken any text. */
const dayTransformer: FieldTransformer<string> = {
  format: value => (typeof value === 'string' && readLocalDay(value) ? value : ''),
  parse: value => value,
};

/** A country by its ISO code. Other partners let people write what they call theirs. */
const countryTransformer: FieldTransformer<unknown> = {
  format: value => (getNationalities().some(({ isoCode }) => isoCode === value) ? value : ''),
  parse: value => value,
};

/** How any form is drawn. */
export const plainFormTemplates: FieldTemplates = {
  struct: PlainStruct,
  list: ({ items }: ListProperties) => items.map(({ input }) => input),
  textbox: TextBox,
  select: SelectField,
  datepicker: DatePickerField,
  checkbox: SwitchRow,
  kinds: {
    CardNumber: ComponentAdapter(CardNumberField),
    PaymentMethod: ComponentAdapter(PaymentMethodField),
    Email: ComponentAdapter(EmailField),
    DateOfBirth: ComponentAdapter(DateOfBirthField, { transformer: dayTransformer }),
    Nationality: ComponentAdapter(NationalityField, {
      transformer: countryTransformer,
      defaultConfig: () => ({ nationalities: getNationalities() }),
    }),
    Telephone: ComponentAdapter(TelephoneField, {
      transformer: phoneTransformer,
      defaultConfig: () => ({ dialCodes: dialCodes() }),
    }),
    LmrTelephone: ComponentAdapter(PhoneNumberField, { transformer: lumoraCompatiblePhoneTransformer }),
  },
};

/** The checkout has sections, and lists long enough for a window of their own. */
export const checkoutFormTemplates: FieldTemplates = {
  ...plainFormTemplates,
  struct: ContactSectionStruct,
  list: GuestNamesList,
  select: SelectPicker,
};
