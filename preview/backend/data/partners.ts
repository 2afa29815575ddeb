export interface SamplePartner {
  /** Its logo is `pictures/partners/ID.svg`. */
  id: string;
  name: string;
  /** "dbook": the traveller books inside the app; "meta": on the partner's own site. */
  funnelType: 'dbook' | 'meta';
  isOfficial?: boolean;
}

export const partners: SamplePartner[] = [
  { id: 'd_sl', name: 'staylark', funnelType: 'dbook' },
  { id: 'd_ni', name: 'NIDO', funnelType: 'dbook' },
  { id: 'd_ct', name: 'Citadine', funnelType: 'dbook' },
  { id: 'm_rw', name: 'roomwell', funnelType: 'meta' },
  { id: 'm_ov', name: 'overnight', funnelType: 'meta' },
  { id: 'm_kp', name: 'Keypost', funnelType: 'meta' },
  { id: 'm_bl', name: 'BLANKET', funnelType: 'meta' },
  { id: 'm_of', name: 'Hotel website', funnelType: 'meta', isOfficial: true },
];

/** Hotel chains that take the bookings of their houses themselves. */
const brands: Record<string, SamplePartner> = {
  'Casas Altas': { id: 'd_ca', name: 'CASAS ALTAS', funnelType: 'dbook' },
};

/** Where the rooms of a chain's house can be booked. */
export const partnersOf = (chain: string): SamplePartner[] => {
  const brand = brands[chain];
  return brand ? [brand, ...partners.filter(({ funnelType }) => funnelType === 'meta')] : partners;
};

export const partnerById = (id: string) =>
  [...partners, ...Object.values(brands)].find(partner => partner.id === id);

export const partnerLogo = (origin: string, { id }: SamplePartner) =>
  `${origin}/pictures/partner-${id}_480x128.png`;

/** None where others take the bookings. */
export const brandLogo = (origin: string, chain: string) => {
  const brand = brands[chain];
  return brand && partnerLogo(origin, brand);
};
