import { guestContact } from './guestContact';

test.each([
  ['that the form brought along', { dialCode: '44', phoneNumber: '+447400123456' }, '44-7400123456'],
  ['that was typed', { phoneNumber: { dialCode: '44', phoneNumber: '7400123456' } }, '44-7400123456'],
  ['in one line of text', '(415) 555-0132', '(415) 555-0132'],
])('a phone number %s is shown, unless only another partner asked for one', (_, phone, shown) => {
  const shownWhere = (field: string) =>
    guestContact({ your_details: { contact: { phone } } }, { [`your_details.contact.${field}`]: {} }).phone;
  // Some partners ask for it in a field of its own, others in a group.
  expect(['phone', 'phone.phoneNumber', 'email'].map(shownWhere)).toEqual([shown, shown, undefined]);
});
