import type { ImageRequireSource } from 'react-native';

/**
 * The pictures of cards and wallets, 50 by 32 points. The keys are those by which the back end and the card number's
 * check know a brand.
 */
export const cardPictures = {
  'american-express': require('@/shared/assets/images/cards/amex.png'),
  'master-card': require('@/shared/assets/images/cards/master-card.png'),
  visa: require('@/shared/assets/images/cards/visa.png'),
  jcb: require('@/shared/assets/images/cards/jcb.png'),
  'diners-club': require('@/shared/assets/images/cards/diners.png'),
  discover: require('@/shared/assets/images/cards/discover.png'),
  mir: require('@/shared/assets/images/cards/mir.png'),
  unionpay: require('@/shared/assets/images/cards/union-pay.png'),
  hipercard: require('@/shared/assets/images/cards/hipercard.png'),
  elo: require('@/shared/assets/images/cards/elo.png'),
  maestro: require('@/shared/assets/images/cards/maestro.png'),
  alipay: require('@/shared/assets/images/cards/alipay.png'),
  wechatpay: require('@/shared/assets/images/cards/wechatpay.png'),
} as const satisfies Record<string, ImageRequireSource>;
