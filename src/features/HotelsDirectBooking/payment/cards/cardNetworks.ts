/** The display name that a card made in the app is stored with → the key of its brand. */
export const CARD_NETWORK_NAME_KEYS: Readonly<Record<string, string>> = {
  'American Express': 'american-express',
  Discover: 'discover',
  MasterCard: 'master-card',
  Visa: 'visa',
  JCB: 'jcb',
  Maestro: 'maestro',
  'China UnionPay': 'unionpay',
  Switch: 'switch',
};

/** The key of a brand → the payment session's code for it. */
export const UNIFIED_CARD_NETWORKS: Readonly<Record<string, string>> = {
  visa: 'CARDNETWORK_VI',
  'master-card': 'CARDNETWORK_CA',
  'american-express': 'CARDNETWORK_AX',
  discover: 'CARDNETWORK_DS',
  jcb: 'CARDNETWORK_JC',
  maestro: 'CARDNETWORK_MA',
  unionpay: 'CARDNETWORK_IZ',
  'diners-club': 'CARDNETWORK_DS',
  switch: 'CARDNETWORK_SW',
  mir: 'CARDNETWORK_MR',
  korea: 'CARDNETWORK_KO',
  elo: 'CARDNETWORK_EL',
  hipercard: 'CARDNETWORK_HC',
  hiper: 'CARDNETWORK_HP',
  unknown: 'CARDNETWORK_UNSET',
};
