/*
 * Books a room in the preview, from the hotel's page through the checkout to the confirmation. The
 * two cases differ only in the last name typed into the form, so that name is what sets the course
 * of the booking.
 */
import { fillIn, pay } from '@preview/browserTests/checkoutForm';
import { openPreview } from '@preview/browserTests/openPreview';

test.each([
  ['its first check fails', 'Stumbling'],
  ['its submission takes longer than anybody waits for a reply', 'Late'],
])('a room is booked although %s', async (_, lastName) => {
  const { page } = await openPreview({
    screen: 'HDBHotelDetails',
    properties: { hotelid: '27544008004' },
  });
  await page.getByRole('button', { name: 'Select' }).first().click();
  const checkout = page.getByRole('region', { name: 'HDBCheckout' });
  await fillIn(checkout, {
    'Last name': lastName,
    'First name': 'Mary',
    'E-mail': 'mary@post.example',
    'Mobile number': '7700900123',
  });
  await checkout.getByRole('button', { name: 'Next' }).click();
  await pay(page, checkout);
  // This wait is the assertion: it throws if the text does not appear in time.
  await page.getByText('Your room is booked').waitFor();
});
