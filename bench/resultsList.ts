import type { Browser, Page, Route } from 'playwright-core';
import type { SearchResultHotel, SearchResultsResponse, SearchStatus } from '@/store/model/search';
import { handle } from '../preview/backend/router';
import { newPhonePage, OPENINGS, openScreen, production, resultsLink, slowDown, stay } from './phonePage';

/** What the app asks for at once. */
const FIRST_PAGE = 15;
/** For scrolling. */
const HOTELS = 300;
const SCROLLED_POINTS = 25_000;
const POINTS_PER_FRAME = 50;
/** In milliseconds. At sixty frames a second the next one has been missed by then. */
const SLOW_FRAME = 25;

const cities = ['27544008', '27539793', '27539877'] as const;

/** What the sample back end finds in a city, in one page. */
const resultsIn = (city: string) => {
  const query = new URLSearchParams({ ...stay, entityId: city, limit: String(HOTELS) });
  const address = `/v41/UK/en-GB/GBP/search/?${query}`;
  return handle({ address, origin: `${process.env.PREVIEW}/backend` }).body as SearchResultsResponse;
};

/** The app's next search, to be answered when the measurement is ready for it. */
const nextSearch = (page: Page) =>
  new Promise<Route>(resolve => page.route('**/search/**', resolve, { times: 1 }));

const answer = (search: Route, status: SearchStatus['status'], hotels: SearchResultHotel[]) => {
  const results = resultsIn(cities[0]);
  const searchStatus = { ...results.searchStatus, status, firstPageStatus: 'COMPLETED' };
  return search.fulfill({ json: { ...results, searchStatus, hotels } });
};

const newSlowPage = async (browser: Browser) => {
  const page = await newPhonePage(browser, 'watchPage.js');
  await slowDown(page);
  return page;
};

/** Opens the results screen up to its first hotels. The search goes on: its next poll waits to be answered. */
const openResults = async (browser: Browser, hotels: SearchResultHotel[]) => {
  const page = await newSlowPage(browser);
  // All hotels share one picture: drawing hundreds would take the processor from the page.
  const picture = `${process.env.PREVIEW}/backend/pictures/sea-${cities[0]}001_732x280.webp`;
  const response = await page.request.get(picture);
  await page.route('**/pictures/**', route => route.fulfill({ response }));

  const firstSearch = nextSearch(page);
  await openScreen(page, resultsLink(cities[0]));
  const search = await firstSearch;
  const poll = nextSearch(page);
  await answer(search, 'PENDING', hotels);
  // Looking for elements would take its share of the slowed processor.
  await page.waitForFunction('bench.firstCardAt', undefined, { polling: 200 });
  const firstCard: number = await page.evaluate('bench.firstCardMilliseconds()');
  return { page, poll, firstCard };
};

const commitsOfOneMoreGuest = async (page: Page): Promise<number> => {
  await page.getByLabel('Adults: 2').click();
  const oneMore = page.getByRole('button', { name: 'Adults +' });
  await oneMore.hover();
  await page.waitForTimeout(2000);
  await page.evaluate('bench.commits = 0');
  await oneMore.click();
  await page.waitForTimeout(1000);
  const commits: number = await page.evaluate('bench.commits');
  await page.getByText('Cancel', { exact: true }).click();
  await oneMore.waitFor({ state: 'hidden' });
  return commits;
};

const scroll = async (page: Page) => {
  const wholeWay = `bench.scroll(${SCROLLED_POINTS}, ${POINTS_PER_FRAME})`;
  // A browser compiles code while it first runs; a phone gets it compiled. So the second time counts.
  await page.evaluate(wholeWay);
  await page.waitForTimeout(1000);
  const durations: number[] = await page.evaluate(wholeWay);
  return {
    slowFrames: durations.filter(duration => duration > SLOW_FRAME).length,
    time: durations.reduce((sum, duration) => sum + duration, 0),
  };
};

/** The same kind of list with nothing but a text in each row. */
const scrollTexts = async (browser: Browser) => {
  const page = await newSlowPage(browser);
  const script = `<script src="/bench/entries/texts.bundle?${production}"></script>`;
  const body = `<div id="list" style="display:flex;height:100vh"></div>${script}`;
  await page.route('**/texts', route => route.fulfill({ body, contentType: 'text/html' }));
  await page.goto(`${process.env.PREVIEW}/texts`);
  await page.getByText('Hotel 1', { exact: true }).waitFor();
  const scrolling = await scroll(page);
  await page.close();
  return scrolling;
};

/** The results screen with a long list: its first hotels, a poll with one other price, a press, and scrolling. */
export const measureResultsList = async (browser: Browser) => {
  // No sample city has as many hotels: the list goes on with those of others.
  const hotels = cities.flatMap(city => resultsIn(city).hotels ?? []).slice(0, HOTELS);

  const firstPage = hotels.slice(0, FIRST_PAGE);
  let opened = await openResults(browser, firstPage);
  const firstCards = [opened.firstCard];
  while (firstCards.length < OPENINGS) {
    await opened.page.close();
    opened = await openResults(browser, firstPage);
    firstCards.push(opened.firstCard);
  }

  const { page } = opened;
  const poll = await opened.poll;
  const lastPoll = nextSearch(page);
  await page.evaluate('bench.redrawn.clear()');
  await answer(poll, 'PENDING', firstPage.with(1, { ...firstPage[1]!, price: '£1' }));
  await page.getByText('£1', { exact: true }).waitFor();
  const search = await lastPoll;
  const redrawnCards: number = await page.evaluate('bench.redrawn.size');
  await answer(search, 'COMPLETED', hotels);

  await page.waitForTimeout(1000);
  const scrolling = await scroll(page);
  const commitsOfPress = await commitsOfOneMoreGuest(page);
  await page.close();
  return {
    firstCard: Math.min(...firstCards),
    redrawnCards,
    commitsOfPress,
    scrolling,
    scrollingOfTexts: await scrollTexts(browser),
  };
};
