/*
 * Turns a challenge into the source that the web view loads, with the body encoded as form fields
 * for "POST" and left empty otherwise, and reads the host out of an address.
 */
import type { PaymentAuthChallenge } from '@/store/slices/booking';

/** "https://bank.example:444/step?x" → "bank.example:444" */
export const urlDomain = (address: string | undefined): string | null => address?.split('/')[2] ?? null;

/**
 * A field that is null or undefined is sent empty: `{ MD: null }` gives "MD=".
 */
const encode = (text: unknown) => encodeURIComponent(String(text ?? ''));

const toFormFields = (body: PaymentAuthChallenge['body'] = {}) => {
  let fields: unknown = body;
  try {
    if (typeof body === 'string') fields = JSON.parse(body);
  } catch {
    // Some other text: the bank knows what it means.
  }
  // Text that parses to something other than a record, such as "12", also goes out as it was
  // written.
  if (typeof fields !== 'object' || fields === null) return String(body);
  return Object.entries(fields)
    .map(field => field.map(encode).join('='))
    .join('&');
};

/** What the web view asks the bank for. */
export const getSourceContent = (
  url: string,
  method: string | undefined,
  body: PaymentAuthChallenge['body'],
  headers: Record<string, string>,
) =>
  method === 'POST'
    ? {
        uri: url,
        method,
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: toFormFields(body),
      }
    : { uri: url, method, headers, body: '' };
