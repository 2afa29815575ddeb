import { fillIn } from '@preview/browserTests/fillIn';
import { openPreview } from '@preview/browserTests/openPreview';
import { card, guest } from '@/testing/sampleEntries';

test('the hotel that is booked is the one on show, while the pages of another one are being removed', async () => {
  const { page, errors } = await openPreview({
    screen: 'HDBHotelDetails',
    properties: { hotelid: '27544008003' },
  });
  const details = page.getByRole('region', { name: 'HDBHotelDetails' });
  const checkout = page.getByRole('region', { name: 'HDBCheckout' });
  const select = details.getByRole('button', { name: 'Select' }).first();
  await select.waitFor();

  await details.getByRole('link', { name: 'Varanda do Farol' }).click();
  await details.getByRole('heading', { name: 'Varanda do Farol' }).first().waitFor();
  await select.click();
  await checkout.getByText('Varanda do Farol').first().waitFor();
  // Whatever opens sooner counts as a double tap. From here on it has to go fast.
  await page.waitForTimeout(1000);
  await checkout.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Leave' }).click();
  await page.evaluate("postMessage('back')");
  await details.getByRole('heading', { name: 'Casa das Laranjeiras' }).first().waitFor();
  await select.click();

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
