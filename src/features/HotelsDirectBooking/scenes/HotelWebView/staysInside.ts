import type { WebViewNavigation } from '@/app/payloads';
import { bookingComRegex, quorvelRegex } from './webDomains';

export interface WebRequest {
  url: string;
  /** Of the page that asks; Android doesn't tell. */
  mainDocumentURL?: string;
  /** False for a page inside a page. */
  isTopFrame?: boolean;
}

const BOOKING_COM = 'h_bc';

/** An address with a wrong escape stays as it is. */
const unescaped = (address: string) => {
  try {
    return decodeURI(address);
  } catch {
    return address;
  }
};

/** iPhones write "https://Site.example?place=Évora" as "https://site.example/?place=%C3%89vora". */
const plain = (address: string) =>
  unescaped(address)
    .replace(/^https?:\/\/[^/?#]+/i, site => site.toLowerCase())
    .replace(/\/(?=[?#]|$)/, '');

/** Whether an address opens in the web view. The phone's browser gets all others. */
export const staysInside = (
  { url, mainDocumentURL = '', isTopFrame = true }: WebRequest,
  opened: Pick<WebViewNavigation, 'url' | 'partnerId'>,
): boolean => {
  const isSecure = url.startsWith('https://');
  // iPhones also ask about these two, which Android loads without a question.
  if (plain(url) === plain(opened.url)) return true;
  if (!isTopFrame && (isSecure || url.startsWith('about:'))) return true;

  if (quorvelRegex.test(url)) return true;
  return opened.partnerId === BOOKING_COM && isSecure && bookingComRegex.test(mainDocumentURL);
};
