/*
 * Plays whole bookings in a browser preview, from the hotel's page to the confirmation. The first
 * test takes the detours a traveller may meet: a risen price and a missing field. The others go
 * straight through, each with a last name of its own, and count what was submitted.
 */
import { fillIn } from '@preview/browserTests/fillIn';
import { openPreview } from '@preview/browserTests/openPreview';
import type { Locator, Page } from 'playwright-core';
import { card, guest } from '@/testing/sampleEntries';

/** A press that follows another one too soon doesn't count. */
const pressLater = async (page: Page, button: Locator) => {
  // Long enough after the previous press for this one to count.
  await page.waitForTimeout(2100);
  await button.click();
};

/** Fills in the payment step and books, until the room is booked. */
const pay = async (page: Page, checkout: Locator) => {
  await fillIn(checkout, card);
  await pressLater(page, checkout.getByRole('button', { name: 'Book now' }));
  const confirmation = page.getByRole('region', { name: 'HDBBookingConfirmation' });
  await confirmation.getByText('Your room is booked').waitFor();
};

test('a room is booked in two steps, in spite of a dearer price and a forgotten field', async () => {
  const { page, errors } = await openPreview({
    screen: 'HDBHotelDetails',
    // Its price rises as soon as a room has been chosen.
    properties: { hotelid: '27544008025' },
  });
  await page.getByRole('button', { name: 'Select' }).first().click();
  const checkout = page.getByRole('region', { name: 'HDBCheckout' });
  // The price has risen since the choice, and the checkout only goes on once this is accepted.
  await page.getByRole('button', { name: 'Continue', exact: true }).click();

  const next = checkout.getByRole('button', { name: 'Next' });
  // The lower edge in page coordinates: y 700 and height 48 give 748. An element that isn't
  // visible has no box, and the test would fail here.
  const bottomOf = async (element: Locator) => {
    const { y, height } = (await element.boundingBox())!;
    return y + height;
  };
  // The button has to end above the home bar to be within reach.
  expect(await bottomOf(next)).toBeLessThan((await page.locator('#homeBar').boundingBox())!.y);
  // The e-mail is left out on purpose, for the message that is expected next.
  await fillIn(checkout, { 'Mobile number': '7700900123', 'Last name': 'Smith', 'First name': 'Mary' });
  await next.click();
  await checkout.getByText('Please fill in: e-mail').waitFor();
  // The step moves to the field, above the banner and the price.
  await page.waitForTimeout(500);
  expect(await bottomOf(checkout.getByLabel('E-mail'))).toBeLessThan((await next.boundingBox())!.y);

  await fillIn(checkout, { 'E-mail': 'mary@post.example' });
  // The first press on this button was only moments ago, so a plain click could be ignored.
  await pressLater(page, next);
  await pay(page, checkout);
  expect(errors).toEqual([]);
});

// The sentence goes into the test's name. The last name is all that differs between the bookings.
test.each([
  ['its first check fails', 'Stumbling'],
  ['nobody waits so long for the reply to its submission', 'Late'],
  ['its submission is called a failure before it is there', 'Falling'],
  ['nobody waits so long until the bank’s answer has arrived', 'Hesitant'],
])('a room is booked although %s', async (_, lastName) => {
  const { page } = await openPreview({
    screen: 'HDBHotelDetails',
    properties: { hotelid: '27544008004' },
  });
  const submissions: string[] = [];
  // Listens before the checkout opens, so that no PUT request is missed.
  page.on('request', request => request.method() === 'PUT' && submissions.push(request.url()));
  await page.getByRole('button', { name: 'Select' }).first().click();
  const checkout = page.getByRole('region', { name: 'HDBCheckout' });
  await fillIn(checkout, { ...guest, 'Last name': lastName });
  await checkout.getByRole('button', { name: 'Next' }).click();
  await pay(page, checkout);
  // The list has to hold exactly one entry: a booking submitted twice fails the test, even if the
  // room ends up booked.
  expect(submissions).toEqual([expect.stringContaining('/createBooking/')]);
});
