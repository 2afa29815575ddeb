import { openPreview } from './openPreview';

const lisbon = {
  placeid: '27544008',
  placename: 'Lisbon',
  checkindate: '2027-06-12',
  checkoutdate: '2027-06-15',
  guests: '2',
  rooms: '1',
};

/** The search that hides hotels until it knows all prices. */
const veiled = { HotelsSearchPerformanceImprovementV2IOS: 'A' };

test.each([
  ['with the way to flights above it', { iOS_HotelsToFlights_DayView_Crosslink: true }],
  ['with the filters below it', { HotelDayviewFilterMapEntryOnIOS: true }],
])('while prices are looked up the summary stays clear, %s', async (_, flags) => {
  const { page } = await openPreview({
    os: 'iOS',
    screen: 'HotelsDayView',
    properties: lisbon,
    flags: { ...veiled, ...flags },
    trouble: { search: 'slow' },
  });
  const explain = page.getByRole('button', { name: 'About these results' });
  await explain.waitFor();
  await explain.click({ trial: true, timeout: 1000 });
  expect(await page.getByText('Searching Booking.com').count()).toBe(1);
});

test('a hotel answers a finger on its photo as a whole', async () => {
  const { page } = await openPreview({ screen: 'HotelsDayView', properties: lisbon });
  // Waits until nothing covers the photo any more.
  await page
    .getByTestId('touchableCard')
    .first()
    .hover({ position: { x: 180, y: 60 } });
  await page.mouse.down();
  await page.waitForFunction(
    'getComputedStyle(document.querySelector("[data-testid=touchableCard]")).opacity === "0.6"',
    undefined,
    { timeout: 2000 },
  );
});
