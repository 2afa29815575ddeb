import { openPreview } from '@preview/browserTests/openPreview';

test('from a search to a hotel, though the connection is lost at each step', async () => {
  // In a window this high a list draws a whole page without being scrolled. Chromium is idle only a while after the
  // wheel, and lists wait for that to draw more: on a busy machine they would never come to their end.
  const { page } = await openPreview({ screen: 'HotelsDayView' }, { width: 390, height: 2000 });
  const lose = (requests: RegExp) => page.route(requests, route => route.abort());
  const recover = () => page.unrouteAll();
  const press = (name: string) => page.getByRole('button', { name }).filter({ visible: true }).last().click();
  const cardsOf = (name: string) => page.getByRole('region', { name }).getByTestId('touchableCard');
  const scrollUntil = async (awaited: string, isDone: () => boolean | Promise<boolean>) => {
    await page.mouse.move(200, 500);
    for (let round = 0; !(await isDone()); round += 1) {
      if (round === 20) throw new Error(`However far the list is scrolled, ${awaited} doesn’t come`);
      await page.mouse.wheel(0, -5000);
      await page.waitForTimeout(500);
      await page.mouse.wheel(0, 5000);
      await page.waitForTimeout(2500);
    }
  };

  // All of the text: a later request would take back what an earlier one lost.
  const isForText = /autoSuggest.*=lis&/;
  await lose(/autoSuggest/);
  const lostText = page.waitForEvent('requestfailed', request => isForText.test(request.url()));
  await page.getByPlaceholder('Destination or hotel').pressSequentially('lis');
  await lostText;
  await recover();
  await press('Search again');

  await lose(/search\//);
  await press('Lisbon, Portugal');
  await press('OK');
  await recover();

  // A further page: the hotels stay, and the next scroll asks for it again.
  const furtherPage = /search\/.*offset=[1-9]/;
  await lose(furtherPage);
  await press('Search again');
  const ok = page.getByRole('button', { name: 'OK', exact: true }).filter({ visible: true });
  await scrollUntil('the alert for the lost page', async () => (await ok.count()) > 0);
  await recover();
  let hasFurtherPage = false;
  page.on('response', response => {
    hasFurtherPage ||= furtherPage.test(response.url()) && response.ok();
  });
  await press('OK');
  await scrollUntil('a further page', () => hasFurtherPage);

  // The first prices of the hotels viewed are there, the rest of them isn't.
  await lose(/multiHotels/);
  await page.route(/multiHotels/, route => route.continue(), { times: 1 });
  await press('Hotels you’ve viewed');
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.waitFor();
  await recover();
  await tryAgain.press('Enter');
  await tryAgain.waitFor({ state: 'detached' });
  await cardsOf('HotelsBrowsed').last().press('Enter');
  await page.getByRole('heading', { name: 'Good to know' }).waitFor();
});
