/*
 * Leafs through the sample gallery in a browser, in both reading directions, then turns the window
 * and picks a thumbnail. The helpers wait for what the page shows, since scrolling takes time to
 * settle.
 */
import { openPreview } from '@preview/browserTests/openPreview';

test.each(['ltr', 'rtl'] as const)(
  '%s: thumbnails go along with the photos, and both stay when the phone is turned',
  async direction => {
    const { page, errors } = await openPreview({ screen: 'HDBGallery', sample: true, direction });
    // The slash keeps 1 from matching a name such as 10/12.
    const nameOf = (photo: number) => new RegExp(`^${photo}/`);
    const photoComes = (photo: number) => page.getByText(nameOf(photo)).waitFor();
    const leafTo = async (photo: number) => {
      const [large, small] = [0, 1].map(place => page.getByLabel(nameOf(photo)).nth(place));
      // Until the next photo is drawn, its thumbnail is the only one of the name.
      await small!.waitFor({ state: 'attached' });
      await large!.scrollIntoViewIfNeeded();
      await photoComes(photo);
    };
    const thumbnail = (photo: number) => page.getByRole('button', { name: nameOf(photo) });
    // Looks again every 100 ms until the whole width is in view; if it never is, the test's time
    // limit ends the wait.
    const thumbnailComes = async (photo: number) => {
      const { x, width } = (await thumbnail(photo).boundingBox())!;
      if (x >= 0 && x + width <= page.viewportSize()!.width) return;
      await page.waitForTimeout(100);
      await thumbnailComes(photo);
    };

    await photoComes(1);
    for (const photo of [2, 3, 4, 5, 6, 7]) await leafTo(photo);
    await thumbnailComes(7);

    await page.setViewportSize({ width: 844, height: 390 });
    // Leaves time for a late jump after the turn, which the checks below would otherwise miss.
    await page.waitForTimeout(1000);
    await photoComes(7);
    await thumbnailComes(7);

    await thumbnail(9).click();
    await photoComes(9);
    expect(errors).toEqual([]);
  },
);
