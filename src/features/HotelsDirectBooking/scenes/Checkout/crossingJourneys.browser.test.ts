import { fillIn } from '@preview/browserTests/fillIn';
import { openPreview } from '@preview/browserTests/openPreview';
import { card, guest } from '@/testing/sampleEntries';

test('the hotel that is booked is the one on show, while the pages of another one are being removed', async () => {
  const { page, errors } = await openPreview({
    screen: 'HDBHotelDetails',
    properties: { hotelid: '27544008003' },
  });
  // Two hotels' pages are there at once: a press must not be meant for the one that is just being covered.
  const selectAt = (name: string) =>
    page
      .getByRole('region', { name: 'HDBHotelDetails' })
      .filter({ has: page.getByRole('heading', { name }) })
      .getByRole('button', { name: 'Select' })
      .first();
  // A closed one is inert until it has been removed.
  const checkout = page.getByRole('region', { name: 'HDBCheckout' }).and(page.locator(':not([inert])'));
  await selectAt('Casa das Laranjeiras').waitFor();

  await page.getByRole('link', { name: 'Varanda do Farol' }).click();
  await selectAt('Varanda do Farol').waitFor();
  // Whatever opens sooner after another page counts as a double tap.
  await page.waitForTimeout(1000);
  await selectAt('Varanda do Farol').click();
  await checkout.getByText('Varanda do Farol').first().waitFor();
  await page.waitForTimeout(1000);
  // From here on it has to go fast.
  await checkout.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Leave' }).click();
  await page.evaluate("postMessage('back')");
  await selectAt('Casa das Laranjeiras').click();

  await fillIn(checkout, guest);
  await checkout.getByRole('button', { name: 'Next' }).click();
  await fillIn(checkout, card);
  // A press that follows another one too soon doesn't count.
  await page.waitForTimeout(2100);
  await checkout.getByRole('button', { name: 'Book now' }).click();
  const confirmation = page.getByRole('region', { name: 'HDBBookingConfirmation' });
  await confirmation.getByText('Your room is booked').waitFor();
  expect(await confirmation.getByText('Casa das Laranjeiras').count()).toBeGreaterThan(0);
  expect(errors).toEqual([]);
});
