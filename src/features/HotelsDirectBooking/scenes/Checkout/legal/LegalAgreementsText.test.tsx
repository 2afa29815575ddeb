/*
 * Checks first which documents the sentence links to for different sets of partner links, then
 * renders the component and presses its links.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { LegalAgreements } from '@/store/model/checkout';
import { LegalAgreementsText } from './LegalAgreementsText';
import { legalSections } from './legalSections';

/**
 * The order of the keys matters: they are compared, as a list, with the links in the order of the
 * sentence.
 */
const own = { link_quorvel_tos: 'https://own/terms', link_quorvel_privacy_policy: 'https://own/privacy' };
const terms = { link_partner_tos: 'https://partner/terms' };
const privacy = { link_partner_privacy_policy: 'https://partner/privacy' };

/**
 * Plain pieces have no `link` and drop out through the empty array.
 */
const documentsOf = (legalAgreements: LegalAgreements) =>
  legalSections(legalAgreements).flatMap(({ link }) => link ?? []);

test.each<[string, LegalAgreements['links'], string[]]>([
  ['both', { ...own, ...terms, ...privacy }, [...Object.keys(terms), ...Object.keys(privacy)]],
  ['terms', { ...own, ...terms }, Object.keys(terms)],
  ['privacy policy', { ...own, ...privacy }, Object.keys(privacy)],
])('of the partner’s documents the sentence names those there are: %s', (_, links, expected) => {
  expect(documentsOf({ partnerName: 'NIDO.', links })).toEqual([...expected, ...Object.keys(own)]);
});

// In a replacement string, `$&` would stand for the matched text and bring `{partnerName}` back
// into the sentence; the name must come out untouched.
test('names go in as they are, once, and a name without an address leads nowhere', () => {
  const onLinkClicked = jest.fn();
  // The privacy policy has its key but an empty address, so it is still named in the sentence
  // while a press on it must do nothing.
  const links = { ...own, ...terms, link_partner_privacy_policy: '' };
  render(
    <LegalAgreementsText legalAgreements={{ partnerName: '$& Sons', links }} onLinkClicked={onLinkClicked} />,
  );
  expect(screen.getByText(/ of \$& Sons, and our /)).toBeTruthy();
  const [partnerTerms, partnerPrivacy] = screen.getAllByRole('link');
  fireEvent.press(partnerPrivacy!);
  expect(onLinkClicked).not.toHaveBeenCalled();
  fireEvent.press(partnerTerms!);
  expect(onLinkClicked).toHaveBeenCalledWith('https://partner/terms');
});
