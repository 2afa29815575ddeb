import { openPreview } from './openPreview';

test('a registered screen is drawn by the bundle', async () => {
  const { page, errors } = await openPreview({ screen: 'CodeLabScreen' });
  await page.getByRole('region', { name: 'CodeLabScreen' }).waitFor();
  expect(await page.getByText('isn’t built yet').count()).toBe(0);
  expect(errors).toEqual([]);
});

test('the home page hands a deep link over as texts, and the host’s back button returns to it', async () => {
  const { page } = await openPreview();
  await page.getByLabel('Hotel number').fill('27544008007');
  await page.getByRole('button', { name: 'Show hotel' }).click();
  const hotel = page.getByRole('region', { name: 'HDBHotelDetails' });
  await hotel.waitFor();

  await page.evaluate("postMessage('back')");
  await hotel.waitFor({ state: 'detached' });
  expect(await page.getByRole('button', { name: 'Show hotel' }).isVisible()).toBe(true);
});

test('the page around the phone keeps its settings in the address', async () => {
  const { page } = await openPreview();
  await page.setViewportSize({ width: 1440, height: 900 });
  await page.goto(`${process.env.PREVIEW}/?appearance=dark`);
  await page.getByRole('button', { name: 'iOS' }).click();
  await page.waitForURL(/appearance=dark/);
  expect(new URL(page.url()).searchParams.get('os')).toBe('iOS');
  expect(await page.getByTitle('The app').getAttribute('src')).toContain('os=iOS&appearance=dark');
});
