/*
 * Checks how a locale shapes the calendar's texts: the day its weeks begin on, the heading of a
 * month and the date that is read out. One day, 12 June 2030, serves all locales, so the rows
 * differ by language alone.
 */
import { dateFormatter } from '@/platform/dateFormatter';
import { createCalendarTexts } from './calendarTexts';

const june = Date.UTC(2030, 5, 12);

test.each([
  ['en-GB', 1, 'June 2030', 'Wednesday, 12 June 2030'],
  ['en-US', 0, 'June 2030', 'Wednesday, June 12, 2030'],
  ['en-IN', 0, 'June 2030', 'Wednesday, June 12, 2030'],
  ['es-ES', 1, 'Junio de 2030', 'miércoles, 12 de junio de 2030'],
  ['ja-JP', 0, '2030年6月', '水曜日, 2030年6月12日'],
  ['zh-HK', 0, '2030年6月', '星期三, 2030年6月12日'],
  ['ko-KR', 0, '2030년 6월', '수요일, 2030년 6월 12일'],
  ['hu-HU', 1, '2030. június', 'szerda, 2030. június 12.'],
  ['ru-RU', 1, 'Июнь 2030 г.', 'среда, 12 июня 2030 г.'],
  ['fi-FI', 1, 'Kesäkuu 2030', 'keskiviikko, 12. kesäkuuta 2030'],
  ['vi-VN', 1, 'Tháng 6 năm 2030', 'thứ tư, 12 tháng 6 năm 2030'],
  ['ar-AE', 6, 'يونيو 2030', 'الأربعاء, 12 يونيو 2030'],
])('%s: weeks begin on day %i, a month reads "%s"', (locale, firstWeekday, month, day) => {
  // Stands for the language of all other dates. "zh-HK" falls back on it; the other rows show that
  // they don't.
  jest.spyOn(dateFormatter, 'getLocale').mockReturnValue('zh-tw');
  const texts = createCalendarTexts(locale);
  expect(texts.firstWeekday).toBe(firstWeekday);
  expect(texts.month(june)).toBe(month);
  expect(texts.day(june)).toBe(day);
});

test('names the weekdays in the order of the language', () => {
  expect(createCalendarTexts('en-GB').weekdays).toEqual(['Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa', 'Su']);
});
