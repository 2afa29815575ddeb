/**
 * Values from links and replies go into addresses whose requests carry the key and the traveller's identity, so
 * none may add a part or a parameter of its own. Only what could do that is escaped: filters, searched texts and
 * the like arrive encoded, and ids hold ":" and ",".
 */
type AddressValue = string | number | boolean | null | undefined;

const textOf = (value: AddressValue) => String(value ?? '');

const stepsUpOrNowhere = /^(\.|%2e){0,2}$/i;

const pathPart = (value: AddressValue) => {
  const text = textOf(value);
  if (stepsUpOrNowhere.test(text)) throw new Error(`Not usable in an address: "${text}"`);
  return text.replace(/[/?#\\\s]/g, encodeURIComponent);
};

/** path`/prices/${hotelId}` */
export const path = (texts: TemplateStringsArray, ...values: AddressValue[]) =>
  String.raw(texts, ...values.map(pathPart));

type Parameters = Readonly<Record<string, AddressValue>>;

const parameter = ([name, value]: [string, AddressValue]) =>
  `${name}=${textOf(value).replace(/[&#\s]/g, encodeURIComponent)}`;

/** Query parameters in the record's order. One without a value is written empty. */
export const always = (parameters: Parameters) => Object.entries(parameters).map(parameter);

/** Leaves out parameters without a value; 0 and false count as none. */
export const whenPresent = (parameters: Parameters) =>
  Object.entries(parameters)
    .filter(([, value]) => value)
    .map(parameter);

const plainText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'boolean' || Number.isFinite(value) ? String(value) : '';

/** A whole record as query parameters, fully encoded. A list repeats its name. */
export const encoded = (record: Readonly<Record<string, unknown>>) =>
  Object.entries(record).flatMap(([name, value]) =>
    [value].flat().map(item => `${encodeURIComponent(name)}=${encodeURIComponent(plainText(item))}`),
  );

export const withQuery = (address: string, parameters: string[]) =>
  parameters.length > 0 ? `${address}?${parameters.join('&')}` : address;
