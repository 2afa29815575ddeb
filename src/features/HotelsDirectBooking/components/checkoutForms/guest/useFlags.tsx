import type { DialingCode } from '@/shared/kit/dialingCodes';
import type { FlagElement } from '@/shared/kit/LmrFlag';
import { LmrImage } from '@/shared/kit/LmrImage';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import { useAppSelector } from '@/store/hooks';

/** Draws the flag that belongs to a dialling code. Without a server for pictures there are none. */
export const useFlags = () => {
  const server = useAppSelector(({ config }) => config.pictureServerUrl);
  return ({ id }: DialingCode): FlagElement | null => {
    if (!server || !id) return null;
    const uri = ensureHttps(`${server}/images/country/flag/header/${id}.png`);
    return <LmrImage key={uri} alt={id} source={{ uri }} />;
  };
};
