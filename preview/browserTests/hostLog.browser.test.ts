/*
 * Posts an encoded mini event to the preview's page as a host message, and expects the log to show
 * its fields as readable text.
 */
import { encodeMiniEvent } from '@/analytics/schema/encode';
import { openPreview } from './openPreview';

test('the log shows what a mini event says', async () => {
  const { page } = await openPreview();
  // Wide enough for the panels: below 720 the page gives way to the app alone.
  await page.setViewportSize({ width: 1440, height: 900 });
  await page.goto(`${process.env.PREVIEW}/`);
  const log = page.getByRole('complementary').filter({ hasText: 'Sent to the host' });
  await log.waitFor();

  const name = 'hotel.HotelIdsDuplicationError';
  const bytes = encodeMiniEvent('hotel', 'HotelIdsDuplicationError', { searchId: 'search-7' });
  const entry = {
    module: 'CoreAnalyticsBridge',
    operation: 'logMiniEvent',
    args: [name, Buffer.from(bytes).toString('base64')],
  };
  await page.evaluate(`postMessage(${JSON.stringify({ hostLog: entry })})`);
  await log.getByText(name).click();
  await log.getByText('"searchId": "search-7"').waitFor();
});
