import type { FieldOptions } from '../../../components/checkoutForms/schema/fieldOptions';

/** The path of the first field on show that takes an e-mail address. */
export const firstEmailIn = ({
  fields = {},
  order = Object.keys(fields),
}: Pick<FieldOptions, 'fields' | 'order'>): string | undefined => {
  for (const name of order) {
    const field = fields[name]!;
    if (field.hidden) continue;
    if (field.config?.format === 'email') return name;
    const below = firstEmailIn(field.item ? { fields: { 0: field.item } } : field);
    if (below !== undefined) return `${name}.${below}`;
  }
  return undefined;
};
