import path from 'node:path';
import type { Browser, Page, Route } from 'playwright-core';
import type { SearchResultHotel, SearchResultsResponse, SearchStatus } from '@/store/model/search';
import { handle } from '../preview/backend/router';

const HOTELS = 300;
/** About as far as a cheap phone lies behind the machine that runs this. */
const SLOWDOWN = 4;
const SCROLLED_POINTS = 25_000;
const POINTS_PER_FRAME = 50;
/** In milliseconds; at sixty frames a second this one has missed its turn. */
const SLOW_FRAME = 25;

const production = 'platform=web&dev=false&minify=true&lazy=false&resolver.os=android';
const cities = ['27544008', '27539793', '27539877'];
const search = `screen=HotelsDayView&prop.placeid=${cities[0]}&prop.checkindate=2027-06-12&prop.checkoutdate=2027-06-15&prop.guests=2&prop.rooms=1`;

/** The sample back end's answer, with all hotels of the city in one page. */
const answerFor = (city: string) => {
  const query = `entityId=${city}&checkin=2027-06-12&checkout=2027-06-15&adults=2&rooms=1&limit=${HOTELS}`;
  const address = `/v41/UK/en-GB/GBP/search/?${query}`;
  return handle({ address, origin: `${process.env.PREVIEW}/backend` }).body as SearchResultsResponse;
};

/** No sample city has as many hotels: the list goes on with those of others. */
const hotelsOfAllCities = () => cities.flatMap(city => answerFor(city).hotels ?? []).slice(0, HOTELS);

/** Gets the app's next search, to be answered when the measurement is ready for it. */
const nextSearch = (page: Page) =>
  new Promise<Route>(resolve => page.route('**/search/**', resolve, { times: 1 }));

const openSlowedPage = async (browser: Browser) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  page.setDefaultTimeout(60_000);
  page.on('pageerror', error => console.error(error));
  await page.addInitScript({ path: path.join(__dirname, 'watchPage.js') });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
};

const countSlowFrames = async (page: Page) => {
  const durations: number[] = await page.evaluate(`bench.scroll(${SCROLLED_POINTS}, ${POINTS_PER_FRAME})`);
  return durations.filter(duration => duration > SLOW_FRAME).length;
};

const openResults = async (browser: Browser) => {
  const page = await openSlowedPage(browser);
  await page.route('**/app.bundle?*', route =>
    route.continue({ url: `${process.env.PREVIEW}/preview/browser/app.bundle?${production}` }),
  );
  // Drawing the sample pictures would take the processor from the page.
  const picture = await page.request.get(answerFor(cities[0]!).hotels![0]!.images![0]!.replace('WxH', '732x280'));
  const body = await picture.body();
  await page.route('**/pictures/**', route => route.fulfill({ body, contentType: 'image/webp' }));
  return page;
};

/** Plain texts in the same kind of list: what scrolling costs before there is anything to draw. */
const slowFramesOfTexts = async (browser: Browser) => {
  const page = await openSlowedPage(browser);
  const script = `<script src="/bench/entries/texts.bundle?${production}"></script>`;
  const body = `<div id="list" style="display:flex;height:100vh"></div>${script}`;
  await page.route('**/texts', route => route.fulfill({ body, contentType: 'text/html' }));
  await page.goto(`${process.env.PREVIEW}/texts`);
  await page.getByText('Hotel 1').first().waitFor();
  const slowFrames = await countSlowFrames(page);
  await page.close();
  return slowFrames;
};

/** The results screen with a long list: a search that is polled, a poll with one other price, a press, scrolling. */
export const measureResultsList = async (browser: Browser) => {
  const answer = answerFor(cities[0]!);
  const hotels = hotelsOfAllCities();
  const reply = (status: SearchStatus['status'], hotels: SearchResultHotel[]) => ({
    json: { ...answer, hotels, searchStatus: { ...answer.searchStatus, status, firstPageStatus: 'COMPLETED' } },
  });
  const withNewPrice = hotels.with(1, { ...hotels[1]!, price: '£1' });

  const page = await openResults(browser);
  const firstSearch = nextSearch(page);
  await page.goto(`${process.env.PREVIEW}/app?${search}`);
  const first = await firstSearch;
  const firstPoll = nextSearch(page);
  await first.fulfill(reply('PENDING', hotels));
  await page.getByTestId('hdb_search_result_card_1').waitFor();
  const firstCardMilliseconds: number = await page.evaluate('bench.firstCardMilliseconds()');

  const poll = await firstPoll;
  const lastPoll = nextSearch(page);
  await page.evaluate('bench.redrawnCards.clear()');
  await poll.fulfill(reply('PENDING', withNewPrice));
  await page.getByText('£1', { exact: true }).waitFor();
  const last = await lastPoll;
  const redrawnCards: number = await page.evaluate('bench.redrawnCards.size');
  await last.fulfill(reply('COMPLETED', withNewPrice));

  await page.getByLabel('Adults: 2').click();
  const oneMore = page.getByRole('button', { name: 'Adults +' });
  await oneMore.hover();
  await page.waitForTimeout(2000);
  await page.evaluate('bench.commits = 0');
  await oneMore.click();
  await page.waitForTimeout(1000);
  const commitsOfPress: number = await page.evaluate('bench.commits');
  await page.getByText('Cancel', { exact: true }).click();
  await page.waitForTimeout(1000);

  const slowFrames = await countSlowFrames(page);
  await page.close();
  return { firstCardMilliseconds, redrawnCards, commitsOfPress, slowFrames, slowFramesOfTexts: await slowFramesOfTexts(browser) };
};
