import { openPreview } from '@preview/browserTests/openPreview';

test('from a search to a hotel, though the connection is lost at each step', async () => {
  const { page } = await openPreview({ screen: 'HotelsDayView' });
  const lose = (endpoint: string) => page.route(`**/${endpoint}**`, route => route.abort());
  const recover = () => page.unrouteAll();
  const press = (name: string) => page.getByRole('button', { name }).filter({ visible: true }).last().click();
  const cardsOf = (name: string) => page.getByRole('region', { name }).getByTestId('touchableCard');
  const scrollUntil = async (isDone: () => boolean | Promise<boolean>) => {
    await page.mouse.move(200, 500);
    while (!(await isDone())) {
      await page.mouse.wheel(0, -300);
      await page.waitForTimeout(200);
      await page.mouse.wheel(0, 1500);
      // Chromium is idle only a while after the wheel, and the lists wait for that to draw more.
      await page.waitForTimeout(1500);
    }
  };
  const isOffered = (name: string) => async () =>
    (await page.getByRole('button', { name, exact: true }).filter({ visible: true }).count()) > 0;

  await lose('autoSuggest');
  await page.getByPlaceholder('Destination or hotel').pressSequentially('lis');
  await page.getByText('You seem to be offline').waitFor();
  await recover();
  await press('Search again');

  await lose('search/');
  await press('Lisbon, Portugal');
  await press('OK');
  await recover();
  await press('Search again');
  await cardsOf('HotelsDayView').first().waitFor();

  // A further page: the hotels stay, and the next scroll asks for it again.
  await page.waitForLoadState('networkidle');
  await lose('search/');
  await scrollUntil(isOffered('OK'));
  await recover();
  await press('OK');
  let hasNextPage = false;
  page.on('response', response => {
    hasNextPage ||= /search\/.*offset=[1-9]/.test(response.url()) && response.ok();
  });
  await scrollUntil(() => hasNextPage);

  // The first prices of the hotels viewed are there, the rest of them isn't.
  await press('Hotels you’ve viewed');
  await cardsOf('HotelsBrowsed').first().waitFor();
  await lose('multiHotels');
  await scrollUntil(isOffered('Try again'));
  await recover();
  // With a key: the list still moves, and would take a click for a finger that stops it.
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.press('Enter');
  await tryAgain.waitFor({ state: 'detached' });
  await cardsOf('HotelsBrowsed').last().press('Enter');
  await page.getByRole('heading', { name: 'Good to know' }).waitFor();
});
