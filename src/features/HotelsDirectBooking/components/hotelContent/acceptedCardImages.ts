import type { ImageRequireSource } from 'react-native';
import { cardPictures } from '../../payment/cards/cardPictures';

/** Hotels list the cards that they take by name, written exactly so. */
export const acceptedCardImages: Readonly<Record<string, ImageRequireSource>> = {
  'Master Card': cardPictures['master-card'],
  'Visa Card': cardPictures.visa,
  'American Express Card': cardPictures['american-express'],
  'Diners Card': cardPictures['diners-club'],
  'JCB Card': cardPictures.jcb,
  'China UnionPay Card': cardPictures.unionpay,
  Discover: cardPictures.discover,
  Alipay: cardPictures.alipay,
  Wechatpay: cardPictures.wechatpay,
  'Mir card': cardPictures.mir,
  Hipercard: cardPictures.hipercard,
  'Elo credit card': cardPictures.elo,
  Maestro: cardPictures.maestro,
};
