/*
 * Drives the preview in a real browser: the app alone, the page that frames it, and how both treat
 * addresses, history and other hosts. `openPreview` opens a new page at the app for each case, and
 * some tests then send that page elsewhere, reading the server's address from `PREVIEW`. Steps
 * wait for elements or addresses instead of fixed times, so a slow answer delays a test without
 * failing it until the patience runs out.
 */
import { openPreview } from './openPreview';

test('a search on the home page opens the results, a reload opens them again, and the back button leaves them', async () => {
  const { page, errors } = await openPreview();
  const results = page.getByRole('region', { name: 'HotelsDayView' });
  const firstHotel = results.getByText('Quinta do Miradouro').first();

  await page.getByRole('button', { name: 'Search' }).click();
  await firstHotel.waitFor();
  await page.reload();
  await firstHotel.waitFor();

  // The message goes to the app's own window and stands for the phone's back button. The wait
  // below is for `detached`, so results that were merely hidden would not pass.
  await page.evaluate("postMessage('back')");
  await results.waitFor({ state: 'detached' });
  expect(await page.getByRole('button', { name: 'Search' }).isVisible()).toBe(true);
  expect(errors).toEqual([]);
});

test('the page around the phone keeps its settings and the opened page in the address', async () => {
  const { page } = await openPreview();
  await page.setViewportSize({ width: 1440, height: 900 });
  await page.goto(`${process.env.PREVIEW}/?appearance=dark`);
  const app = page.frameLocator('[title="The app"]');
  // Fires the event on the element itself, so the button needs neither to be in view nor to be
  // free of anything lying over it.
  await app.getByRole('button', { name: 'CodeLabScreen' }).dispatchEvent('click');
  await page.waitForURL(/appearance=dark&screen=CodeLabScreen/);

  await page.getByRole('button', { name: 'iOS' }).click();
  // `os` stands before `appearance` although it was chosen last: the address follows a fixed
  // order, not the order of the choices.
  await page.waitForURL(/os=iOS&appearance=dark&screen=CodeLabScreen/);
  await app.getByRole('region', { name: 'CodeLabScreen' }).waitFor();
});

test('the browser’s way back closes one page after the other, and leaves the preview from the home page', async () => {
  const { page } = await openPreview();
  // High enough for a frame in its own size: in a smaller one, the driver presses beside the buttons.
  await page.setViewportSize({ width: 1440, height: 1000 });
  // `openPreview` has already been to `/app?`, so that entry lies before the preview in the
  // history. Search and details add one each, and the three steps back lead to the results, to the
  // home page and then to `/app?`.
  await page.goto(`${process.env.PREVIEW}/`);
  const app = page.frameLocator('[title="The app"]');
  const results = app.getByRole('region', { name: 'HotelsDayView' });
  const details = app.getByRole('region', { name: 'HDBHotelDetails' });
  await app.getByRole('button', { name: 'Search' }).click();
  await results.getByText('Quinta do Miradouro').first().click();
  await details.waitFor();

  await page.goBack();
  await details.waitFor({ state: 'detached' });
  expect(await results.isVisible()).toBe(true);
  await page.goBack();
  await results.waitFor({ state: 'detached' });
  expect(await app.getByRole('button', { name: 'Search' }).isVisible()).toBe(true);
  await page.goBack();
  await page.waitForURL('**/app?');
});

test('an iPhone’s own way to share is told in its place', async () => {
  const { page } = await openPreview({ os: 'iOS', screen: 'HDBHotelDetails', sample: true });
  await page.getByTestId('ShareButton').click();
  // The text is looked for inside the dialog, so the same id elsewhere on the page doesn't satisfy
  // the wait.
  await page.getByRole('alertdialog').getByText('hotelid=27544008001').waitFor();
});

test('the design gallery’s places aren’t offered by the real search', async () => {
  const { page } = await openPreview({
    screen: 'DesignGallery',
    properties: { section: 'Search for a destination' },
  });
  await page
    .getByText(/^Sant Pere/)
    .first()
    .click();
  // `getItem` gives null only for a key that was never written or was removed; even an empty list
  // of searches would be a string and fail here.
  expect(await page.evaluate('localStorage.getItem("HotelsDayViewRecentSearches")')).toBeNull();
});

test('another device opens it by this machine’s address, where browsers offer less than at localhost', async () => {
  const { page } = await openPreview();
  // Browsers treat localhost as a secure context even over plain HTTP, but not this address, so
  // APIs kept for secure contexts are absent here.
  const address = process.env.PREVIEW!.replace('localhost', '0.0.0.0');
  await page.goto(`${address}/app?screen=HDBHotelDetails&sample`);
  await page.getByRole('heading', { name: 'Good to know' }).waitFor();
});

test('another website gets neither the source nor its changes', async () => {
  const { page } = await openPreview();
  // Both attempts resolve with a word on failure too, as a rejection would end `Promise.all`
  // without telling how the other one went.
  const read = (host: string) =>
    page.evaluate(`Promise.all([
      new Promise(resolve => {
        const script = document.createElement('script');
        script.onload = () => resolve('script');
        script.onerror = () => resolve('no script');
        script.src = 'http://${host}/preview/browser/element.bundle?platform=web&modulesOnly=true&runModule=false';
        document.body.append(script);
      }),
      new Promise(resolve => {
        const socket = new WebSocket('ws://${host}/hot');
        socket.onopen = () => resolve('socket');
        socket.onerror = () => resolve('no socket');
      }),
    ])`);
  const { host, port } = new URL(process.env.PREVIEW!);
  // The page's own host comes first as a control: it shows that script and socket do load, so the
  // refusals below come from the change of host and not from a wrong path.
  expect(await read(host)).toEqual(['script', 'socket']);
  expect(await read(`127.0.0.1:${port}`)).toEqual(['no script', 'no socket']);
});

test.each([
  ['HotelsDayView', 'map-window'],
  ['HDBHotelDetails', 'location-map'],
  ['HotelMapplus', 'HotelMapPlus_MapView'],
])('on %s the keyboard stops only at what has a name', async (screen, map) => {
  const { page } = await openPreview({ screen, sample: true });
  const pins = page.getByTestId(map).getByRole('button', { includeHidden: true });
  // Pins have to exist before the first Tab, or the round could end without having met them.
  // Hidden ones count, so being attached is enough.
  await pins.first().waitFor({ state: 'attached' });
  const names: string[] = [];
  while (names.length < 60) {
    await page.keyboard.press('Tab');
    // An empty string means that the focus rests on something with neither a label nor text. With
    // nothing focused, the body's whole text is taken, which does no harm to the check.
    names.push(await page.evaluate('document.activeElement.ariaLabel || document.activeElement.innerText'));
  }
  expect(names).not.toContain('');
});
