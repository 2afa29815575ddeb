import { culture } from '@/platform/culture';
import type { HotelPolicy } from '@/store/model/hotel';

const noticeKeys: readonly string[] = ['ImportantNoticeFromTheHotel', 'ImportantNoticeAboutTheCity'];

/** Notices are long and written by the hotel itself: a preview leaves them out, and only they are translated. */
export const isImportantNotice = ({ key }: HotelPolicy): boolean => noticeKeys.includes(key);

export const isTranslatable = (policy: HotelPolicy): boolean =>
  isImportantNotice(policy) &&
  policy.needTranslation === true &&
  !policy.translated &&
  Boolean(policy.locale) &&
  policy.locale !== culture.fullLocale;
