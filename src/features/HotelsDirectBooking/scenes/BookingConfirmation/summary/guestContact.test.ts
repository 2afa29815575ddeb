import { guestContact } from './guestContact';

test.each([
  ['that the form brought along', { dialCode: '44', phoneNumber: '+447400123456' }],
  ['that was typed', { phoneNumber: { dialCode: '44', phoneNumber: '7400123456' } }],
])('a phone number %s is shown, unless only another partner asked for one', (_, phone) => {
  const shownWhere = (field: string) =>
    guestContact({ your_details: { contact: { phone } } }, { [`your_details.contact.${field}`]: {} }).phone;
  expect([shownWhere('phone.phoneNumber'), shownWhere('email')]).toEqual(['44-7400123456', undefined]);
});
