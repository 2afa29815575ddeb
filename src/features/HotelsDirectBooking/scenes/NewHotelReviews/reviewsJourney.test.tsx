/*
 * Drives the reviews page as a traveller would, against the preview's back end: changeReplies
 * alters what it answers, and asked tells what was requested. The tests press, scroll and wait,
 * then compare the texts on the page, the requests and the store. The helpers press, scrollTo and
 * open end with a wait, so that what they set off can settle; a bare fireEvent leaves the wait to
 * the test. Timers are fake, so that a reply held back for ten seconds depends on the fake clock.
 */
import { reviewsInEnglish } from '@preview/backend/data/reviews';
import * as backend from '@preview/backend/router';
import { openings } from '@preview/openings';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { delay } from 'es-toolkit/promise/delay';
import { ActivityIndicator, ScrollView } from 'react-native';
import { NativeLinks } from '@/platform/host/NativeLinks';
import { NavigationBridge } from '@/platform/host/NavigationBridge';
import { hotelPoliciesPageKey, newHotelReviewsPageKey } from '@/platform/screenKeys';
import { setReviews } from '@/store/actions/reviews';
import type { AppliedReviewFilter, Review, ReviewsResults } from '@/store/model/reviews';
import { ask } from '@/testing/ask';
import { asked, changeReplies, openScreen } from '@/testing/openScreen';
import { wait } from '@/testing/wait';

// A fixed time keeps whatever depends on today's date the same in every run.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 1, 12) }));
afterEach(() => jest.useRealTimers());

/**
 * Where several buttons share a name, index picks one in the order of the page. Without a match
 * getAllByRole throws, so a missing button fails the test here.
 */
const press = async (name: string | RegExp, index = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name })[index]!);
  await wait(1000);
};
/**
 * Answers false instead of throwing when a text is missing, so that absence can be expected, too.
 * A string has to match the whole text, a pattern just a part.
 */
const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

const scrollTo = async (y: number) => {
  // The page is taken to be the first scroll view that listens to scrolling.
  const page = screen.UNSAFE_getAllByType(ScrollView).find(view => view.props.onScroll)!;
  fireEvent.scroll(page, {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 5000 },
      layoutMeasurement: { width: 390, height: 800 },
    },
  });
  await wait(1000);
};
/**
 * The end of the content: 4200 plus the 800 in view make 5000.
 */
const scrollToEnd = () => scrollTo(4200);

const open = async () => {
  const opened = await openScreen(newHotelReviewsPageKey);
  await wait(1000);
  return opened;
};

/** What each request wanted: "0 filter_locale=de". */
const wanted = () =>
  asked('reviews')
    .filter(({ query }) => query.has('offset'))
    .map(({ query }) => {
      // A missing and an empty parameter both count as no filters: JSON.parse would throw on an
      // empty string.
      const filters: AppliedReviewFilter[] = JSON.parse(query.get('filters') || '[]');
      // Groups without ids are left out, so a filter that was taken back reads like one never
      // chosen.
      const chosen = filters.filter(({ ids }) => ids.length > 0).map(({ type, ids }) => `${type}=${ids}`);
      return [query.get('offset'), ...chosen].join(' ');
    });

test('reviews are filtered, read to their end, and the hotel’s details get their first page back', async () => {
  const { store, close } = await open();
  await scrollToEnd();
  // The page opens with ten reviews, so the first request starts at offset 10.
  expect(wanted()).toEqual(['10']);

  // One tag more than the page shows at first.
  changeReplies('reviews', body => {
    const reply = body as ReviewsResults;
    const { values } = reply.filters!.find(({ type }) => type === 'tags')!;
    for (const id of ['Pool', 'Lift', 'Terrace']) values.push({ id, title: id, label: id, count: 2 });
    return reply;
  });
  await press('Language');
  // Screen readers come to the choices first: the page below them is out of reach.
  expect(shows('Mentioned by travellers')).toBe(false);
  await press('German');
  // Other filters start from offset 0 again.
  expect(wanted()).toEqual(['10', '0 filter_locale=de']);
  expect(shows('Une belle adresse')).toBe(false);

  // Terrace was added last, which puts it behind the fold until the tags are unfolded.
  expect(shows('Terrace')).toBe(false);
  await press('View more');
  await press('Terrace');
  // Another language starts with all tags: both changes make one request.
  await press('Language');
  await press('All languages');
  // The tag joins the German still in force. 'All languages' then empties the language and the
  // tags in separate dispatches, yet a single '0' follows.
  expect(wanted().slice(2)).toEqual(['0 filter_locale=de tags=Terrace', '0']);

  for (let page = 0; page < 8; page++) await scrollToEnd();
  expect(shows('That’s all')).toBe(true);
  const { results } = store.getState().hotelReviews;
  // Compared with the total that the back end names, so that a page left out or added twice would
  // be noticed.
  expect(results.reviews).toHaveLength(results.searchStatus!.total);

  const before = wanted().length;
  close();
  await wait(1000);
  // Closing asks for the first page without filters, which leaves ten reviews in the store however
  // many were read here.
  expect(wanted().slice(before)).toEqual(['0']);
  expect(store.getState().hotelReviews.results.reviews).toHaveLength(10);
});

test('the tabs lead to where each partner’s reviews begin, and follow the scrolling', async () => {
  const jump = jest.spyOn(ScrollView.prototype as never as { scrollTo(): void }, 'scrollTo');
  await open();
  // Nothing is measured in tests, so the layout events that a phone would send are given by hand.
  const layOut = (text: string, layout: object) =>
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout } });
  layOut('Value for money', { height: 240 });
  layOut('Mentioned by travellers', { y: 1500.4 });
  const tab = (name: string) => screen.getByRole('button', { name });

  await press('Trip.com');
  // The target is the sum of the two layouts without its fraction: 240 + 1500.4 = 1740.4 becomes
  // 1740.
  expect(jump).toHaveBeenLastCalledWith({ y: 1740, animated: true });
  expect(tab('Trip.com')).toBeSelected();
  // One point above the target is still Tripadvisor's, the target itself is Trip.com's: a jump
  // ends where its own tab is selected.
  await scrollTo(1739);
  expect(tab('Tripadvisor')).toBeSelected();
  await scrollTo(1740);
  expect(tab('Trip.com')).toBeSelected();
});

test('a review has its answer, photos that open at the one pressed, and a “Helpful” that can be taken back', async () => {
  const push = jest.spyOn(NavigationBridge, 'push').mockReturnValue();
  const { store } = await open();
  // Those of Tripadvisor stand first, and are never filtered.
  const [ofTripadvisor] = store.getState().hotelReviews.results.reviews!;
  await press('With photos');
  const [review] = store.getState().hotelReviews.results.reviews!;
  expect([shows(review!.review!.text!), shows(/^Thank you for staying/)]).toEqual([true, true]);
  // The second photo has index 1, and the gallery gets all of the review's pictures along with it.
  fireEvent.press(screen.getAllByLabelText('Photo')[1]!);
  const images = review!.review!.images!.map(({ url }) => url);
  expect(push.mock.calls).toEqual([
    ['HDBGallery', expect.objectContaining({ images, initialRenderIndex: 1 }), expect.anything()],
  ]);

  // The first such button belongs to the first review on the page, which is Tripadvisor's. Its
  // votes are found by that review's id: 1 for the first press, 0 for the one that takes it back.
  await press('Helpful?');
  await press('Helpful');
  // The label loses its question mark with the vote, so that 'Helpful' is gone once the vote is
  // taken back.
  expect(shows('Helpful')).toBe(false);
  const votes = asked('reviews').filter(
    ({ query }) => query.get('partnerReviewId') === ofTripadvisor!.partnerReviewId,
  );
  expect(votes.map(({ query }) => query.get('operationType'))).toEqual(['1', '0']);

  const openUrl = jest.spyOn(NativeLinks, 'openUrl');
  fireEvent.press(screen.getByRole('link', { name: 'More reviews on Tripadvisor' }));
  await wait(0);
  expect(openUrl.mock.calls).toEqual([[ofTripadvisor!.link]]);
});

test('opened again right after filtering, the page has both partners’ reviews', async () => {
  const { store } = await open();
  await press('With photos');
  // The phone hasn't removed the first one yet.
  const hotelReviews = store.getState().hotelReviews.results;
  // The second opening is given the results as the filter left them, while the first page is still
  // mounted.
  await openScreen(newHotelReviewsPageKey, { hotelReviews, HDScrollPosition: 0 });
  expect([shows('TRIPADVISOR'), shows('TRIP.COM')]).toEqual([true, true]);
});

test('what was asked for when the page closed doesn’t come among what it shows when it is open again', async () => {
  // The journey is this page's, or it would end with the reviews.
  await openScreen(hotelPoliciesPageKey);
  const { close } = await open();
  await press('With photos');
  // Replies are held for ten seconds from here on: what closing asks for is still on its way when
  // the page opens again.
  changeReplies('reviews', reply => delay(10_000).then(() => reply));
  close();
  await wait(1000);
  changeReplies('reviews', reply => reply);
  const { store } = await open();
  // The filter of the earlier visit is gone.
  expect(screen.getAllByRole('button', { name: 'All' })[0]).toBeSelected();
  await press('With photos');
  const filtered = store.getState().hotelReviews.results;
  await wait(10_000);
  // Compares the object itself: a late reply written to the store would be noticed even if its
  // reviews were equal.
  expect(store.getState().hotelReviews.results).toBe(filtered);
});

test('what fails can be done again, and no review is lost', async () => {
  const { store, close } = await open();
  const reviews = () => store.getState().hotelReviews.results.reviews?.length;
  // Throwing in place of a reply makes the request fail.
  const lose = () => {
    throw new Error('The connection was lost');
  };

  changeReplies('reviews', lose);
  await press('With photos');
  // A filter whose reviews didn't come isn't left selected: the chips go back to match the reviews
  // that still stand.
  expect(screen.getAllByRole('button', { name: 'All' })[0]).toBeSelected();
  await scrollToEnd();
  // A failed page isn't taken for the end of the list, and the ten reviews stay.
  expect(shows('That’s all')).toBe(false);
  expect(reviews()).toBe(10);

  changeReplies('reviews', body => body);
  await press('Try again');
  // The ten that stayed and ten from the page that was asked for again.
  expect(reviews()).toBe(20);
  await press('With photos');
  // The failed try left no choice behind, so the same press chooses the filter instead of taking
  // it back.
  expect(wanted().at(-1)).toBe('0 image=1');

  changeReplies('reviews', lose);
  close();
  await wait(1000);
  // The first page that closing asks for is lost here, and the store still holds ten reviews.
  expect(reviews()).toBe(10);
});

test('pages without anything to see are passed over, but not for ever', async () => {
  await open();
  // Ten reviews of 'h_vs', which is Tripadvisor: they give Trip.com's list nothing to show.
  const ofOtherPartner = Array.from({ length: 10 }, () => ({ reviewId: '7', partner: 'h_vs' }));
  /** The other partner's reviews alone, up to an offset. Neither partner's ever end. */
  const hideUntil = (end: number) =>
    changeReplies('reviews', body => {
      const reply = body as ReviewsResults;
      // The latest request is the one being answered. With an end of 30, offsets 10 and 20 bring
      // nothing to see, and 30 does.
      const isHidden = Number(asked('reviews').at(-1)!.query.get('offset')) < end;
      const reviews = isHidden ? ofOtherPartner : reply.reviews;
      return { ...reply, reviews, searchStatus: { completed: false } };
    });

  hideUntil(30);
  await scrollToEnd();
  // One scroll leads to three requests: a reply without anything to show is followed by the next
  // page.
  expect(wanted()).toEqual(['10', '20', '30']);

  // No offset reaches infinity, so every reply from here on is without anything to see.
  hideUntil(Number.POSITIVE_INFINITY);
  await press('Quiet');
  await wait(1000);
  // The page gives up by itself, as no reply says that the reviews are complete. After that,
  // scrolling asks for nothing more.
  expect(shows('That’s all')).toBe(true);
  const { length } = wanted();
  await scrollToEnd();
  expect(wanted()).toHaveLength(length);
});

test('what a reply leaves out is not missed', async () => {
  const given = await openings[newHotelReviewsPageKey](ask);
  // Three things are left out of the opening data: the partners in the status, the values of the
  // filter groups and the hotel's id in each review.
  const { reviewPartner: _, ...searchStatus } = given.hotelReviews.searchStatus!;
  const filters = given.hotelReviews.filters?.map(({ type, title }) => ({ type, title })) as [];
  const reviews = given.hotelReviews.reviews?.map(({ hotelId: _, ...review }) => review);
  const hotelReviews = { ...given.hotelReviews, searchStatus, filters, reviews };
  // The results stand in the opening data twice, at its top and in prevState, so both are
  // replaced.
  const held = { ...given.prevState!.hotelReviews!, results: hotelReviews };
  const prevState = { ...given.prevState, hotelReviews: held };
  await openScreen(newHotelReviewsPageKey, { ...given, hotelReviews, prevState });
  await wait(1000);
  // Both lists appear without the partners in the status, while tags without values bring no
  // heading.
  expect([shows('TRIPADVISOR'), shows('TRIP.COM'), shows('Mentioned by travellers')]).toEqual([
    true,
    true,
    false,
  ]);
  await scrollToEnd();
  expect(wanted()).toEqual(['10']);

  fireEvent.press(screen.getAllByText('Helpful?')[0]!);
  await wait(1000);
  // A review without a hotel's id is voted on with the one from the query parameters.
  expect(asked('reviews').at(-1)?.query.get('hotelId')).toBe(given.prevState?.queryParameters?.hotelId);
});

test('a translation gives way to the next one, and its link says so', async () => {
  const { store } = await open();
  const foreign = store
    .getState()
    .hotelReviews.results.reviews!.filter(review => review.isNeedMachineTranslation);
  // Pairs each title with the English one from the preview's data, to tell which of the two the
  // page shows.
  const [first, second] = foreign.map(({ review }) => ({
    original: review!.title!,
    translation: reviewsInEnglish[review!.title!]!.title,
  }));
  /** The titles and links of both, as they stand on the page. */
  const shown = () => [
    ...[first, second].map(texts => (shows(texts!.translation) ? 'translation' : 'original')),
    ...screen
      .getAllByRole('button', { name: /^(Translate|See original)$/ })
      .slice(0, 2)
      .map(link => link.props.accessibilityLabel),
  ];

  // Spied on but not replaced: it still answers, and its address tells the languages.
  const handle = jest.spyOn(backend, 'handle');
  await press('Translate', 0);
  expect(shown()).toEqual(['translation', 'original', 'See original', 'Translate']);
  // Into the traveller’s language, from the guest’s.
  expect(handle.mock.lastCall![0].address).toMatch(/\/en-GB\/es-ES$/);
  // The first link reads 'See original' by now, so index 0 among those that read 'Translate' is
  // the second review's.
  await press('Translate', 0);
  expect(shown()).toEqual(['original', 'translation', 'Translate', 'See original']);

  await press('See original');
  expect(shown()).toEqual(['original', 'original', 'Translate', 'Translate']);
  await press('Translate', 1);
  expect(shown()).toEqual(['original', 'translation', 'Translate', 'See original']);
  // Three presses on 'Translate' made two requests: the second review's translation was still held
  // and is shown again without asking.
  expect(asked('translations')).toHaveLength(2);

  changeReplies('translations', () => ({ error: 'No translation' }));
  await press('Translate', 0);
  expect(shown()).toEqual(['original', 'original', 'Translate', 'Translate']);
  // The first review's translation had given way to the second's, so it is asked for anew. The
  // request fails, and both reviews stand in the original.
  expect(asked('translations')).toHaveLength(3);
});

describe('opened before there are reviews', () => {
  const isWaiting = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;

  const withoutReviews = async () => {
    const given = await openings[newHotelReviewsPageKey](ask);
    // Without hotelReviews in prevState the store isn't given any at the start. They are returned
    // as late, for a test to dispatch when it wants them to come.
    const { hotelReviews, ...prevState } = given.prevState ?? {};
    const opened = await openScreen(newHotelReviewsPageKey, {
      ...given,
      hotelReviews: {
        reviews: [],
        searchStatus: { completed: true, total: 0, totalDesc: '', reviewPartner: [] },
      },
      prevState,
    });
    await wait(1000);
    return { ...opened, late: hotelReviews!.results };
  };

  test('the page takes the first that come, and keeps its lists from then on', async () => {
    const { store, late } = await withoutReviews();
    // The opening data claims to be complete with a total of 0, and the page waits all the same.
    expect(isWaiting()).toBe(true);
    const from = (partner: string): ReviewsResults => ({
      ...late,
      reviews: late.reviews?.filter((review: Review) => review.partner === partner),
    });
    act(() => void store.dispatch(setReviews(late)));
    expect([shows('TRIPADVISOR'), shows('TRIP.COM')]).toEqual([true, true]);
    // Results with Trip.com's reviews alone don't take Tripadvisor's list away once it has been
    // shown.
    act(() => void store.dispatch(setReviews(from('d_ct'))));
    expect([shows('TRIPADVISOR'), shows('TRIP.COM')]).toEqual([true, true]);
  });

  test('without any, title and rating stand alone', async () => {
    const { store, close } = await withoutReviews();
    // An answer without reviews or status ends the waiting, too.
    act(() => void store.dispatch(setReviews({})));
    await scrollToEnd();
    expect([shows('Value for money'), shows('That’s all'), isWaiting()]).toEqual([true, false, false]);
    close();
    // With no reviews, neither scrolling to the end nor closing has asked for any.
    expect(asked('reviews')).toEqual([]);
  });
});
