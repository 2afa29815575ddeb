/*
 * Chooses the translated sentence by the partner documents there are, fills in the partner's name
 * and cuts the result into plain and linked pieces, in reading order.
 */
import { translate } from '@/shared/translations/translate';
import type { LegalAgreements } from '@/store/model/checkout';

interface LegalSection {
  title: string;
  /** The document that the title leads to. */
  link?: keyof LegalAgreements['links'];
}

/**
 * Looks at whether the key exists, not at its value, so a document with an empty address is still
 * named. Without any `links`, the sentence with four links is used.
 */
const sentenceFor = ({ links }: LegalAgreements) => {
  if (links && !Object.hasOwn(links, 'link_partner_tos'))
    return 'hdb_accept_legal_agreements_3_links_partner_privacy';
  if (links && !Object.hasOwn(links, 'link_partner_privacy_policy'))
    return 'hdb_accept_legal_agreements_3_links_partner_tos';
  return 'hdb_accept_legal_agreements_4_links';
};

/** "<link_partner_tos>terms</link_partner_tos>" */
const taggedSpan = /(<.*?>.*?<\/.*?>)/;
/**
 * The `\1` demands that the closing tag has the name of the opening one.
 */
const namedDocument = /<([^/>]+)>(.*?)<\/\1>/;

/** The sentence by which the traveller accepts the terms, with the names of the documents apart. */
export const legalSections = (legalAgreements: LegalAgreements): LegalSection[] =>
  translate(sentenceFor(legalAgreements))
    .replace('{partnerName}', () => legalAgreements.partnerName ?? '')
    .split(taggedSpan)
    .flatMap((piece, index) => {
      // Splitting by a pattern with one group keeps the matches at odd places: 'See <a>terms</a>.'
      // gives 'See ', '<a>terms</a>' and '.'. Empty pieces, as before a leading tag, are dropped.
      const isPlain = index % 2 === 0;
      if (isPlain) return piece ? [{ title: piece }] : [];
      const [, link, title] = namedDocument.exec(piece) ?? [];
      return title ? [{ title, link: link as LegalSection['link'] }] : [];
    });
