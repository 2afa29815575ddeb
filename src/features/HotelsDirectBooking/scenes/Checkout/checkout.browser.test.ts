import { fillIn, pay, pressLater } from '@preview/browserTests/checkoutForm';
import { openPreview } from '@preview/browserTests/openPreview';

test('a room is booked in two steps, in spite of a dearer price and a forgotten field', async () => {
  const { page, errors } = await openPreview({
    screen: 'HDBHotelDetails',
    // Its price rises as soon as a room has been chosen.
    properties: { hotelid: '27544008025' },
  });
  await page.getByRole('button', { name: 'Select' }).first().click();
  const checkout = page.getByRole('region', { name: 'HDBCheckout' });
  await page.getByRole('button', { name: 'Continue', exact: true }).click();

  const next = checkout.getByRole('button', { name: 'Next' });
  const bottomOf = async (element: Locator) => {
    const { y, height } = (await element.boundingBox())!;
    return y + height;
  };
  expect(await bottomOf(next)).toBeLessThan((await page.locator('#homeBar').boundingBox())!.y);
  await fillIn(checkout, { 'Mobile number': '7700900123', 'Last name': 'Smith', 'First name': 'Mary' });
  await next.click();
  await checkout.getByText('Please fill in: e-mail').waitFor();
  // The step moves to the field, above the banner and the price.
  await page.waitForTimeout(500);
  expect(await bottomOf(checkout.getByLabel('E-mail'))).toBeLessThan((await next.boundingBox())!.y);

  await fillIn(checkout, { 'E-mail': 'mary@post.example' });
  await pressLater(page, next);
  await pay(page, checkout);
  const confirmation = page.getByRole('region', { name: 'HDBBookingConfirmation' });
  await confirmation.getByText('Your room is booked').waitFor();
  expect(errors).toEqual([]);
});
