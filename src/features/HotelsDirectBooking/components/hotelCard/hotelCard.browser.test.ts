/*
 * Opens the day view in a narrow window with a slow search, and compares the first card's height
 * while its price loads with that afterwards.
 */
import { openPreview } from '@preview/browserTests/openPreview';

test('on a small phone a card stays as high as it is when its price is final', async () => {
  const { page } = await openPreview(
    {
      screen: 'HotelsDayView',
      properties: { placeid: '27544008', placename: 'Lisbon', guests: '2', rooms: '1' },
      trouble: { search: 'slow' },
    },
    { width: 320, height: 640 },
  );
  const card = page.getByTestId('hdb_search_result_card_0');
  const spinner = card.getByTestId('price-spinner');
  // The first height counts only while the spinner is there.
  await spinner.waitFor();
  const before = await card.boundingBox();
  await spinner.waitFor({ state: 'detached' });
  expect((await card.boundingBox())?.height).toBe(before?.height);
});
