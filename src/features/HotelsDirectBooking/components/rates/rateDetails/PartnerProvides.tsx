/*
 * Says which partner a room comes from, with its logo in the sentence where possible and its name
 * otherwise. The offer type picks the wording, and any type other than "dbook" gets the "meta"
 * one.
 */
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { Rate, RatePartner } from '@/store/model/prices';
import { PartnerSentence } from './PartnerSentence';

const texts = {
  dbook: { withName: 'hdb_room_rates_details_partner_provides', withLogo: 'hdb_dbook_provides' },
  meta: { withName: 'hdb_meta_room_rate_detail_partner_info', withLogo: 'hdb_meta_provides' },
} as const;

type PartnerProvidesProps = Pick<Rate, 'offerType' | 'showDirect'> & { partner: RatePartner };

/** Who the room comes from. */
export const PartnerProvides = ({ partner, offerType, showDirect }: PartnerProvidesProps) => {
  // Resolved to one colour here, because `PartnerSentence` takes a plain string.
  const color = ink.colorZephGrayTint02[useLmrColorScheme()];
  const { withName, withLogo } = texts[offerType === 'dbook' ? 'dbook' : 'meta'];
  // A partner without a logo, or a rate with `showDirect`, is named in words.
  if (showDirect || !partner.logo) {
    return (
      <LmrText textStyle="sm" style={{ color, lineHeight: tokens.lineHeightSm }}>
        {translate(withName, partner.name)}
      </LmrText>
    );
  }
  // The logo is an element, so the translation returns segments instead of a string.
  return (
    <PartnerSentence
      partner={partner}
      withLogo={logo => translate(withLogo, '{partner}', logo)}
      color={color}
    />
  );
};
