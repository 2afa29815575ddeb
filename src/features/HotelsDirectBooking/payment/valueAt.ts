type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values => typeof value === 'object' && value !== null;

/** "names[0].title" or "names.0.title" → these three names: partners write either. */
export const namesIn = (path: string) => path.replace(/\[(\d+)\]/g, '.$1').split('.');

/** "your_details.contact.email" → that value; undefined where the path leads nowhere. */
export const valueAt = (values: object, path: string): unknown =>
  namesIn(path).reduce<unknown>(
    (found, name) => (isRecord(found) && Object.hasOwn(found, name) ? found[name] : undefined),
    values,
  );

/** A copy with that value; what lies beside the path is shared. Missing records on the way are made. */
export const withValueAt = <Given extends object>(values: Given, path: string, value: unknown): Given => {
  const [name = '', ...rest] = namesIn(path);
  const inner = (values as Values)[name];
  const changed =
    rest.length === 0 ? value : withValueAt(isRecord(inner) ? inner : {}, rest.join('.'), value);
  const copy = Array.isArray(values) ? [...values] : { ...values };
  return Object.assign(copy, { [name]: changed }) as Given;
};
