import type { FieldOptions } from '../schema/fieldOptions';

/** "firstName" and "first_name" read "First name". Abbreviations stay as they are. */
const readName = (name: string) =>
  name
    .replace(/_/g, ' ')
    .replace(/([a-z])([A-Z\d])/g, '$1 $2')
    .replace(/ [A-Z](?=[a-z])/g, initial => initial.toLowerCase())
    .replace(/^./, initial => initial.toUpperCase());

/** What a field is called. Where the partner doesn't say so, its name in the form does: nobody fills in a nameless box. */
export const labelOf = ({ label }: FieldOptions, name: string): string => label || readName(name);
