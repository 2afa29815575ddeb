import { useAppSelector } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import { getDBookBrandedPartnerLogo } from '@/store/selectors/hotelContent';

/** Who the booking is made with: the hotel's brand where it has a logo, else the rate's partner. */
export const usePartnerLogo = (rate: Rate | null): string =>
  useAppSelector(getDBookBrandedPartnerLogo) || rate?.partner?.logo || '';
