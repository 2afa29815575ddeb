/*
 * Offers the configured nationalities in a `SelectPicker`, with the name to read and the ISO code
 * as the value.
 */
import type { FieldProperties } from '../fields/fieldProperties';
import { SelectPicker } from '../fields/SelectPicker';
import type { getNationalities } from '../schema/formats';

/**
 * `plainFormTemplates` provides the list through `defaultConfig`.
 */
type NationalityFieldProps = FieldProperties & {
  config: { nationalities: ReturnType<typeof getNationalities> };
};

/** A country by its ISO code. */
export const NationalityField = (field: NationalityFieldProps) => (
  <SelectPicker
    {...field}
    options={field.config.nationalities.map(({ isoCode, name }) => ({ value: isoCode, text: name }))}
  />
);
