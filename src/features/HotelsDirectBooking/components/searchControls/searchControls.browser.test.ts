/*
 * Drives the hotel screen in a real browser and counts the searches that leave it. The first test
 * is one long journey: a place, dates, guests, then a reload, and after each step it looks only at
 * the searches added since. Its steps build on each other and can't be reordered. The others go
 * through the answers a device can give when asked for its position, and check that a place can
 * still be chosen.
 */
import { openPreview } from '@preview/browserTests/openPreview';
import type { Page, Request } from 'playwright-core';

/** Each search once: its polls go by the same correlation id, and further pages of hotels have an offset. */
const listenForSearches = (page: Page) => {
  // A poll with a known id overwrites its entry, and a `Map` keeps the entry's first place, so the
  // list stays in the order in which the searches began.
  const searches = new Map<string, Record<string, string>>();
  page.on('request', (request: Request) => {
    const { pathname, searchParams } = new URL(request.url());
    if (!pathname.endsWith('/search/') || searchParams.get('offset') !== '0') return;
    searches.set(request.headers().correlationid ?? '', Object.fromEntries(searchParams));
  });
  // Gives a function, so that each call lists what has been sent up to then.
  return () => [...searches.values()];
};

/**
 * The two seconds after the network falls silent give a surplus search time to show up, which
 * would then fail the comparison.
 */
const hasSettled = (page: Page) => page.waitForLoadState('networkidle').then(() => page.waitForTimeout(2000));

/** The day of the month after this one, so that it is on the calendar whatever today is. */
const nextMonth = (dayOfMonth: number) => {
  const today = new Date();
  // Month 12 runs over into January of the next year, so December needs no special case. Built in
  // UTC because `asText` and `spoken` read it in UTC; a local midnight could come out as the day
  // before.
  return new Date(Date.UTC(today.getFullYear(), today.getMonth() + 1, dayOfMonth));
};
const asText = (day: Date) => day.toISOString().slice(0, 10);
const spoken = (day: Date) =>
  day.toLocaleDateString('en-GB', { day: 'numeric', month: 'long', year: 'numeric', timeZone: 'UTC' });

test('each change of the search starts one search, and the last is offered again after a restart', async () => {
  const { page, errors } = await openPreview({ screen: 'HotelsDayView' });
  const searches = listenForSearches(page);
  // The last match is taken where several buttons share a name, as a single match is required for
  // a click.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const [checkin, checkout] = [nextMonth(12), nextMonth(15)];

  const destination = page.getByPlaceholder('Destination or hotel');
  await destination.pressSequentially('kyo');
  await destination.press('Enter');
  // The search key must neither clear the text nor start a new line in the multi-line input.
  expect(await destination.inputValue()).toBe('kyo');
  await press('Kyoto, Japan');
  await page.getByText('hotels in Kyoto').first().waitFor();
  await hasSettled(page);
  // A list of exactly one also proves that typing and the search key started no search of their
  // own.
  expect(searches()).toEqual([expect.objectContaining({ entityId: '27542908', adults: '2', rooms: '1' })]);

  await press(/^Check-in/);
  await press(new RegExp(spoken(checkin)));
  await press(new RegExp(spoken(checkout)));
  await press('Apply');
  await hasSettled(page);
  const stay = { checkin: asText(checkin), checkout: asText(checkout) };
  // Without the first search one is left: picking the two days sends nothing until "Apply" is
  // pressed.
  expect(searches().slice(1)).toEqual([expect.objectContaining({ entityId: '27542908', ...stay })]);

  await press(/^Adults: 2/);
  await press('Adults +');
  await press('Children +');
  await page.getByText('How old are the children?').waitFor();
  await press('Apply');
  await hasSettled(page);
  // The new child has no remembered age, so `addChild` gives it 0, and the search carries "0"
  // rather than an empty text.
  expect(searches().slice(2)).toEqual([
    expect.objectContaining({ ...stay, adults: '3', childrenAges: '0', rooms: '1' }),
  ]);

  await page.reload();
  await destination.waitFor();
  // Three adults and one child: the remembered search shows 4 guests.
  const recent = page.getByRole('button', { name: /Kyoto.*4/ });
  await recent.click();
  await page.getByText('hotels in Kyoto').first().waitFor();
  await hasSettled(page);
  // The reload itself added no search, and the press on the remembered one brings back dates and
  // guests together.
  expect(searches().slice(3)).toEqual([expect.objectContaining({ ...stay, adults: '3', childrenAges: '0' })]);
  expect(errors).toEqual([]);
});

test.each([
  ['UNKNOWN_ERROR', 'We can’t find your location right now', 'OK'],
  ['DENIED_ERROR_REQUIRE_RATIONALE', 'Allow the app to use your location', 'Open settings'],
  ['DENIED_ERROR', undefined, undefined],
] as const)('after %s the traveller can still choose a place', async (location, message, answer) => {
  const { page, toldToHost } = await openPreview({ screen: 'HotelsDayView', location });
  await page.getByText('Near me').click();
  if (message) {
    await page.getByText(message).waitFor();
    await page.getByRole('button', { name: answer, exact: true }).click();
  }
  // Compared in all three cases, so it also fails if the settings open without being asked for.
  expect((await toldToHost()).some(deed => deed.startsWith('openAppSettings'))).toBe(
    answer === 'Open settings',
  );
  await page.getByRole('button', { name: 'Marseille' }).click();
  await page.getByText('hotels in Marseille').first().waitFor();
});

test('a device that can’t tell its place isn’t asked for it', async () => {
  const { page } = await openPreview({ screen: 'HotelsDayView', location: 'NOT_SUPPORTED' });
  await page.getByRole('button', { name: 'Marseille' }).waitFor();
  expect(await page.getByText('Near me').count()).toBe(0);
});
