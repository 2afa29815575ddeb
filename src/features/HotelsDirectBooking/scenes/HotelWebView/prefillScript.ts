import type { WebViewNavigation } from '@/app/payloads';
import { bookingComRegex, quorvelRegex } from './webDomains';

/** Written so that it stays a value whatever it holds. Old web views take these two characters for ends of lines. */
const literal = (value: unknown) =>
  JSON.stringify(value).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029');

const patternOf = ({ source, flags }: RegExp) => `new RegExp(${literal(source)}, ${literal(flags)})`;

/**
 * Fills the guest's details into a booking form. It runs in every page that loads, so it first looks where it is: the
 * details are for the page that was opened and for the known domains only. A form that comes back, as after a refused
 * card, may name another guest by then: it stays as it is.
 */
export const prefillScript = ({ url, identity }: Pick<WebViewNavigation, 'url' | 'identity'>): string => {
  if (!identity?.email) return 'true;';
  const { firstName = '', lastName = '', email } = identity;
  return `(function () {
  var isKnown =
    ${patternOf(quorvelRegex)}.test(location.href) ||
    ${patternOf(bookingComRegex)}.test(location.href) ||
    location.host === new URL(${literal(url)}).host;
  if (location.protocol !== 'https:' || !isKnown) return;
  setTimeout(function () {
    var values = ${literal([firstName, lastName, email])};
    var fields = ['firstname', 'lastname', 'email'].map(function (id) {
      return document.getElementById(id);
    });
    if (fields.indexOf(null) >= 0) return;
    var isForOthers = fields.some(function (field, place) {
      return field.value !== '' && field.value !== values[place];
    });
    if (isForOthers) return;
    fields.forEach(function (field, place) {
      field.value = values[place];
    });
  }, 100);
})();
true;`;
};
