import { groupBy } from 'es-toolkit/array/groupBy';

export interface DialingCode {
  /** Identifies the country. */
  id: string;
  /** As shown, with its plus sign. */
  dialingCode: string;
  name: string;
}

export interface DialingCodeSection {
  title: string;
  data: DialingCode[];
}

/** Offered first, and once more under their letters. */
export interface SuggestedDialingCodes {
  ids: readonly string[];
  title: string;
}

/** Letters stand in the order in which the list names them, digits before them: the order of an object's keys. */
const byInitial = (dialingCodes: readonly DialingCode[]): DialingCodeSection[] =>
  Object.entries(groupBy(dialingCodes, ({ name }) => name.charAt(0).toLowerCase())).map(
    ([initial, data]) => ({
      title: initial.toUpperCase(),
      data,
    }),
  );

export const dialingCodeSections = (
  dialingCodes: readonly DialingCode[],
  suggested?: SuggestedDialingCodes | null,
): DialingCodeSection[] => {
  const letters = byInitial(dialingCodes);
  if (!suggested) return letters;
  const { ids, title } = suggested;
  return [{ title, data: dialingCodes.filter(({ id }) => ids.includes(id)) }, ...letters];
};

/** A Turkish "İ" becomes an "i" with a dot of its own, which nobody types; and "Irak" is typed "ırak" there. */
const inLowerCase = (text: string) => text.toLowerCase().replace(/i\u0307|ı/g, 'i');

/** Those whose name or code holds the text, in whatever case. */
export const getFilteredDialingCodes = (
  text: string,
  dialingCodes: readonly DialingCode[],
): DialingCode[] => {
  const wanted = inLowerCase(text);
  return dialingCodes.filter(({ name, dialingCode }) =>
    [name, dialingCode].some(field => inLowerCase(field).includes(wanted)),
  );
};
