import { pick } from 'es-toolkit/object/pick';
import type { ImageRequireSource } from 'react-native';
import { cardPictures } from './cardPictures';

/** The cards that a traveller may type or store, by brand: no wallets. */
export const creditCardImages: Readonly<Record<string, ImageRequireSource | undefined>> = pick(cardPictures, [
  'american-express',
  'master-card',
  'visa',
  'jcb',
  'diners-club',
  'discover',
  'mir',
  'unionpay',
  'hipercard',
  'elo',
]);
