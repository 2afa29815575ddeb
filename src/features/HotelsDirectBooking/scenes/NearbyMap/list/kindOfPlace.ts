import { translate } from '@/shared/translations/translate';
import { POI_TYPE_TRANSLATION_KEY_MAPPING } from '../../../components/hotelContent/nearbyPlaceTypes';

/** The kind of place in a word, where there is one for it. */
export const kindOfPlace = (type: string): string | undefined => {
  const key = POI_TYPE_TRANSLATION_KEY_MAPPING[type];
  return key && translate(key);
};
