export interface SampleMark {
  id: string;
  name: string;
  /** Colours of its drawn mark. */
  ink: string;
  accent: string;
}

export interface SamplePartner extends SampleMark {
  /** "dbook": the traveller books inside the app; "meta": on the partner's own site. */
  funnelType: 'dbook' | 'meta';
  isOfficial?: boolean;
}

export const partners: SamplePartner[] = [
  { id: 'd_sl', name: 'staylark', ink: '#4B2A6E', accent: '#CE7832', funnelType: 'dbook' },
  { id: 'd_ni', name: 'NIDO.', ink: '#0E6B6B', accent: '#0E6B6B', funnelType: 'dbook' },
  { id: 'd_ct', name: 'Citadine', ink: '#14487A', accent: '#E0A030', funnelType: 'dbook' },
  { id: 'm_rw', name: 'roomwell', ink: '#1F3F7A', accent: '#3D7DD8', funnelType: 'meta' },
  { id: 'm_ov', name: 'overnight', ink: '#A33A2C', accent: '#A33A2C', funnelType: 'meta' },
  { id: 'm_kp', name: 'Keypost', ink: '#24483A', accent: '#56A379', funnelType: 'meta' },
  { id: 'm_bl', name: 'BLANKET', ink: '#30343A', accent: '#C2456B', funnelType: 'meta' },
  {
    id: 'm_of',
    name: 'Hotel website',
    ink: '#0C2830',
    accent: '#0C2830',
    funnelType: 'meta',
    isOfficial: true,
  },
];

/** Hotel chains that take the bookings of their houses themselves. */
const brands: Record<string, SamplePartner> = {
  'Casas Altas': {
    id: 'd_ca',
    name: 'CASAS ALTAS',
    ink: '#0C2830',
    accent: '#CE7832',
    funnelType: 'dbook',
  },
};

/** Where the rooms of a chain's house can be booked. */
export const partnersOf = (chain: string): SamplePartner[] => {
  const brand = brands[chain];
  return brand ? [brand, ...partners.filter(({ funnelType }) => funnelType === 'meta')] : partners;
};

export const partnerById = (id: string) =>
  [...partners, ...Object.values(brands)].find(partner => partner.id === id);

/** The partner's mark as a picture, drawn by the sample back end. */
export const partnerLogo = (origin: string, { id }: SampleMark) =>
  `${origin}/pictures/partner-${id}_240x64.png`;

/** None where others take the bookings. */
export const brandLogo = (origin: string, chain: string) => {
  const brand = brands[chain];
  return brand && partnerLogo(origin, brand);
};
