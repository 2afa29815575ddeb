import { culture } from '@/platform/culture';
import { formatDate } from '@/platform/format';

/** How a day of this or the next year is written where there is little room. Other locales take "ll". */
const shortDateFormatsByLocale: Readonly<Record<string, string>> = {
  'ar-AE': 'D MMM',
  'bg-BG': 'D.MM',
  'ca-ES': 'D MMM',
  'cs-CZ': 'D. M.',
  'da-DK': 'D. MMM',
  'de-DE': 'D. MMM',
  'el-GR': 'D MMM',
  'en-GB': 'D MMM',
  'en-US': 'MMM D',
  'es-ES': 'D MMM',
  'es-MX': 'D MMM',
  'fi-FI': 'D. MMM',
  'fr-FR': 'D MMM',
  'hr-HR': 'D. MMM',
  'hu-HU': 'MMM D.',
  'id-ID': 'D MMM',
  'it-IT': 'D MMM',
  'ja-JP': 'M月D日',
  'ko-KR': 'MMM D일',
  'ms-MY': 'D MMM',
  'nb-NO': 'D. MMM',
  'nl-NL': 'D MMM',
  'pl-PL': 'D MMM',
  'pt-BR': 'D [de] MMM',
  'pt-PT': 'D/MM',
  'ro-RO': 'D MMM',
  'ru-RU': 'D MMM',
  'sk-SK': 'D. M.',
  'sv-SE': 'D MMM',
  'th-TH': 'D MMM',
  'tr-TR': 'D MMM',
  'uk-UA': 'D MMM',
  'vi-VN': 'D MMM',
  'zh-CN': 'M月D日',
  'zh-TW': 'M月D日',
};

/** A day of the stay, given as "YYYY-MM-DD". */
export const formatShortDay = (day: string) =>
  formatDate(day, shortDateFormatsByLocale[culture.fullLocale] ?? 'll');
